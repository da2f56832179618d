using System.Runtime.InteropServices;

namespace Engine.Backend.Raylib;

/// <summary>What the graphics driver offers beyond the drawing library. It answers while a window is open.</summary>
internal static unsafe class Driver
{
    private const int RendererName = 0x1F01;

    private static readonly delegate* unmanaged<int, byte*> s_getText = (delegate* unmanaged<int, byte*>)Find("glGetString");
    private static readonly delegate* unmanaged<void> s_flush = (delegate* unmanaged<void>)Find("glFlush");

    /// <summary>What the driver calls the device.</summary>
    public static string Renderer => s_getText == null ? "" : Marshal.PtrToStringUTF8((nint)s_getText(RendererName)) ?? "";

    /// <summary>Has the driver begin with what it was given so far.</summary>
    public static void Flush()
    {
        if (s_flush != null) s_flush();
    }

    private static nint Find(string function)
    {
        var file = OperatingSystem.IsWindows() ? "opengl32.dll" : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1";
        return NativeLibrary.TryLoad(file, out var driver) && NativeLibrary.TryGetExport(driver, function, out var found) ? found : 0;
    }
}
