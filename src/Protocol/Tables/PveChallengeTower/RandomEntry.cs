namespace TBL.PveChallengeTower;

/// <summary>A line-up of monsters.</summary>
[Sheet]
public sealed partial class RandomEntry
{
    [Key] public readonly int RandomEntryID;
    public readonly short RewardMultiply; // factor applied to the level reward's experience, currency amount and item count
    public readonly short Area; // area number of the level, shown with the floor in the intro and result widgets
    [Length(12)] public readonly int[] GroupID;
    [Length(12)] public readonly int[] MonsterID; // monsters of the line-up
    public readonly bool IsOffensive; // written into every monster of the level in place of its own IsOffensive
    public readonly float ActiveRange; // written into every monster of the level in place of its own ActiveRange
    public readonly float WanderRange; // written into every monster of the level in place of its own WanderRange
    public readonly float SearchRange; // written into every monster of the level in place of its own SearchRange
}
