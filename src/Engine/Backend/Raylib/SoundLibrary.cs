using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine.Backend.Raylib;

/// <summary>The system's own sound library, which tells a terminal of thirty places where it looked for a sound card.</summary>
internal static unsafe class SoundLibrary
{
    /// <summary>Does nothing on systems without that library.</summary>
    public static void Silence()
    {
        if (NativeLibrary.TryLoad("libasound.so.2", out var library) && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var setHandler))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void>, int>)setHandler)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore(byte* file, int line, byte* function, int error, byte* format) { }
}
