using System.Globalization;

namespace Engine;

public static partial class Device
{
    private const string PowerSupplies = "/sys/class/power_supply";

    /// <summary>From empty, 0, to full, 1; none where the machine has no battery, or the system does not tell of it.</summary>
    public static float? Battery
    {
        get
        {
            if (!Directory.Exists(PowerSupplies)) return null;
            foreach (var supply in Directory.EnumerateDirectories(PowerSupplies))
                // Mice and headphones have their own.
                if (Read(supply, "type") == "Battery" && Read(supply, "scope") != "Device" && float.TryParse(Read(supply, "capacity"), CultureInfo.InvariantCulture, out var percent))
                    return Math.Clamp(percent / 100, 0, 1);
            return null;
        }
    }

    private static string Read(string supply, string fact)
    {
        try
        {
            return File.ReadAllText(Path.Combine(supply, fact)).Trim();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return "";
        }
    }
}
