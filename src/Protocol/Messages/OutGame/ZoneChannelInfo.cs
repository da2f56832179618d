namespace OutGame;

/// <summary>A channel of a zone and who may enter it.</summary>
[Wire]
public partial struct ZoneChannelInfo
{
    public ChannelUid channelUid;

    /// <summary>The title that a player needs, or 0.</summary>
    public int need_title_id;

    /// <summary>The titles whose owners may not enter.</summary>
    public int[]? except_title_id;

    /// <summary>How full the channel is: below 2 nobody may enter.</summary>
    public int status;
}
