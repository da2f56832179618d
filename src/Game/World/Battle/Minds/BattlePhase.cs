namespace AI;

/// <summary>What a monster does in one phase of a fight, and how the phase is announced.</summary>
public sealed class BattlePhase
{
    public int battlePhaseID = -1;

    /// <summary>The place among the monster's phases.</summary>
    public int index = -1;
    public float nearAttackDistance = 5;
    public int[] phaseAttacksID = [];
    public int[] phaseSkillsID = [];

    public string message = "";
    public float messageTime;
    public float messageBlinkCycle;

    /// <summary>What the countdown to its rage is called.</summary>
    public string outrageWord = "";
    public float OutrageTimeCountdown;

    public SceneObject? phaseBgmSound;
    public bool doNotMove;

    /// <summary>Nobody can aim at the monster meanwhile.</summary>
    public bool isTargetDisable;
    public int specialSkill;

    public float MaxComparisonReference { get; set; }

    /// <summary>Seconds since the phase began.</summary>
    public float ElapsedTime { get; set; }
}
