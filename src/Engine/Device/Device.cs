using System.Globalization;
using System.Net.NetworkInformation;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What the game may know of the machine and the system that it runs on.</summary>
public static partial class Device
{
    /// <summary>The machine itself counts as a network, since the game's service may run on it. That one does not come and go, and to look for it is dear.</summary>
    private static readonly Lazy<Reachability> s_reachability = new(static () =>
        Array.Exists(NetworkInterface.GetAllNetworkInterfaces(), static network => network.OperationalStatus != OperationalStatus.Down)
            ? Reachability.Local
            : Reachability.None);

    public static string AppVersion => Host.Current.Settings.AppVersion;

    public static int AppBuild => Host.Current.Settings.AppBuild;

    public static string AppId => Host.Current.Settings.AppId;

    /// <summary>The language that the player's system speaks, English when the game does not.</summary>
    public static DeviceLanguage Language { get; } = LanguageOf(CultureInfo.CurrentUICulture);

    /// <summary>The country for which the player's system is set up; null when it does not say.</summary>
    public static RegionInfo? Region { get; } = OperatingSystem.IsWindows() ? RegionInfo.CurrentRegion : RegionOf(CultureInfo.CurrentUICulture);

    /// <summary>Where the program may keep files from run to run.</summary>
    public static string DataFolder => Host.Current.Settings.DataFolder;

    public static string SystemName { get; } = $"{RuntimeInformation.OSDescription} ({RuntimeInformation.OSArchitecture})";

    public static string GraphicsDevice => Host.Current.Settings.Graphics.DeviceName;

    /// <summary>In megabytes.</summary>
    public static int Memory { get; } = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    public static Reachability Reachability => s_reachability.Value;

    /// <summary>A culture names a country when it has more than a language.</summary>
    internal static RegionInfo? RegionOf(CultureInfo culture) => culture.IsNeutralCulture || culture.Name.Length == 0 ? null : new RegionInfo(culture.Name);

    internal static DeviceLanguage LanguageOf(CultureInfo culture) => culture.TwoLetterISOLanguageName switch
    {
        "ko" => DeviceLanguage.Korean,
        "zh" => culture.Name.Contains("Hant") || culture.Name is "zh-TW" or "zh-HK" or "zh-MO"
            ? DeviceLanguage.ChineseTraditional
            : DeviceLanguage.ChineseSimplified,
        _ => DeviceLanguage.English,
    };
}
