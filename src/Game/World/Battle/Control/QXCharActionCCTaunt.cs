/*
 * Forces a taunted character onto its caster until the process ends. SetCaster must come before
 * Execute, which saves the old target and makes the caster the aggro target; Update then
 * approaches or strikes, and OnExitProcess gives the old target back.
 */
namespace Game;

/// <summary>The character must attack who provoked it: it goes there and strikes.</summary>
public partial class QXCharActionCCTaunt : CrowdControlAction
{
    private const string Stroke = "ACombo01";

    /// <summary>From where it strikes.</summary>
    private float keepDistance = 5;
    private Commander? _caster;

    /// <summary>Whom it aimed at before.</summary>
    private Commander? _prevTarget;

    public override int StateID => TauntState;

    protected override eActiveBuffType Cause => eActiveBuffType.Taunt;

    public void SetCaster(Commander? caster) => _caster = caster;

    public bool IsAttacking() => GetAnimatorBool(CharacterAnimatorHash.MeleeAttack);

    public void Execute()
    {
        if (!IsDriven || Owner.Live() is not { } owner) return;
        Battle!.BreakOff();
        // A second taunt during the first keeps the target saved then, since the current one has
        // been cleared meanwhile.
        if (!IsOnState()) _prevTarget = owner.targetCharacter;
        owner.TargetCharacter = null;
        owner.AggroTarget = _caster;
        if (Battle.FindAttack(Stroke)?.Info._tblAttack is { } stroke) keepDistance = stroke.validMinDistance;
        Process();
    }

    public override void Update(float deltaTime)
    {
        if (!MayDrive || Owner!.AggroTarget is not { Battle.IsDeathState: false } target) return;
        // With a distance of 5 it walks at 6 and strikes at exactly 5; a target that cannot be
        // aimed at is only followed.
        if (target.Battle.IsTargetDisableState || Owner.GetDistanceCommander(target) > keepDistance) Approach(Owner, target);
        else
        {
            Global.AutoMoveManager.StopAutoMove();
            Movement!.StopMoving();
            // Waits for the running stroke to end before it starts another.
            if (!IsAttacking()) Battle!.PlayAttack();
        }
    }

    public override void OnExitProcess()
    {
        // Cleared even without authority, so the next Execute needs a new SetCaster.
        _caster = null;
        if (!IsDriven || Owner.Live() is not { } owner) return;
        Global.AutoMoveManager.StopAutoMove();
        owner.AggroTarget = null;
        owner.SetTargetCharacter(_prevTarget.Live(), lookAt: false, attachedFx: true);
        _prevTarget = null;
        Movement!.StopMoving();
        Battle!.StopAttack(forceExit: false);
    }

    private void Approach(Commander owner, Commander target)
    {
        if (IsAttacking()) Battle!.StopAttack(forceExit: false);
        var destination = target.TF.Position;
        // Takes only the next step of the path; without a mind or a path it heads straight for the
        // target.
        if (owner.AiController.Live() is { } mind && mind.CalculateNavMeshPath(destination) && mind.NaviPath.TryDequeue(out var step)) destination = step;
        Movement!.Move(destination - owner.TF.Position);
    }
}
