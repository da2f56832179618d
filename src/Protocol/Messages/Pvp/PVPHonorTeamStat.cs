using Shared;

/// <summary>What a team reached in a battle.</summary>
[Wire(0x76A14C7B)]
public partial class PVPHonorTeamStat
{
    public eTeamType team_type;
    public int win_count;
    public int lose_count;
    public int BattleScore;
}
