namespace Game;

/// <summary>Options of one kind with their values, each kept in the player's preferences under its name.</summary>
/// <param name="defaults">The first values of those that do not begin at 0.</param>
internal sealed class OptionGroup<TOption>(string preferences, params (TOption Option, int Value)[] defaults) where TOption : struct, Enum
{
    private readonly Dictionary<TOption, int> _values = [];
    private readonly Dictionary<TOption, int> _kept = [];

    public int this[TOption option]
    {
        get => _values[option];
        set => _values[option] = value;
    }

    /// <summary>What differs from the preferences, and what stands there.</summary>
    public List<(TOption Option, int Kept)> Changed => [.. _kept.Where(kept => _values[kept.Key] != kept.Value).Select(static kept => (kept.Key, kept.Value))];

    /// <summary>Reads what the player chose; the rest begins as <paramref name="defaultOf"/> says, which is told the built-in value.</summary>
    public void Load(Func<TOption, int, int> defaultOf)
    {
        foreach (var option in Enum.GetValues<TOption>())
            _values[option] = _kept[option] = Preferences.GetInt(preferences + option, defaultOf(option, Array.Find(defaults, first => first.Option.Equals(option)).Value));
    }

    public void Keep(TOption option)
    {
        _kept[option] = _values[option];
        Preferences.SetInt(preferences + option, _values[option]);
        Preferences.Flush();
    }
}
