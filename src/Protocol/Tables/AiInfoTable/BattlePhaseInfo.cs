namespace TBL.AiInfoTable;

/// <summary>What a character does in a phase of a fight.</summary>
[Sheet(IsNamed = true)]
public sealed partial class BattlePhaseInfo
{
    [Key] public readonly int BattlePhase_ID;
    public readonly int QTEEventID;
    [Length(6)] public readonly int[] phaseAttack_Info;
    [Length(11)] public readonly int[] phaseSkill_Info;
    [Length(2)] public readonly int[] GroupSkill_Info;
    /// <summary>Special skill of the phase, copied into the phase.</summary>
    public readonly int SpecialSkill;
    public readonly int LDTriggerActionID;
    public readonly string phaseCutscenePath;
    [Length(2)] public readonly int[] phaseBuff_Info;
    [Length(2)] public readonly int[] BuffApplyID;
    /// <summary>Message id of the phase's message.</summary>
    public readonly int messageID;
    /// <summary>How long the phase's message shows.</summary>
    public readonly float messageTime;
    /// <summary>Blink cycle of the phase's message.</summary>
    public readonly float messageBlinkCycle;
    /// <summary>Text id of the phase's enrage word.</summary>
    public readonly int OutrageWordID;
    /// <summary>Enrage countdown of the phase.</summary>
    public readonly float OutrageTimeCountdown;
    // Asset-bundle key of the phase's music object, spawned from the object pool when the phase is entered.
    public readonly string bgmSoundPath;
    /// <summary>The character does not move during the phase.</summary>
    public readonly bool doNotMove;
    /// <summary>The character cannot be targeted during the phase.</summary>
    public readonly bool isTargetDisable;
}
