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
    public readonly int SpecialSkill; // special skill of the phase, copied into the phase
    public readonly int LDTriggerActionID;
    public readonly string phaseCutscenePath;
    [Length(2)] public readonly int[] phaseBuff_Info;
    [Length(2)] public readonly int[] BuffApplyID;
    public readonly int messageID; // message id of the phase's message
    public readonly float messageTime; // how long the phase's message shows
    public readonly float messageBlinkCycle; // blink cycle of the phase's message
    public readonly int OutrageWordID; // text id of the phase's enrage word
    public readonly float OutrageTimeCountdown; // enrage countdown of the phase
    // Asset-bundle key of the phase's music object, spawned from the object pool when the phase is entered.
    public readonly string bgmSoundPath;
    public readonly bool doNotMove; // the character does not move during the phase
    public readonly bool isTargetDisable; // the character cannot be targeted during the phase
}
