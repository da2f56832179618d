namespace TBL.AiInfoTable;

/// <summary>The phases in which a character fights.</summary>
[Sheet(IsNamed = true)]
public sealed partial class AiInfo
{
    [Key] public readonly int Ai_ID;
    /// <summary>BattlePhase_IDs of the character's battle phases in phase order.</summary>
    [Length(7)] public readonly int[] battlePhase_Info;
    // BattleConditionInfoGroup_IDs, one per phase transition, each with the conditions of its group.
    [Length(7)] public readonly int[] phaseTransition_Info;
    /// <summary>Base update interval of the AI controller.</summary>
    public readonly float BaseUpdateInterval;
    public readonly bool IsBattleTimeReset;
    /// <summary>Switches the AI controller's debug logging on.</summary>
    public readonly bool useDebugLog;
}
