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

    /// <summary>The stored language, else that of the system, else English. A stored name that is none must not lock the player out.</summary>
    public void LoadCurrentLanguage()
    {
        var stored = Preferences.GetString(CurrentLanguageSaveKey);
        if (Array.Find(Enum.GetValues<DeviceLanguage>(), language => language.ToString() == stored) is var found and not 0) _language = found;
        else if (Setting.supportLanguage.Contains(Device.Language)) _language = Device.Language;
        else _language = DeviceLanguage.English;
    }
}
