namespace TBL.MonsterTable;

/// <summary>What a hunter too strong for a field loses; the first range that holds the gap applies.</summary>
[Sheet]
public sealed partial class LevelGapReward
{
    [Key] public readonly short ID;
    public readonly short LevelGapMin;
    public readonly short LevelGapMax;
    public readonly string HpGaugePath;
    public readonly bool CostGain;
    public readonly bool DropGain;
}
