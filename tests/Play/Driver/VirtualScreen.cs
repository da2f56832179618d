using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Play.Driver;

/// <summary>A screen of its own that nobody sees, with a pointer and a keyboard.</summary>
internal sealed class VirtualScreen : IDisposable
{
    private readonly Process _server;
    private readonly nint _display;
    private readonly int _width, _height;

    public VirtualScreen(int width = 1280, int height = 720)
    {
        (_width, _height) = (width, height);
        // The server picks a free number itself and tells it, so that runs side by side never meet. Keys do not repeat, or a slow frame
        // would type a letter twice.
        _server = Process.Start(new ProcessStartInfo("Xvfb", $"-displayfd 1 -screen 0 {width}x{height}x24 -nolisten tcp -r")
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        _server.ErrorDataReceived += static (_, _) => { };
        _server.BeginErrorReadLine();
        Name = ":" + _server.StandardOutput.ReadLine();
        _display = X11.XOpenDisplay(Name);
        if (_display == 0) throw new InvalidOperationException($"The virtual screen {Name} cannot be reached.");
    }

    public string Name { get; }

    public bool Holds(int x, int y) => x >= 0 && y >= 0 && x < _width && y < _height;

    public void MovePointer(int x, int y)
    {
        _ = X11.XTestFakeMotionEvent(_display, 0, x, y, 0);
        Sync();
    }

    public void PressButton(bool down, PointerButton button = PointerButton.Left)
    {
        _ = X11.XTestFakeButtonEvent(_display, (uint)button, down ? 1 : 0, 0);
        Sync();
    }

    /// <summary>Sends a whole click and the pointer's way on to the corner at once.</summary>
    public void ClickInPassing(int x, int y)
    {
        _ = X11.XTestFakeMotionEvent(_display, 0, x, y, 0);
        _ = X11.XTestFakeButtonEvent(_display, 1, 1, 0);
        _ = X11.XTestFakeButtonEvent(_display, 1, 0, 0);
        MovePointer(0, 0);
    }

    /// <param name="key">As the window system names it: "Return", "Escape", "a".</param>
    public void PressKey(string key, bool down)
    {
        var code = X11.XKeysymToKeycode(_display, X11.XStringToKeysym(key));
        if (code == 0) throw new ArgumentException($"There is no key {key}.");
        _ = X11.XTestFakeKeyEvent(_display, code, down ? 1 : 0, 0);
        Sync();
    }

    /// <summary>Makes a window as large as the screen.</summary>
    public void FillWith(string title)
    {
        var window = FindWindow(title) ?? throw new InvalidOperationException($"There is no window {title}.");
        _ = X11.XMoveResizeWindow(_display, window, 0, 0, (uint)_width, (uint)_height);
        Sync();
    }

    /// <summary>Asks the window to close, as its title bar's cross does.</summary>
    public void CloseWindow(string title)
    {
        var window = FindWindow(title) ?? throw new InvalidOperationException($"There is no window {title}.");
        var message = new X11.ClientMessage
        {
            Type = X11.ClientMessage.Kind,
            Window = window,
            MessageType = X11.XInternAtom(_display, "WM_PROTOCOLS", 0),
            Format = 32,
            Data0 = X11.XInternAtom(_display, "WM_DELETE_WINDOW", 0),
        };
        _ = X11.XSendEvent(_display, window, 0, 0, ref message);
        Sync();
    }

    public void Dispose()
    {
        _ = X11.XCloseDisplay(_display);
        _server.Kill();
        _server.WaitForExit();
        _server.Dispose();
    }

    private nint? FindWindow(string title)
    {
        _ = X11.XQueryTree(_display, X11.XDefaultRootWindow(_display), out _, out _, out var children, out var count);
        nint? found = null;
        for (var i = 0; i < count; i++)
        {
            var window = Marshal.ReadIntPtr(children, i * nint.Size);
            if (X11.XFetchName(_display, window, out var name) == 0 || name == 0) continue;
            if (Marshal.PtrToStringUTF8(name) == title) found = window;
            _ = X11.XFree(name);
        }
        if (children != 0) _ = X11.XFree(children);
        return found;
    }

    private void Sync() => _ = X11.XSync(_display, 0);
}
