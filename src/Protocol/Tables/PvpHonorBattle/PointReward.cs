namespace TBL.PvpHonorBattle;

/// <summary>Rewards for battle points, in ascending order.</summary>
[Sheet]
public sealed partial class PointReward
{
    [Key] public readonly int ID;
    /// <summary>Battle points from which the tier is reached.</summary>
    public readonly short BattlePointUnder;
    /// <summary>Fixed reward of the tier.</summary>
    public readonly int RewardID;
}
