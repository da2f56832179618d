namespace MultiGame;

/// <summary>What a player reached in a war over a mine.</summary>
[Wire(0x9F08C307)]
public partial class GuildMineWarPlayerBattleInfo
{
    public NetworkSceneId networkSceneId;
    public int getMineral;
    public DateTime getMineralUpdateTime;
    public int killCount;
    public DateTime killCountUpdateTime;
}
