namespace Game;

/// <summary>A quick place whose potion was drunk, until it can be used again. Times are those of the servers' clock.</summary>
public sealed class CoolBuffItemData
{
    public enum State
    {
        _NONE = 0,

        /// <summary>The server was asked, and the effect has not begun yet.</summary>
        _WAIT = 1,
        _START = 2,

        /// <summary>The effect is over, and the potion rests.</summary>
        _BUFF_TIME_OFF = 3,
    }

    public int coolSlotIndex { get; init; }

    public int coolItemId { get; init; }

    public int coolItemBuffGroupId { get; init; }

    public State coolTimeState { get; set; }

    /// <summary>When the effect ends.</summary>
    public DateTime coolBuffCoolTime { get; set; }

    /// <summary>When the place can be used again.</summary>
    public DateTime coolEndCoolTime { get; set; }

    /// <summary>Nothing works any more, and nothing can be drunk before then.</summary>
    public void Rest(DateTime end) => (coolTimeState, coolEndCoolTime) = (State._BUFF_TIME_OFF, end);
}
