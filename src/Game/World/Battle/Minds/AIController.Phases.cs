using MultiGame;

namespace AI;

// The phases of a boss's fight. The server says which one it is.
public sealed partial class AIController
{
    public List<BattlePhase> battlePhases { get; } = [];

    public List<PhaseTransitionInfo> phaseTransitionInfos { get; } = [];

    public BattlePhase? CurrentBattlePhase { get; set; }

    /// <summary>Skills begun in the present phase.</summary>
    public int PhaseSkillCount { get; set; }

    /// <summary>The phase that the server named last; −1 before that.</summary>
    public int NetworkPhaseIndex { get; set; } = -1;

    /// <summary>How long that phase had lasted, for when this client takes over.</summary>
    public float NetworkPhaseAge { get; set; }

    private bool IsFoe => owner.Live() is { _objectType: eObjectType.MONSTER or eObjectType.SUMMON };

    public void SelectFirstBattlePhase()
    {
        if (battlePhases.Count > 0) Enter(battlePhases[0]);
    }

    public void OnPhaseChangedFromNetwork()
    {
        if (IsFoe && !owner!.Stat.HasAuthority && NetworkPhaseIndex >= 0 && NetworkPhaseIndex < battlePhases.Count) Enter(battlePhases[NetworkPhaseIndex]);
    }

    /// <summary>This client drives the character from now on: the phase goes on.</summary>
    public void OnHostChanged()
    {
        if (!IsFoe || !owner!.Stat.HasAuthority) return;
        NetworkPhaseIndex = Math.Max(0, NetworkPhaseIndex);
        if (NetworkPhaseIndex >= battlePhases.Count) return;
        CurrentBattlePhase = battlePhases[NetworkPhaseIndex];
        CurrentBattlePhase.ElapsedTime = NetworkPhaseAge;
    }

    private void Enter(BattlePhase phase)
    {
        CurrentBattlePhase = phase;
        PhaseSkillCount = 0;
        phase.OnEnter(owner);
    }
}
