namespace Game;

/// <summary>
/// What the client knows of the character in play, by class. A feature keeps it nowhere else, so that no character finds what the last
/// one left: choosing a character, or a new root object, begins everything anew.
/// <code>private static GuildState State => InPlay.Of&lt;GuildState>();</code>
/// </summary>
internal static class InPlay
{
    private static readonly Dictionary<Type, object> s_states = [];

    public static T Of<T>() where T : class, new()
    {
        if (s_states.TryGetValue(typeof(T), out var known)) return (T)known;
        var state = new T();
        s_states.Add(typeof(T), state);
        return state;
    }

    /// <summary>Begins one of them anew while the character stays.</summary>
    public static void Forget<T>() => s_states.Remove(typeof(T));

    public static void ForgetAll() => s_states.Clear();
}
