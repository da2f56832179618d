namespace MultiGame;

/// <summary>A buff that does something to a character while it lasts.</summary>
[Wire(0x7FD123DF)]
public partial class ActiveBuff
{
    public NetworkSceneId casterNetworkSceneId;
    public int buffId;
    public byte stackCount;
    public ActiveBuffInfo activeBuffInfo;

    /// <summary>The minimum date when the buff has ended.</summary>
    public DateTime endTime;
}
