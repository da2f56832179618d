using Shared;

/// <summary>What a player reached in a battle between teams.</summary>
[Wire(0x9274D4CD)]
public partial class PVPHonorPlayerStat
{
    public int old_rank;
    public int new_rank;
    public NetworkSceneId network_scene_id;
    public eTeamType team_type;
    public int DeathCount;
    public int KillPlayerCount;
    public int TotalAttackDamage;
    public int TotalReceiveDamage;
    public int ContinuedKillCount;
    public int ContinuedDeathCount;

    /// <summary>The player left the battle early.</summary>
    public bool OutOfGame;

    public DateTime OutOfGameDate;
    public List<PlayerClassKillCount> ClassTypeKillPlayerCount;
    public int BattleScore;

    /// <summary>The points before the battle.</summary>
    public int LadderPoint;

    public int AfterLadderPoint;
    public int AddBattlePoint;
    public int ContinuedWinCount;
    public int AssistCount;
}
