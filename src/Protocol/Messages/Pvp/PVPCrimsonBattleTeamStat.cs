using Shared;

/// <summary>What a side reached in a duel.</summary>
[Wire(0x163CC29F)]
public partial class PVPCrimsonBattleTeamStat
{
    public eTeamType team_type;
    public int win_count;
    public int lose_count;
}
