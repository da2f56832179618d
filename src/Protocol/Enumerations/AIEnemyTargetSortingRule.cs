/// <summary>Which enemy a character that fights by itself prefers.</summary>
public enum AIEnemyTargetSortingRule
{
    None = -1,
    HighestAggro = 0,
    LowestAggro = 1,
    HighestHPRatio = 2,
    LowestHPRatio = 3,
    NearestTarget = 4,
    FarestTarget = 5,
    RandomTarget = 6,
}
