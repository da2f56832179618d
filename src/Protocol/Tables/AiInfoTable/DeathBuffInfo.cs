namespace TBL.AiInfoTable;

/// <summary>Buffs that a death gives.</summary>
[Sheet]
public sealed partial class DeathBuffInfo
{
    [Key] public readonly int Ai_ID;
    [Length(3)] public readonly int[] BuffID;
    [Length(3)] public readonly int[] BuffApplyID;
}
