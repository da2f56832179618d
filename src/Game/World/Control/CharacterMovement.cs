using System.Numerics;

namespace Game;

/// <summary>
/// How a character walks, sprints and turns, by itself or as it is told. Whoever drives the character asks for each frame's walk with
/// <see cref="Move"/>; the steps reach the ground when the body's animation reports its own.
/// </summary>
public partial class CharacterMovement : CharacterModule
{
    /// <summary>Seconds of running after which a character that can sprint does so.</summary>
    private const float RunBeforeSprint = 3;
    private const float TownRunSpeed = 2;
    private const float FieldRunSpeed = 6;

    private static readonly int s_run = TextHash.Of("Run");
    private static readonly int s_enableSprint = TextHash.Of("EnableSprint");

    private Vector3 _movingDirection;
    private float _runSpeed = 1;
    private float _sprintSpeed = 1;
    private float _elapsedRunTime;

    /// <summary>Every request to walk counts as one to stop.</summary>
    public bool LockMovement;

    public enum eMoveType
    {
        None = 0,
        Run = 1,
    }

    /// <summary>The character never moves.</summary>
    public bool IsFixture { get; set; }

    /// <summary>What the last frame brought: the way, the speed along each axis and the place.</summary>
    public Vector3 MoveDelta { get; set; }
    public Vector3 MoveSpeed { get; set; }
    public Vector3 PrevPosition { get; set; }

    public float Speed { get; set; }

    /// <summary>The speed that a skill or another action imposes; below 0.1 it does not count.</summary>
    public float ActionMoveSpeed { get; set; }

    public eMoveType IsMoving { get; set; }

    public bool IsDownMotionState => Stat?.stateRefCount.IsState(CMState.Down) == true;

    private bool IsOwnPlayer => _owner && ReferenceEquals(OwnPlayer.Current, _owner);

    public override void Initialize()
    {
        _movingDirection = Vector3.Zero;
        UpdateMoveLayer(!(IsOwnPlayer && isAutoMove));
        ResetSpeed();
        LoadSprintEffect();
    }

    public override void FinalizeForGameOver() => StopMoving();

    public override void Update(float delta) => UpdateAutoMove();

    public override void LateUpdate(float delta)
    {
        UpdateRotation();
        UpdateAim();
    }

    public override void Destroy()
    {
        HideSprintEffect();
        base.Destroy();
    }

    /// <summary>Walks one frame long; a direction of about zero stops.</summary>
    public void Move(Vector3 direction)
    {
        if (LockMovement) direction = Vector3.Zero;
        _movingDirection = (direction with { Y = 0 }).Unit();
        IsMoving = direction.LengthSquared() > BasePlayerController.input_threshold ? eMoveType.Run : eMoveType.None;
        if (IsMoving == eMoveType.None)
        {
            Stand();
            return;
        }
        Run();
        InterruptStandingActions();
    }

    public void StopMoving() => Move(Vector3.Zero);

    /// <summary>Takes the speeds of the world, the class or the transformation.</summary>
    public void ResetSpeed()
    {
        _runSpeed = Global.GameManager.IngameSetting.WorldType == eWorldType.Town ? TownRunSpeed : FieldRunSpeed;
        SetAnimatorBool(s_enableSprint, false);
        if (!_owner || !_owner.IsPlayer()) return;
        foreach (var row in TBL.PlayerTable.Character.Array_)
        {
            if (row.ClassType != _owner.characterClass) continue;
            (_runSpeed, _sprintSpeed) = (row.RunSpeed, row.SprintSpeed);
            break;
        }
        if (_owner.GetTransformState() && TBL.GuardianTransform.GuardianTransform.Map_.TryGetValue(_owner.TransformCharID, out var form))
            (_runSpeed, _sprintSpeed) = (form.RunSpeed, form.SprintSpeed);
    }

    /// <summary>Whether the own player bumps into enemies, or into this character if it is another.</summary>
    public void UpdateMoveLayer(bool IsEnemyCollision)
    {
        if (!_owner) return;
        if (IsOwnPlayer)
        {
            if (_owner.CommanderController.Live() is { } controller) controller.ignoreEnemy = !IsEnemyCollision;
        }
        else if (OwnPlayer.Current?.CommanderController.Live() is not null && _owner.Collider.Live() is { } collider)
        {
            if (IsEnemyCollision) CommanderCharacterController.RemoveIgnoreCollider(collider);
            else CommanderCharacterController.AddIgnoreCollider(collider);
        }
    }

    public void RequestDodge()
    {
        if (Battle is { } battle && battle.IsEnableInputMove() && !battle.IsKnockBackState) _owner.Live()?.FindQXComponent<QXCharActionDodge>()?.RequestDodge();
    }

    /// <summary>What the server said to the request.</summary>
    public void ResponseDodge(bool isSuccess) => _owner.Live()?.FindQXComponent<QXCharActionDodge>()?.ResponseDodge(isSuccess);

    /// <summary>Called when the body's animation has moved it: hands the step of this frame to the character.</summary>
    public void OnAnimatorMove()
    {
        if (!_owner || _owner.Anim?.BaseAnimator.Live() is not { } animator) return;
        if (!Global.IsInGame)
        {
            animator.ApplyRootMotion();
            return;
        }
        var step = _movingDirection != Vector3.Zero ? ControlSpeed(CurrentSpeed()) : IsCarried() || IsRunFading() ? Vector3.Zero
            : animator.DeltaPosition + (Battle?.LungeStep(Clock.Delta * animator.Speed) ?? Vector3.Zero);
        _owner.UpdateDelta(step, animator.DeltaRotation);
    }

    /// <summary>The character is thrown: that alone decides how far it goes.</summary>
    private bool IsCarried() => Battle?.IsKnockBackMotionState == true;

    /// <summary>While the body passes from running to standing, its legs still step out; the character would slide.</summary>
    private bool IsRunFading() =>
        Battle?.IsMovingState() == true && Stat is { } stat && (stat.stateRefCount.IsState(CMState.Run) || stat.stateRefCount.IsState(CMState.Sprint));

    /// <summary>The step of this frame at a speed.</summary>
    public Vector3 ControlSpeed(float velocity) => _movingDirection * velocity * Clock.Delta;

    private float CurrentSpeed() => (ActionMoveSpeed < 0.1f ? Speed : ActionMoveSpeed) * (Stat?.MovingSpeedRatio ?? 1);

    private void Stand()
    {
        Speed = 0;
        _elapsedRunTime = 0;
        SetAnimatorBool(s_run, false);
        SetAnimatorBool(s_enableSprint, false);
        HideSprintEffect();
    }

    private void Run()
    {
        Speed = _runSpeed;
        _elapsedRunTime += Clock.Delta;
        SetAnimatorBool(s_run, true);
        if (_elapsedRunTime <= RunBeforeSprint || Stat?.EnableSprint != true) return;
        _elapsedRunTime = RunBeforeSprint;
        Speed = _sprintSpeed;
        SetAnimatorBool(s_enableSprint, true);
        ShowSprint();
    }

    /// <summary>Who walks away ends what needs standing still.</summary>
    private void InterruptStandingActions()
    {
        if (!_owner) return;
        if (_owner.IsOnState(QXComponent.InteractState)) _owner.FindQXComponentInStack<QXInteractComponent>()?.Interrupt();
        else if (_owner.IsOnState(QXComponent.ReturnTowntState)) _owner.FindQXComponentInStack<QXReturnTownComponent>()?.Interrupt();
    }

    private void SetAnimatorBool(int parameter, bool value) => _owner.Live()?.Anim?.SetAnimatorBool(parameter, value);
}
