namespace TBL.PveChallengeTower;

/// <summary>Rewards by the level of the player.</summary>
[Sheet]
public sealed partial class RewardGroup
{
    [Key] public readonly short RewardGroupID;
    [Length(5)] public readonly short[] MinLV;
    [Length(5)] public readonly short[] MaxLV;
    [Length(5)] public readonly int[] DropReward;
}
