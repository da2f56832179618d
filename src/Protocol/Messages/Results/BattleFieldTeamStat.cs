using Shared;

namespace MultiGame;

/// <summary>The score of a side on a battlefield.</summary>
[Wire(0x58263F6D)]
public partial class BattleFieldTeamStat
{
    public eTeamType teamType;
    public int SPPoint;
    public int TeamPoint;
}
