using System.Runtime.InteropServices;

namespace Engine.Backend.Raylib;

/// <summary>What the graphics driver tells about itself, which the drawing library does not pass on.</summary>
internal static unsafe class DriverText
{
    private const int RendererName = 0x1F01;

    /// <summary>Asked while a window is open.</summary>
    public static string Renderer
    {
        get
        {
            var file = OperatingSystem.IsWindows() ? "opengl32.dll" : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1";
            if (!NativeLibrary.TryLoad(file, out var driver) || !NativeLibrary.TryGetExport(driver, "glGetString", out var ask)) return "";
            return Marshal.PtrToStringUTF8((nint)((delegate* unmanaged<int, byte*>)ask)(RendererName)) ?? "";
        }
    }
}
