namespace TBL.AiInfoTable;

/// <summary>The phases in which a character fights.</summary>
[Sheet]
public sealed partial class AiInfo
{
    [Key] public readonly int Ai_ID;
    [Length(7)] public readonly int[] battlePhase_Info; // BattlePhase_IDs of the character's battle phases in phase order
    // BattleConditionInfoGroup_IDs, one per phase transition, each with the conditions of its group.
    [Length(7)] public readonly int[] phaseTransition_Info;
    public readonly float BaseUpdateInterval; // base update interval of the AI controller
    public readonly bool IsBattleTimeReset;
    public readonly bool useDebugLog; // switches the AI controller's debug logging on
}
