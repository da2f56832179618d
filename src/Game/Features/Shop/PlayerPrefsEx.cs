namespace Game;

/// <summary>What a player set for all characters on this machine.</summary>
public static class PlayerPrefsEx
{
    private const string SkipGacha = "SkipGacha";

    /// <summary>Shows at once what was drawn.</summary>
    public static bool IsSkipGacha
    {
        get => Preferences.GetInt(SkipGacha) > 0;
        set => Preferences.SetInt(SkipGacha, value ? 1 : 0);
    }
}
