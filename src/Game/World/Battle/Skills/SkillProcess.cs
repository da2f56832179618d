/*
 * Carries a skill from the request to the end of its motion. UseSkill checks it, settles targets
 * and stack points, starts the motion and enters the process; Update watches the motion and leaves
 * when it is gone; StopSkill leaves early. OnExitProcess clears what the skill set in Battle and
 * the animator. The skill is held both here and in Battle, and both are cleared on exit.
 */
namespace Game;

/// <summary>The character uses a skill: from the moment in which it may until its motion is over.</summary>
public sealed partial class SkillProcess : QXComponent
{
    private AwaitedMotion _motion;

    public Skill? currentSkill { get; private set; }

    /// <summary>The motion has come to the skill's first blow.</summary>
    public bool HasStruck { get; set; }

    /// <summary>The first motion has begun. A channel plays a second one.</summary>
    public bool HasMoved { get; set; }

    public override int StateID => SkillState;

    public override int PriorityID => 6;

    /// <summary>Carries out a skill of a character that this client drives.</summary>
    public void UseSkill(Skill? skill)
    {
        if (skill is null || Owner == null) return;
        if (!Stat!.HasAuthority)
        {
            Log.Error($"{name} is driven elsewhere and cannot use {skill.Info.skillName} from here.");
            return;
        }
        // What ended an earlier skill would end this one, too.
        ResetAnimatorTrigger(CharacterAnimatorHash.SkillEnd);
        if (!Battle!.IsEnableUseSkill(skill))
        {
            Battle.ShowSkillNoticeMessageText(skill);
            return;
        }
        currentSkill = skill;
        ChooseTargets(skill);
        // Gathering comes before spending. A skill that needs 3 points and names itself as keeper
        // would gather 3 and then drop to 0; the other way round it would keep 3 and be ready
        // again at once.
        AddSkillStackPoint(skill);
        UseSkillStackPoint(skill);
        skill.Attack?.FindAttackTargets();
        Battle.HasAttackHitSucceeded = false;
        Battle.IsUsingKnockBackImmuneSkill = skill.Info._tblSkill!.isKnockBackImmune;
        // StartChanneling has already begun a channel's motion, so it must not be triggered twice.
        if (!skill.IsChanneling) BeginMotion(skill);
        Battle.SetCurrentSkill(skill);
        Battle.AddCurrentUsingSkill(skill);
        Battle.attackCoolTime = Battle.attackInterval;
        if (Owner.AiController) Owner.AiController.PhaseSkillCount++;
        // While this clock runs, Skill.Update leaves the cool-down standing.
        skill.RemainCastingTime = skill.Info._tblSkill.castingTime;
        // Comes last, since OnEnterProcess aims and shows its message by Battle.currentSkill,
        // which must be set by then.
        Process();
    }

    /// <summary>Breaks a skill off.</summary>
    public void StopSkill(Skill? skill)
    {
        // Cleared first, so that OnExitProcess has no skill to end; a running channel is ended
        // through the argument instead.
        currentSkill = null;
        if (skill is null) return;
        if (skill.IsChanneling) StopChanneling(skill);
        SetAnimatorTrigger(CharacterAnimatorHash.SkillEnd, isPassAuth: false);
        skill.DeactivateSkill();
        ExitProcess();
    }

    public override void OnEnterProcess()
    {
        _motion.Begin();
        HasStruck = HasMoved = false;
        Movement!.LockMovement = true;
        if (Stat!.HasAuthority && !IsOnState(DodgeState)) Battle!.AimIfNear(Battle.currentSkill?.Attack);
        Battle!.ShowSkillStateMessageText(Battle.currentSkill);
    }

    public override void OnExitProcess()
    {
        // Must precede the clearing of currentSkill, or a channel cut short by leaving the process
        // would keep its flag and never start to regain charges.
        EndChannel(currentSkill);
        currentSkill = null;
        Battle!.ResetHasFindAttackTargets();
        Battle.StopAttackDirecting();
        Battle.ClearCurrentUsingSkills();
        Battle.SetCurrentSkill(null);
        ResetAnimatorTrigger(CharacterAnimatorHash.ChargingNext);
        ResetAnimatorTrigger(CharacterAnimatorHash.Skill);
        SetAnimatorInteger(CharacterAnimatorHash.SkillTriggerIndex, -1, sendToNetworkImmediately: false, isPassAuth: false);
        Battle.RefreshMovementLock();
    }

    public override void Update(float deltaTime)
    {
        // For a character driven elsewhere, neither the channel nor the end of the motion is
        // handled here.
        if (Owner == null || !Stat!.HasAuthority) return;
        if (Battle!.currentSkill is { IsChanneling: true } channel) UpdateChannel(channel);
        if (_motion.IsMissing(Stat.stateRefCount.IsState(CMState.Skill), deltaTime)) ExitProcess();
    }

    private void BeginMotion(Skill skill)
    {
        SetAnimatorTrigger(CharacterAnimatorHash.Skill, isPassAuth: false);
        SetAnimatorInteger(CharacterAnimatorHash.SkillTriggerIndex, skill.Info.triggerIndex, sendToNetworkImmediately: false, isPassAuth: false);
    }

    /// <summary>
    /// StackPoint has two meanings: in the gathering skill's row it is the gain per use, in the
    /// keeper's row the cap and the price. With a gain of 1 and a keeper's 3, three uses make the
    /// keeper ready.
    /// </summary>
    private void AddSkillStackPoint(Skill skill)
    {
        if (skill.Info._tblPlayerSkill is not { StackPoint: > 0, StackID: > 0 } row) return;
        foreach (var keeper in Battle!.skills)
            if (keeper.Info._tblPlayerSkill?.PlayerSkillID == row.StackID) keeper.AddStackPoint(row.StackPoint);
    }

    /// <summary>
    /// Matches by player skill id, not by instance, so all entries of the list that share the id
    /// lose their points together.
    /// </summary>
    private void UseSkillStackPoint(Skill skill)
    {
        if (!skill.IsUsingStackPoint()) return;
        foreach (var keeper in Battle!.skills)
            if (keeper.Info._tblPlayerSkill?.PlayerSkillID == skill.Info._tblPlayerSkill!.PlayerSkillID) keeper.UseStackPoint();
    }
}
