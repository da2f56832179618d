namespace TBL.PvpCrimsonBattle;

/// <summary>Rewards for battle points, in ascending order.</summary>
[Sheet]
public sealed partial class PointReward
{
    [Key] public readonly int ID;
    public readonly short BattlePointUnder;
    public readonly int RewardID;
}
