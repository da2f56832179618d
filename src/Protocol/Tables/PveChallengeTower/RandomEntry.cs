namespace TBL.PveChallengeTower;

/// <summary>A line-up of monsters.</summary>
[Sheet]
public sealed partial class RandomEntry
{
    [Key] public readonly int RandomEntryID;
    public readonly short RewardMultiply;
    public readonly short Area;
    [Length(12)] public readonly int[] GroupID;
    [Length(12)] public readonly int[] MonsterID;
    public readonly bool IsOffensive;
    public readonly float ActiveRange;
    public readonly float WanderRange;
    public readonly float SearchRange;
}
