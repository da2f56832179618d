namespace TBL.AiInfoTable;

/// <summary>What a character does in a phase of a fight.</summary>
[Sheet]
public sealed partial class BattlePhaseInfo
{
    [Key] public readonly int BattlePhase_ID;
    public readonly int QTEEventID;
    [Length(6)] public readonly int[] phaseAttack_Info;
    [Length(11)] public readonly int[] phaseSkill_Info;
    [Length(2)] public readonly int[] GroupSkill_Info;
    public readonly int SpecialSkill;
    public readonly int LDTriggerActionID;
    public readonly string phaseCutscenePath;
    [Length(2)] public readonly int[] phaseBuff_Info;
    [Length(2)] public readonly int[] BuffApplyID;
    public readonly int messageID;
    public readonly float messageTime;
    public readonly float messageBlinkCycle;
    public readonly int OutrageWordID;
    public readonly float OutrageTimeCountdown;
    public readonly string bgmSoundPath;
    public readonly bool doNotMove;
    public readonly bool isTargetDisable;
}
