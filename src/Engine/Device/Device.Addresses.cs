using System.ComponentModel;
using System.Diagnostics;

namespace Engine;

public static partial class Device
{
    /// <summary>
    /// Shows a web page in the player's browser. Addresses may come from servers and other players: only whole http and https ones
    /// are opened, and no shell ever sees them.
    /// </summary>
    public static bool OpenAddress(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var page) || page.Scheme is not ("http" or "https"))
        {
            Log.Warning("An address was not opened: it is no web address.");
            return false;
        }
        try
        {
            var opener = OperatingSystem.IsWindows() ? "explorer.exe" : OperatingSystem.IsMacOS() ? "open" : "xdg-open";
            using var browser = Process.Start(new ProcessStartInfo(opener, [page.AbsoluteUri]) { UseShellExecute = false });
            return true;
        }
        catch (Win32Exception error)
        {
            Log.Warning($"No browser could be opened: {error.Message}");
            return false;
        }
    }
}
