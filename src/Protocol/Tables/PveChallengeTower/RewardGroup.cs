namespace TBL.PveChallengeTower;

/// <summary>Rewards by the level of the player.</summary>
[Sheet]
public sealed partial class RewardGroup
{
    [Key] public readonly short RewardGroupID;
    [Length(5)] public readonly short[] MinLV; // lowest character level of band i
    [Length(5)] public readonly short[] MaxLV; // highest character level of band i, inclusive
    [Length(5)] public readonly int[] DropReward; // fixed reward of band i
}
