namespace TBL.PveChallengeTower;

/// <summary>Rewards by the level of the player.</summary>
[Sheet]
public sealed partial class RewardGroup
{
    [Key] public readonly short RewardGroupID;
    /// <summary>Lowest character level of band i.</summary>
    [Length(5)] public readonly short[] MinLV;
    /// <summary>Highest character level of band i, inclusive.</summary>
    [Length(5)] public readonly short[] MaxLV;
    /// <summary>Fixed reward of band i.</summary>
    [Length(5)] public readonly int[] DropReward;
}
