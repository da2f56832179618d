using System.Runtime.InteropServices;

namespace Engine.Backend.Raylib;

/// <summary>The screen of the X window system.</summary>
internal static partial class X11Display
{
    /// <summary>Whether there is a screen; always true where the system has another way to show windows.</summary>
    public static bool IsThere()
    {
        if (!OperatingSystem.IsLinux()) return true;
        var display = XOpenDisplay(0);
        if (display != 0) _ = XCloseDisplay(display);
        return display != 0;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);
}
