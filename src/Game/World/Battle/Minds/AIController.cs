using Game;

namespace AI;

/// <summary>
/// Drives a character without its player: the own one in the automatic fight, and others that this client has to move. Of monsters it only
/// knows whom they hate and in which phase their fight is; the server drives them.
/// </summary>
public sealed partial class AIController : Component
{
    private const float PauseAfterKnockBack = 0.5f;

    private AiState currentState;
    private AiState nextState;
    private bool isPause;
    private Attack? curAttack;
    private Skill? curSkill;

    /// <summary>The last skill was refused: one round of strokes comes before the next.</summary>
    private bool skillFailed;

    public Commander? owner;

    /// <summary>It does nothing while this is above 0. Each of its passes takes off the time of one frame and lasts two, so 0.5 is a second.</summary>
    public float pauseTime;

    public bool useDebugLog;

    /// <summary>Seconds between two thoughts.</summary>
    public float BaseUpdateInterval { get; set; } = 0.5f;

    /// <summary>Whom it follows.</summary>
    public Commander? Leader { get; set; }

    /// <summary>It drives the character now.</summary>
    public bool IsPlaying { get; private set; }

    public AiState CurrentState => currentState;

    public Skill? CurSkill => curSkill;

    /// <summary>From the request for a skill until that is over.</summary>
    public bool UsingSkill { get; private set; }

    /// <summary>The own character does not go off by itself while its player is spoken to, nor walk out of the portal that takes it to another zone.</summary>
    public bool IsPause => pauseTime > 0 || isPause || IsLocalPlayer && (Global.UIManager.IsPlayerAddressed || owner!.IsOnState(QXComponent.ReturnTowntState));

    /// <summary>The player walks by hand.</summary>
    public bool IsOwnerControlAction => owner.Live()?.PlayerController.Live() is { IsPressingMovingButtons: true };

    public bool IsOwnerAttackState => owner.Live()?.IsOnState(QXComponent.AttackState) == true;

    public bool IsOwnerSkillState => owner.Live()?.IsOnState(QXComponent.SkillState | QXComponent.SkillChargingState) == true;

    private bool IsLocalPlayer => owner && owner.IsMyPlayerCommander();

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    public void Initialize()
    {
        if (owner == null) return;
        HateList ??= new AIHateList(owner);
        // Whoever stops all minds for a while finds those that were at work by this.
        Enabled = IsPlaying;
        CurrentBattlePhase = null;
        SelectFirstBattlePhase();
        Leader = null;
    }

    /// <summary>Lets the mind drive the character, or leaves that to others.</summary>
    public void SetAutoControl(eAutoModeType autoMode)
    {
        switch (autoMode)
        {
            case eAutoModeType.ManualSkill or eAutoModeType.AutoSkill:
                Enabled = true;
                PlayAutoControl();
                break;
            case eAutoModeType.None or eAutoModeType.AutoMove or eAutoModeType.AutoQuest:
                StopAutoControl(autoMode);
                Enabled = false;
                break;
        }
    }

    /// <summary>Lets a player's character act, or keeps it still.</summary>
    public void SetBehavior(bool isOn)
    {
        if (owner.Live() is QXPawn { IsPlayer: true }) SetAutoControl(isOn ? eAutoModeType.AutoSkill : eAutoModeType.None);
    }

    public void SetPause(bool pause) => isPause = pause;

    public void SetPause(float time) => pauseTime = time;

    /// <summary>The character begins a stroke: a round of them takes the turn of a skill.</summary>
    public void AttackStateEnter(AttackState state, int comboIndex)
    {
        if (comboIndex == 1) SetCurrentAutoSkill(false, SecondsAfterStrokes);
    }

    public void AttackStateExit(AttackState state) { }

    protected override void OnDisabled() => owner.Live()?.Movement.StopMoving();

    private void PlayAutoControl()
    {
        if (IsPlaying || owner == null) return;
        var isThrown = owner.Battle.IsKnockBackState;
        Reset(isThrown || IsOwnerSkillState || IsOwnerAttackState ? AiState.None : AiState.Idle);
        if (isThrown) pauseTime = PauseAfterKnockBack;
        IsPlaying = true;
        owner.Movement.StopMoving();
        StartRoutine(AutoStateRoutine());
    }

    private void StopAutoControl(eAutoModeType autoType)
    {
        if (!IsPlaying) return;
        IsPlaying = false;
        StopAllRoutines();
        Reset(AiState.None);
        if (owner == null) return;
        owner.Battle.StopAllActions(owner.Battle.verifyingSkill, gotoIdle: true, skillCancel: true);
        if (autoType == eAutoModeType.None)
        {
            owner.Movement.UpdateMoveLayer(true);
            owner.Movement.isAutoMove = false;
        }
        owner.Movement.StopMoving();
    }

    private void Reset(AiState next)
    {
        (currentState, nextState) = (AiState.None, next);
        (pauseTime, isPause) = (0, false);
        (curAttack, curSkill, UsingSkill) = (null, null, false);
    }
}
