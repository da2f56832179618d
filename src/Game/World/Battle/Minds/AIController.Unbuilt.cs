using Game;

namespace AI;

/// <summary>Drives a character without its player.</summary>
public partial class AIController : Component
{
    public Commander? owner;

    /// <summary>Seconds for which it does nothing.</summary>
    public float pauseTime;

    /// <summary>Whom it follows.</summary>
    public Commander? Leader { get; set; }

    /// <summary>Whom its character hates most.</summary>
    public Commander? AggroTarget { get; set; }

    /// <summary>It drives the character now.</summary>
    public bool IsPlaying => false;

    public BattlePhase? CurrentBattlePhase => null;

    /// <summary>The character begins a stroke.</summary>
    public void AttackStateEnter(AttackState state, int comboIndex) => Unbuilt.Tell();

    public void AttackStateExit(AttackState state) => Unbuilt.Tell();

    /// <summary>Skills that the character has used in its present phase.</summary>
    public int PhaseSkillCount { get; set; }

    /// <summary>Goes on to the next skill of the automatic fight, after some seconds.</summary>
    public void SetCurrentAutoSkill(bool isNext, float delay) => Unbuilt.Tell();

    public void Initialize() => Unbuilt.Tell();

    public void SetAutoControl(eAutoModeType autoMode) => Unbuilt.Tell();

    public void ResetTargetCharacter() => Unbuilt.Tell();

    /// <summary>Lets the character act, or keeps it still.</summary>
    public void SetBehavior(bool isOn) => Unbuilt.Tell();

    public void RemoveTargetCharacterList(int network_scene_id) => Unbuilt.Tell();

    public bool useDebugLog;

    public List<BattlePhase> battlePhases { get; } = [];

    public List<PhaseTransitionInfo> phaseTransitionInfos { get; } = [];

    /// <summary>Seconds between two thoughts.</summary>
    public float BaseUpdateInterval { get; set; } = 0.5f;
}
