namespace TBL.MonsterTable;

/// <summary>What a hunter too strong for a field loses; the first range that holds the gap applies.</summary>
[Sheet]
public sealed partial class LevelGapReward
{
    [Key] public readonly short ID;
    public readonly short LevelGapMin; // lower bound, inclusive, of the level gap (zone monster level minus the character's level)
    public readonly short LevelGapMax; // upper bound, exclusive, of the level gap
    public readonly string HpGaugePath;
    public readonly bool CostGain; // currency (cost) rewards are still gained at this gap
    public readonly bool DropGain; // drops are still gained at this gap
}
