using System.Globalization;
using System.Runtime.InteropServices;

namespace Client;

/// <summary>
/// With which a driver without a graphics card makes code for all that is drawn. Once most has been drawn it is hardly needed, and yet
/// some 50 MB of it would stay in memory.
/// </summary>
internal static partial class DriverCompiler
{
    private const int NotNeeded = 4;

    private static (nint Start, nint Length) s_code;

    /// <summary>Lets go of the code, which the system has back from the file where it is run again.</summary>
    public static void Rest()
    {
        if (s_code.Length == 0) s_code = FindCode(File.ReadLines("/proc/self/maps"));
        if (s_code.Length > 0) _ = Advise(s_code.Start, s_code.Length, NotNeeded);
    }

    /// <param name="maps">Such as "7f0000a00000-7f0000c00000 r-xp 00000000 08:01 1234   /usr/lib/libLLVM-15.so.1".</param>
    /// <returns>Only what cannot have been changed since it was read from the file; nothing before the driver is loaded.</returns>
    internal static (nint Start, nint Length) FindCode(IEnumerable<string> maps)
    {
        var line = maps.FirstOrDefault(static line => line.Contains("/libLLVM", StringComparison.Ordinal) && line.Contains(" r-xp ", StringComparison.Ordinal));
        if (line?.Split(' ')[0].Split('-') is not [var first, var end]) return default;
        var start = nint.Parse(first, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return (start, nint.Parse(end, NumberStyles.HexNumber, CultureInfo.InvariantCulture) - start);
    }

    [LibraryImport("libc.so.6", EntryPoint = "madvise")]
    private static partial int Advise(nint start, nint length, int advice);
}
