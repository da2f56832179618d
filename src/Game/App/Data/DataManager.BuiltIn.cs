using System.Globalization;

namespace Game;

// What the build leaves beside the program: small texts, and the tables that are needed before any download.
public sealed partial class DataManager
{
    private string app_ver = "";

    public string GetAppVersion()
    {
        if (app_ver.Length == 0) app_ver = ReadLine("Version", "1.0");
        return app_ver;
    }

    /// <summary>0 when it is not known.</summary>
    public int GetBuildNumber() => int.TryParse(ReadLine("BuildNumber", ""), CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>The program's own answer to <see cref="GetClientInfoURL"/>, for a service that it started or was given.</summary>
    public static Func<string?>? FindClientInfoURL { get; set; }

    /// <summary>
    /// The address that tells which services this version of the client uses; empty when it is not known, null while the service at
    /// that address is still starting.
    /// </summary>
    public string? GetClientInfoURL() => FindClientInfoURL is { } find ? find() : ReadLine("ClientInfo", "");

    /// <summary>Reads the texts that are needed before the tables; a language that has none gives way to English.</summary>
    public bool ReadLoginMessageTable()
    {
        if (!TryReadBuiltIn<TBL.LoginMessageTable.Loader>()) return false;
        if (TBL.LoginMessageTable.LoginMessage.Array_.Length > 0) return true;
        Language = DeviceLanguage.English;
        return TryReadBuiltIn<TBL.LoginMessageTable.Loader>();
    }

    /// <summary>Reads the list of known graphics devices; false when it is broken.</summary>
    public bool ReadDeviceSpecTable() => TryReadBuiltIn<TBL.DeviceSpecInfoTable.Loader>();

    private bool TryReadBuiltIn<T>() where T : TBL.ILoader, new()
    {
        try
        {
            return ReadTable<T>(_language, isResourceLoad: true);
        }
        catch (TBL.TableException)
        {
            // The cause is in the log already.
            return false;
        }
    }

    private static string ReadLine(string asset, string unreadable)
    {
        try
        {
            return Global.ResourceManager.LoadAsset<string>(asset, isResourceLoad: true)?.Trim().ReplaceLineEndings("") ?? "";
        }
        catch (Exception error)
        {
            Log.Error(error.Message);
            return unreadable;
        }
    }
}
