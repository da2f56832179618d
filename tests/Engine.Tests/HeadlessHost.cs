
namespace Engine.Tests;

/// <summary>A host without a window for one test; frames run when the test says so.</summary>
public abstract class HeadlessHost : IDisposable
{
    protected Host Host { get; } = new(new HostSettings());

    protected void Frames(int count)
    {
        for (var i = 0; i < count; i++) Host.Tick();
    }

    public virtual void Dispose()
    {
        Host.Dispose();
        GC.SuppressFinalize(this);
    }
}
