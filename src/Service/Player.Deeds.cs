namespace Service;

// What deeds ask of a player.
internal sealed partial class Player
{
    private static readonly TimeSpan s_doublePress = TimeSpan.FromMilliseconds(300), s_noticePeriod = TimeSpan.FromSeconds(10);

    private (object? What, DateTime When) _lastPress;

    /// <summary>How many times the same was asked for without a pause.</summary>
    private int _quickPresses;
    private (Notice? What, DateTime When) _lastNotice;

    /// <summary>Takes only so many lines a minute about one client.</summary>
    public Logger Log => _connection.Log;

    /// <summary>The language in which the player reads.</summary>
    public string Language { get; init; } = "";

    /// <summary>False for the second press of a double click. Whoever presses on and on means each one after it, too.</summary>
    public bool IsMeant(object what)
    {
        var earlier = _lastPress;
        NotePress(what);
        _quickPresses = what.Equals(earlier.What) && _lastPress.When - earlier.When <= s_doublePress ? _quickPresses + 1 : 1;
        return _quickPresses != 2;
    }

    /// <summary>Once more when it is done: what was pressed meanwhile has only waited for it.</summary>
    public void NotePress(object what) => _lastPress = (what, Service.Now);

    /// <summary>Tells the player something, but not the same all the time.</summary>
    public void Say(Notice notice)
    {
        var now = DateTime.UtcNow;
        if (_lastNotice.What == notice && now - _lastNotice.When < s_noticePeriod) return;
        _lastNotice = (notice, now);
        Lobby.SystemMessageNotify(notice.In(Language));
    }

    /// <summary>Has health and place kept, which change between deeds.</summary>
    public void KeepHealthAndPlace()
    {
        if (Selected is { } character)
            Service.Store.Keep(new Store.Change([new StoredRow(Part.Character, character.Uid.Value, Form.Of(character.Tables))], static () => { }, static _ => { }));
    }
}
