using System.Collections.Concurrent;

namespace Engine.Backend.Raylib;

/// <summary>
/// What the driver keeps of an object. When the object is forgotten instead of destroyed, as unused assets are, the collector finds
/// the copy and the drawing thread frees it.
/// </summary>
internal abstract class DriverCopy
{
    private static readonly ConcurrentQueue<DriverCopy> s_lost = new();

    ~DriverCopy() => s_lost.Enqueue(this);

    public static void FreeLost()
    {
        while (s_lost.TryDequeue(out var copy)) copy.Release();
    }

    public void Free()
    {
        GC.SuppressFinalize(this);
        Release();
    }

    protected abstract void Release();
}
