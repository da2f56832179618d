namespace MultiGame;

/// <summary>Where the reward of a battle between players is looked up.</summary>
public enum ePvPRewardType
{
    None = 0,
    PointReward = 1,
    FirstRankReward = 2,
}
