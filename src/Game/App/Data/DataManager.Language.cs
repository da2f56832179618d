using TBL.ClientOnlyTable;
using UIExtension;

namespace Game;

public sealed partial class DataManager
{
    public static readonly string CurrentLanguageSaveKey = "__CurrentLanguage__";

    private DeviceLanguage _language = DeviceLanguage.English;

    /// <summary>The language of texts and tables. A change is stored, and shows in the tables that are read from then on.</summary>
    public DeviceLanguage Language
    {
        get => _language;
        set
        {
            if (_language == value) return;
            _language = value;
            SaveCurrentLanguage();
            ReadLoginMessageTable();
        }
    }

    public void SaveCurrentLanguage()
    {
        Preferences.SetString(CurrentLanguageSaveKey, _language.ToString());
        Preferences.Flush();
    }

    public void LoadCurrentLanguage() => _language = FindLanguage(Setting.supportLanguage);

    /// <summary>As its own speakers call it.</summary>
    public static string NameOf(DeviceLanguage language) =>
        Array.Find(LocalLanguage.Array_, row => (int)row.National == (int)language) is { } row ? TextExtension.GetText(row.LanguageName) : language.ToString();

    /// <summary>The stored language, else that of the system if it is supported, else English. A stored name that is none must not lock the player out.</summary>
    public static DeviceLanguage FindLanguage(ICollection<DeviceLanguage> supported)
    {
        var stored = Preferences.GetString(CurrentLanguageSaveKey);
        if (Array.Find(Enum.GetValues<DeviceLanguage>(), language => language.ToString() == stored) is var found and not 0) return found;
        return supported.Contains(Device.Language) ? Device.Language : DeviceLanguage.English;
    }
}
