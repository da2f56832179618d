namespace Game;

/// <summary>Options of one kind with their values, each kept in the player's preferences under its name.</summary>
/// <param name="defaults">The first values of those that do not begin at 0.</param>
internal sealed class OptionGroup<TOption>(string preferences, params (TOption Option, int Value)[] defaults) where TOption : struct, Enum
{
    private readonly Dictionary<TOption, int> _values = [];

    public int this[TOption option]
    {
        get => _values[option];
        set
        {
            _values[option] = value;
            Preferences.SetInt(preferences + option, value);
            Preferences.Flush();
        }
    }

    /// <summary>Reads what the player chose; the rest begins as <paramref name="defaultOf"/> says, which is told the built-in value.</summary>
    public void Load(Func<TOption, int, int> defaultOf)
    {
        foreach (var option in Enum.GetValues<TOption>())
            _values[option] = Preferences.GetInt(preferences + option, defaultOf(option, Array.Find(defaults, first => first.Option.Equals(option)).Value));
    }
}
