namespace Game;

/// <summary>Options of one kind with their values, each kept in the player's preferences under its name.</summary>
/// <param name="defaults">The first values, in the order of the options.</param>
internal sealed class OptionGroup<TOption>(string preferences, params int[] defaults) where TOption : struct, Enum
{
    private readonly Dictionary<TOption, int> _values = [];

    public int this[TOption option] => _values[option];

    /// <summary>Reads what the player chose; the rest begins as <paramref name="defaultOf"/> says, which is told the built-in value.</summary>
    public void Load(Func<TOption, int, int> defaultOf)
    {
        foreach (var (index, option) in Enum.GetValues<TOption>().Index())
            _values[option] = Preferences.GetInt(preferences + option, defaultOf(option, defaults[index]));
    }

    public void Keep(TOption option, int value)
    {
        _values[option] = value;
        Preferences.SetInt(preferences + option, value);
        Preferences.Flush();
    }
}
