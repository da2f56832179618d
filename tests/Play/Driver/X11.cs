/*
 * Declares the Xlib and XTest functions through which VirtualScreen acts on its display.
 * XOpenDisplay gives the handle that the other display calls need until XCloseDisplay ends it.
 * Xlib may hold requests back in a buffer, so a caller who needs them carried out follows them
 * with XSync.
 */
using System.Runtime.InteropServices;

namespace Play.Driver;

/// <summary>The few calls of the window system that move a pointer, press keys and close a window.</summary>
internal static partial class X11
{
    private const string Library = "libX11.so.6";
    private const string TestLibrary = "libXtst.so.6";

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    public static partial nint XOpenDisplay(string name);

    [LibraryImport(Library)]
    public static partial int XCloseDisplay(nint display);

    [LibraryImport(Library)]
    public static partial nint XDefaultRootWindow(nint display);

    /// <summary>
    /// Xlib allocates the list of children; the caller frees it with XFree unless it is null.
    /// </summary>
    [LibraryImport(Library)]
    public static partial int XQueryTree(nint display, nint window, out nint root, out nint parent, out nint children, out uint count);

    /// <summary>
    /// Gives zero when the window has no name; otherwise the name is the caller's to free with
    /// XFree.
    /// </summary>
    [LibraryImport(Library)]
    public static partial int XFetchName(nint display, nint window, out nint name);

    [LibraryImport(Library)]
    public static partial int XMoveResizeWindow(nint display, nint window, int x, int y, uint width, uint height);

    [LibraryImport(Library)]
    public static partial int XFree(nint data);

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    public static partial nint XInternAtom(nint display, string name, int onlyIfExists);

    /// <summary>
    /// With an empty mask the event goes to the client that created the window.
    /// </summary>
    [LibraryImport(Library)]
    public static partial int XSendEvent(nint display, nint window, int propagate, nint mask, ref ClientMessage message);

    /// <summary>
    /// Waits until the server has handled all requests; zero for discard leaves the queued events
    /// in place.
    /// </summary>
    [LibraryImport(Library)]
    public static partial int XSync(nint display, int discard);

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    public static partial nint XStringToKeysym(string name);

    /// <summary>
    /// Gives zero when no key carries the symbol.
    /// </summary>
    [LibraryImport(Library)]
    public static partial byte XKeysymToKeycode(nint display, nint symbol);

    [LibraryImport(TestLibrary)]
    public static partial int XTestFakeMotionEvent(nint display, int screen, int x, int y, nuint delay);

    [LibraryImport(TestLibrary)]
    public static partial int XTestFakeButtonEvent(nint display, uint button, int down, nuint delay);

    [LibraryImport(TestLibrary)]
    public static partial int XTestFakeKeyEvent(nint display, uint keycode, int down, nuint delay);

    /// <summary>Padded to the size of the system's event union.</summary>
    [StructLayout(LayoutKind.Sequential, Size = 192)]
    public struct ClientMessage
    {
        public const int Kind = 33;

        /// <summary>
        /// Order and types follow Xlib's client message, because the fields are read by offset: on
        /// a 64-bit system Serial stands at 8, Window at 32 and Data0 at 56.
        /// </summary>
        public int Type;
        public nint Serial;
        public int SendEvent;
        public nint Display;
        public nint Window;
        public nint MessageType;
        public int Format;
        /// <summary>
        /// Format 32 still passes its data as C longs, hence nint and not int.
        /// </summary>
        public nint Data0;
        public nint Data1;
    }
}
