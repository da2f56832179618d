namespace TBL.AiInfoTable;

/// <summary>Buffs that a death gives.</summary>
[Sheet]
public sealed partial class DeathBuffInfo
{
    [Key] public readonly int Ai_ID;
    /// <summary>Buffs tied to the character's death.</summary>
    [Length(3)] public readonly int[] BuffID;
    /// <summary>Apply ids of those buffs, by position.</summary>
    [Length(3)] public readonly int[] BuffApplyID;
}
