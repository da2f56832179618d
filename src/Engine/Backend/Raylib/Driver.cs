using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Backend.Raylib;

/// <summary>What the graphics driver offers beyond the drawing library. It answers while a window is open.</summary>
internal static unsafe class Driver
{
    private const int RendererName = 0x1F01;

    private static readonly delegate* unmanaged<int, byte*> s_getText = (delegate* unmanaged<int, byte*>)Find("glGetString");
    private static readonly delegate* unmanaged<int, void> s_clear = (delegate* unmanaged<int, void>)Find("glClear");
    private static readonly delegate* unmanaged<void> s_flush = (delegate* unmanaged<void>)Find("glFlush");
    private static readonly delegate* unmanaged<int, int, nint> s_mark = (delegate* unmanaged<int, int, nint>)Find("glFenceSync");
    private static readonly delegate* unmanaged<nint, int, ulong, int> s_await = (delegate* unmanaged<nint, int, ulong, int>)Find("glClientWaitSync");
    private static readonly delegate* unmanaged<nint, void> s_forget = (delegate* unmanaged<nint, void>)Find("glDeleteSync");

    /// <summary>What the driver calls the device.</summary>
    public static string Renderer => s_getText == null ? "" : Marshal.PtrToStringUTF8((nint)s_getText(RendererName)) ?? "";

    /// <summary>
    /// Clears all that belongs to a picture. Depth and stencil share their bytes: the library clears only the one, which takes a driver in
    /// software several times as long as both.
    /// </summary>
    public static void Clear()
    {
        const int ColorDepthAndStencil = 0x4500;
        if (s_clear != null) s_clear(ColorDepthAndStencil);
        else Rlgl.ClearScreenBuffers();
    }

    /// <summary>Has the driver begin with what it was given so far.</summary>
    public static void Flush()
    {
        if (s_flush != null) s_flush();
    }

    /// <summary>Whether it works on the processor, with threads of its own.</summary>
    public static bool DrawsInSoftware => Renderer.Contains("pipe", StringComparison.Ordinal);

    /// <summary>Sets a mark behind all that the driver was given, and has it begin; 0 where that is not possible.</summary>
    public static nint Mark()
    {
        const int AllDone = 0x9117;
        var mark = s_mark == null ? 0 : s_mark(AllDone, 0);
        Flush();
        return mark;
    }

    /// <summary>Waits until the driver has come to the mark, but not longer than so many seconds; false when it has not.</summary>
    public static bool Await(nint mark, double seconds)
    {
        const int TimeIsOver = 0x911B;
        return s_await(mark, 0, (ulong)(seconds * 1e9)) != TimeIsOver;
    }

    public static void Forget(nint mark) => s_forget(mark);

    private static nint Find(string function)
    {
        var file = OperatingSystem.IsWindows() ? "opengl32.dll" : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1";
        return NativeLibrary.TryLoad(file, out var driver) && NativeLibrary.TryGetExport(driver, function, out var found) ? found : 0;
    }
}
