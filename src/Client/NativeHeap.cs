using System.Runtime.InteropServices;

namespace Client;

/// <summary>The heap of the C library, which the drawing driver and the decoders share.</summary>
internal static partial class NativeHeap
{
    private const int LargestSharedSize = -3, MostSpare = -1;

    /// <summary>
    /// Gives each large block memory of its own, which the system has back as soon as it is freed. By itself the library raises what it takes
    /// for large with each freed picture; later ones then lie among small things and leave holes that nobody uses.
    /// What the driver takes for a frame stays, or a third of the frame would go by with fetching it from the system and giving it back.
    /// </summary>
    public static void Prepare() => Try(static () =>
    {
        _ = SetOption(LargestSharedSize, 256 * 1024);
        _ = SetOption(MostSpare, 64 * 1024 * 1024);
    });

    /// <summary>Lets the system have what lies free among things in use. Takes some milliseconds, and what is used again has to be fetched again.</summary>
    public static void GiveBack() => Try(static () =>
    {
        _ = Trim(0);
        DriverCompiler.Rest();
    });

    private static void Try(Action change)
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            change();
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException or IOException)
        {
            // Another C library, which has a heap of another kind.
        }
    }

    [LibraryImport("libc.so.6", EntryPoint = "malloc_trim")]
    private static partial int Trim(nint spare);

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
