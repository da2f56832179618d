namespace TBL.MonsterTable;

/// <summary>What a hunter too strong for a field loses; the first range that holds the gap applies.</summary>
[Sheet]
public sealed partial class LevelGapReward
{
    [Key] public readonly short ID;
    /// <summary>Lower bound, inclusive, of the level gap (zone monster level minus the character's level).</summary>
    public readonly short LevelGapMin;
    /// <summary>Upper bound, exclusive, of the level gap.</summary>
    public readonly short LevelGapMax;
    public readonly string HpGaugePath;
    /// <summary>Currency (cost) rewards are still gained at this gap.</summary>
    public readonly bool CostGain;
    /// <summary>Drops are still gained at this gap.</summary>
    public readonly bool DropGain;
}
