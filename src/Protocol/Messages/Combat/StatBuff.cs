namespace MultiGame;

/// <summary>A buff that changes numbers of a character.</summary>
[Wire(0x807986E0)]
public partial class StatBuff
{
    public NetworkSceneId casterNetworkSceneId;
    public int buffId;
    public byte stackCount;
    public StatInfo statInfo_01;
    public StatInfo statInfo_02;

    /// <summary>The minimum date when the buff has ended.</summary>
    public DateTime endTime;
}
