namespace Service;

internal sealed partial class Player
{
    private const int LinesAtOnce = 6;

    private static readonly TimeSpan s_timeOfLine = TimeSpan.FromSeconds(1);

    private DateTime _hasSpokenUntil;

    /// <summary>
    /// What is passed on of a text that the player wrote: nothing while he speaks faster than others read. Clients hold their players back
    /// earlier, so only others come to this.
    /// </summary>
    public string Say(string text)
    {
        var (said, now) = (ChatRooms.Trim(text), Service.Now);
        if (said.Length == 0 || _hasSpokenUntil > now + LinesAtOnce * s_timeOfLine) return "";
        _hasSpokenUntil = (_hasSpokenUntil > now ? _hasSpokenUntil : now) + s_timeOfLine;
        return said;
    }
}
