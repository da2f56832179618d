namespace TBL.AiInfoTable;

/// <summary>The phases in which a character fights.</summary>
[Sheet]
public sealed partial class AiInfo
{
    [Key] public readonly int Ai_ID;
    [Length(7)] public readonly int[] battlePhase_Info;
    [Length(7)] public readonly int[] phaseTransition_Info;
    public readonly float BaseUpdateInterval;
    public readonly bool IsBattleTimeReset;
    public readonly bool useDebugLog;
}
