namespace TBL.PvpHonorBattle;

/// <summary>Rewards for battle points, in ascending order.</summary>
[Sheet]
public sealed partial class PointReward
{
    [Key] public readonly int ID;
    public readonly short BattlePointUnder; // battle points from which the tier is reached
    public readonly int RewardID; // fixed reward of the tier
}
