using System.Numerics;

namespace Game;

// Strokes: their chain, who may strike, and where they go.
public partial class CharacterBattle
{
    private const string Chain = "ACombo";

    /// <summary>The strokes that the body knows, in the order of its animator; null where no attack belongs to one.</summary>
    private readonly List<Attack?> _meleeAttack = [];

    private readonly List<BareHandAttackColliderInfo> bareHandAttackColliderInfos = [];

    private List<AttackCollider> _attackColliders = [];
    private Lunge? _lunge;

    /// <summary>How often strokes were broken off: those that began before count no more.</summary>
    private int _breaks;

    /// <summary>The strokes that have ended since the chain began, and the place in the chain of the one that plays.</summary>
    public int comboNum, comboIndex;

    public int MeleeAttackCount => _meleeAttack.Count;

    /// <summary>Motions of strokes that play: two while one passes over into the next.</summary>
    public int ComboAttackNum { get; private set; }

    /// <summary>Motions of dodges that play.</summary>
    public int DodgeMotionCount { get; set; }

    /// <summary>Motions of strokes that are in force.</summary>
    public int AttackMotionStateRefCount
    {
        get;
        set
        {
            value = Math.Max(0, value);
            if (value == field) return;
            field = value;
            if (value > 0) return;
            ResetHasFindAttackTargets();
            StopAttackDirecting();
        }
    }

    /// <summary>Begins the chain of strokes. It goes on until <see cref="StopAttack"/>.</summary>
    public void PlayAttack()
    {
        Animation?.SetAnimatorBool(CharacterAnimatorHash.MeleeAttack, true);
        if (_owner.Live()?.IsMercenary == true) Animation?.SetAnimatorTrigger(CharacterAnimatorHash.Attack);
        comboNum = 0;
    }

    /// <param name="forceExit">Breaks the stroke off that plays.</param>
    public void StopAttack(bool forceExit)
    {
        Animation?.SetAnimatorBool(CharacterAnimatorHash.MeleeAttack, false);
        if (_owner.Live()?.IsMercenary == true) Animation?.ResetAnimatorTrigger(CharacterAnimatorHash.Attack);
        if (forceExit)
        {
            foreach (var state in StrokesOfBody()) state.ForceExit = true;
            _breaks++;
            ComboAttackNum = 0;
            Movement?.ActionMoveSpeed = 0;
            RefreshMovementLock();
        }
        comboNum = comboIndex = 0;
    }

    /// <summary>The stroke's pose begins; only the animator calls this.</summary>
    public void AttackStateEnter(AttackState state)
    {
        StateEnter(state);
        if (_owner == null) return;
        _owner.FindQXComponent<NewAttackProcess>()?.BeginAttackProcess(state);
        ReachOut(FindAttack(state.Name));
        ComboAttackNum++;
        state.Breaks = _breaks;
        Movement!.LockMovement = true;
        if (_owner.AiController.Live() is { IsPlaying: true } mind) mind.AttackStateEnter(state, comboIndex);
    }

    /// <summary>The stroke's pose is over; only the animator calls this.</summary>
    public void AttackStateExit(AttackState state, bool forceExit)
    {
        if (_owner == null) return;
        _owner.FindQXComponent<NewAttackProcess>()?.EndAttackProcess(state);
        comboNum++;
        // The stroke may have been broken off with a body that is not shown any more.
        if (state.Breaks == _breaks) ComboAttackNum = Math.Max(0, ComboAttackNum - 1);
        if (ComboAttackNum <= 0) Movement!.ActionMoveSpeed = 0;
        RefreshMovementLock();
        if (_owner.AiController) _owner.AiController.AttackStateExit(state);
    }

    /// <summary>Holds the feet while a stroke, dodge or skill plays or a charge runs. To be called whenever one of these ends.</summary>
    public void RefreshMovementLock() =>
        Movement?.LockMovement = ComboAttackNum > 0 || DodgeMotionCount > 0 || IsSkillMotionState || IsChargingState;

    /// <summary>Whether the attack button may do anything.</summary>
    public bool IsEnableInputAttack() => IsEnableInputMove() && !IsFearState;

    /// <summary>Whether a stroke may begin now, whichever it is.</summary>
    public bool IsEnableAttack(Attack? attack) => IsActionEnableState() && !IsSkillMotionState && !IsChargingState && !IsBanAttack;

    /// <summary>Finds all with which the character can hit. Of a name the first counts.</summary>
    public void InitializeBareHandAttackColliders()
    {
        if (_owner == null) return;
        _attackColliders = _owner.Owner.GetComponentsInChildren<AttackCollider>();
        bareHandAttackColliderInfos.RemoveAll(static info => !info.attackCollider);
        foreach (var collider in _attackColliders)
        {
            if (collider.keyName.Length == 0 || FindBareHandAttackCollider(collider.keyName)) continue;
            collider.OwnerCharacter = _owner;
            collider.Initialize();
            bareHandAttackColliderInfos.Add(new BareHandAttackColliderInfo(collider.keyName, collider));
        }
    }

    /// <summary>Binds the attacks to the body that is shown now.</summary>
    public void InitializeAttackInfos()
    {
        if (_owner == null) return;
        foreach (var attack in attacks) attack.ApplyActionTask(_owner);
        _meleeAttack.Clear();
        foreach (var state in StrokesOfBody())
            if (state.Name.Length > 0) _meleeAttack.Add(FindAttack(state.Name));
    }

    public void FinalizeAttackInfos()
    {
        foreach (var attack in attacks) (attack.GetAttackCollider() as Launcher)?.HideFireEffects();
    }

    /// <summary>Minds whether the character is transformed.</summary>
    public Attack? FindAttack(string triggerName)
    {
        if (_owner == null) return null;
        var isTransformed = _owner.GetTransformState();
        foreach (var attack in attacks)
            if (attack.Info._tblAttack is { } row && row.isTransformAttack == isTransformed && row.triggerName == triggerName) return attack;
        return null;
    }

    public Attack? FindAttack(int attackID)
    {
        foreach (var attack in attacks)
            if (attack.Info.TableIDX == attackID) return attack;
        return null;
    }

    public AttackCollider? FindBareHandAttackCollider(string keyName)
    {
        foreach (var info in bareHandAttackColliderInfos)
            if (info.keyName == keyName) return info.attackCollider.Live();
        return null;
    }

    public void ResetHasFindAttackTargets()
    {
        foreach (var attack in attacks) attack.HasFindAttackTargets = false;
    }

    /// <summary>Turns the character until <see cref="StopAttackDirecting"/>.</summary>
    /// <param name="attackDirectingAngleSpeed">0 for the usual speed.</param>
    public void StartAttackDirecting(Vector3 direction, float attackDirectingAngleSpeed)
    {
        if (Movement is not { } movement) return;
        movement.IsNeedAttackDirecting = true;
        movement.AttackDirection = direction.Unit();
        movement.AttackDirectingAngleSpeed = attackDirectingAngleSpeed > 0 ? attackDirectingAngleSpeed : movement.DefaultAttackDirectingAngleSpeed;
    }

    public void StopAttackDirecting() => Movement?.IsNeedAttackDirecting = false;

    /// <summary>Turns the character to its target.</summary>
    public virtual void UpdateAttackDirection() => AimAtTarget(0);

    public virtual void UpdateAttackDirection(float attackDirectingAngleSpeed) => AimAtTarget(180);

    /// <summary>Targets are found when a skill begins; animations that still ask for it change nothing.</summary>
    public virtual void FindAttackTargets(string triggerName) { }

    /// <summary>A motion has come to its blow.</summary>
    public virtual void ActivateAttack(string triggerName) => _owner.Live()?.FindQXComponentInStack<AttackUpdateProcess>()?.ActivateAttack(triggerName);

    /// <summary>A motion lets something explode, apart from its blow.</summary>
    public virtual void ActivateExplosion(string triggerName)
    {
        if (FindAttack(triggerName) is not { } attack || attack.GetAttackCollider() is not { } collider) return;
        collider.CurrentAttack = attack;
        // Bodies take no hits from what is asleep.
        collider.Enabled = true;
        collider.Explosion(isForceExplosion: true);
        collider.Deactivate();
    }

    /// <summary>What the blow that is coming adds to a frame's step. Only the own player does not walk up to everybody first.</summary>
    public Vector3 LungeStep(float seconds) => _lunge?.Step(seconds) ?? Vector3.Zero;

    private void ReachOut(Attack? attack)
    {
        if (_owner.Live() is { } owner && owner.IsMyPlayerCommander()) (_lunge ??= new Lunge(owner)).Begin(attack);
    }

    /// <summary>Finds the place in the chain. A motion without a name is none of its links.</summary>
    private void StateEnter(AttackState state)
    {
        if (state.Name.Length == 0)
        {
            comboNum = 0;
            return;
        }
        var (letters, number) = state.Trigger;
        if (number == 1) comboNum = 0;
        comboIndex = letters != Chain ? 0 : MeleeAttackCount > 0 ? number % MeleeAttackCount : number;
    }

    private void AimAtTarget(float angleSpeed)
    {
        if (_owner == null) return;
        var direction = _owner.GetAttackDirection();
        if (_owner.TargetCharacter?.Battle.AimTransform is { } aim && AimTransform is { } from) direction = aim.Position - from.Position;
        StartAttackDirecting(direction with { Y = 0 }, angleSpeed);
    }

    private List<AttackState> StrokesOfBody() => Animation?.BaseAnimator.Live()?.GetBehaviours<AttackState>() ?? [];
}
