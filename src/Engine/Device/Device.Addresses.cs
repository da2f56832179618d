using System.ComponentModel;
using System.Diagnostics;

namespace Engine;

public static partial class Device
{
    /// <summary>How long the system may look for a browser in vain; one that shows the page may run on for hours.</summary>
    private static readonly TimeSpan s_searchForBrowser = TimeSpan.FromSeconds(3);

    /// <summary>
    /// Shows a web page in the player's browser. Addresses may come from servers and other players: only whole http and https ones
    /// are opened, and no shell ever sees them.
    /// </summary>
    /// <returns>False when there is nothing that shows it.</returns>
    public static async Task<bool> OpenAddress(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var page) || page.Scheme is not ("http" or "https"))
        {
            Log.Warning("An address was not opened: it is no web address.");
            return false;
        }
        try
        {
            var opener = OperatingSystem.IsWindows() ? "explorer.exe" : OperatingSystem.IsMacOS() ? "open" : "xdg-open";
            using var browser = Process.Start(new ProcessStartInfo(opener, [page.AbsoluteUri]) { UseShellExecute = false })!;
            // The one of Windows never tells.
            if (OperatingSystem.IsWindows()) return true;
            var end = browser.WaitForExitAsync();
            if (await Task.WhenAny(end, Task.Delay(s_searchForBrowser)) != end || browser.ExitCode == 0) return true;
            Log.Warning($"No browser could be opened: {opener} ended with {browser.ExitCode}.");
        }
        catch (Win32Exception error)
        {
            Log.Warning($"No browser could be opened: {error.Message}");
        }
        return false;
    }
}
