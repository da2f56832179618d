using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine.Backend.Raylib;

/// <summary>
/// Overhears the mouse buttons on their way from the window system to the drawing library, which keeps only their last state: of a
/// click that begins and ends within one slow frame it knows nothing.
/// </summary>
internal static unsafe partial class X11Buttons
{
    private const int Press = 4, Release = 5;

    private static delegate* unmanaged<nint, ButtonEvent*, nint, int> s_read;
    private static Action<ButtonChange>? s_listener;

    /// <summary>Listens until the window closes; false under any other window system.</summary>
    public static bool TryListen(Action<ButtonChange> listener)
    {
        if (!OperatingSystem.IsLinux() || glXGetCurrentDisplay() is not (not 0 and var display)) return false;
        s_listener = listener;
        // One routine reads all events of the core protocol.
        s_read = XESetWireToEvent(display, Press, &Read);
        XESetWireToEvent(display, Release, &Read);
        return true;
    }

    [UnmanagedCallersOnly]
    private static int Read(nint display, ButtonEvent* read, nint wire)
    {
        var isQueued = s_read(display, read, wire);
        if (isQueued != 0 && ButtonOf(read->Button) is { } button)
            s_listener?.Invoke(new ButtonChange(button, read->Kind == Press, new Vector2(read->X, read->Y)));
        return isQueued;
    }

    /// <summary>The wheel's notches count as buttons here, too.</summary>
    private static MouseButton? ButtonOf(uint number) => number switch
    {
        1 => MouseButton.Left,
        2 => MouseButton.Middle,
        3 => MouseButton.Right,
        _ => null,
    };

    [LibraryImport("libGL.so.1")]
    private static partial nint glXGetCurrentDisplay();

    [LibraryImport("libX11.so.6")]
    private static partial delegate* unmanaged<nint, ButtonEvent*, nint, int> XESetWireToEvent(
        nint display, int kind, delegate* unmanaged<nint, ButtonEvent*, nint, int> read);

    [StructLayout(LayoutKind.Sequential)]
    private struct ButtonEvent
    {
        public int Kind;
        public nuint Serial;
        public int WasSent;
        public nint Display, Window, Root, Subwindow, Time;
        public int X, Y, RootX, RootY;
        public uint State, Button;
    }
}
