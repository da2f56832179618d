namespace OutGame;

/// <summary>The channels of a zone.</summary>
[Wire]
public partial struct ZoneChannelInfoArray
{
    public ZoneChannelInfo[]? array;
}
