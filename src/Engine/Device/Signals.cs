using Engine.Backend;

namespace Engine;

/// <summary>What the window's system tells the program, each change once, on the main thread.</summary>
public static class Signals
{
    private static bool s_focused;
    private static bool s_paused;

    /// <summary>The window gained or lost the keyboard.</summary>
    public static event Action<bool>? Focused;

    /// <summary>The window was minimised or shown again; the frames go on.</summary>
    public static event Action<bool>? Paused;

    /// <summary>The program ends. Every object is still there and is destroyed afterwards.</summary>
    public static event Action? Quitting;

    internal static void Reset()
    {
        s_focused = true;
        s_paused = false;
        Focused = null;
        Paused = null;
        Quitting = null;
    }

    internal static void Read(IWindow window)
    {
        Follow(ref s_focused, window.Focused, Focused);
        Follow(ref s_paused, window.Minimized, Paused);
    }

    internal static void Quit() => Quitting.Raise();

    private static void Follow(ref bool known, bool now, Action<bool>? listeners)
    {
        if (known == now) return;
        known = now;
        listeners.Raise(now);
    }
}
