namespace MultiGame;

/// <summary>The phases of a channel.</summary>
public enum ChannelStatus
{
    WAITING = 0,
    LOADING = 1,
    PLAYING = 2,
    END = 3,
}
