namespace TBL.AiInfoTable;

/// <summary>Buffs that a death gives.</summary>
[Sheet]
public sealed partial class DeathBuffInfo
{
    [Key] public readonly int Ai_ID;
    [Length(3)] public readonly int[] BuffID; // buffs tied to the character's death
    [Length(3)] public readonly int[] BuffApplyID; // apply ids of those buffs, by position
}
