namespace TBL.PveChallengeTower;

/// <summary>A line-up of monsters.</summary>
[Sheet]
public sealed partial class RandomEntry
{
    [Key] public readonly int RandomEntryID;
    /// <summary>Factor applied to the level reward's experience, currency amount and item count.</summary>
    public readonly short RewardMultiply;
    /// <summary>Area number of the level, shown with the floor in the intro and result widgets.</summary>
    public readonly short Area;
    [Length(12)] public readonly int[] GroupID;
    /// <summary>Monsters of the line-up.</summary>
    [Length(12)] public readonly int[] MonsterID;
    /// <summary>Written into every monster of the level in place of its own IsOffensive.</summary>
    public readonly bool IsOffensive;
    /// <summary>Written into every monster of the level in place of its own ActiveRange.</summary>
    public readonly float ActiveRange;
    /// <summary>Written into every monster of the level in place of its own WanderRange.</summary>
    public readonly float WanderRange;
    /// <summary>Written into every monster of the level in place of its own SearchRange.</summary>
    public readonly float SearchRange;
}
