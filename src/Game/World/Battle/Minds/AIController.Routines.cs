/*
 * Drives a character by itself, as a chain of states that are played as coroutines.
 * AutoStateRoutine takes nextState over into currentState; Idle asks Decide what to do, and each
 * other routine leads back to Idle unless it names a successor, as State_Chase does through
 * ChooseBlow. The chase also fills curAttack and curSkill, which State_Attack and State_Skill
 * read, so it has to run before them. Walks and strokes test MayAct again in every frame, because
 * control can be lost between two of them.
 */
using System.Collections;
using System.Numerics;
using Game;

namespace AI;

// What the mind does, one state after the other. Each ends as soon as the player takes over or something stops the character.
public sealed partial class AIController
{
    private const string FirstStroke = "ACombo01";
    private const string BossDoor = "BossDoor";
    private const float AtPlace = 0.5f, NearLeader = 5;
    private const float BareReach = 2, SkillWithoutBlow = 100;
    private const float LongestRound = 5, ShortBreath = 0.5f, LongBreath = 1;
    private const float SecondsOfPoseChange = 0.3f;

    /// <summary>Whoever another client drives is led by the mind there.</summary>
    private bool MayAct => !IsPause && !IsOwnerControlAction && owner && owner.Stat.HasAuthority && owner.Battle.IsActionEnableState();

    private bool IsBusy => !MayAct || IsOwnerAttackState || IsOwnerSkillState;

    /// <summary>Players may keep the choice of skills to themselves.</summary>
    private bool MayCast => !IsLocalPlayer || Ingame.AutoBattleMode == eAutoModeType.AutoSkill;

    private bool HasTarget => owner && owner.IsValidTarget;

    /// <summary>The level has a way that leads from one group of monsters to the next. Behind the last one there is nowhere to go.</summary>
    private Vector3? WayPoint =>
        owner.Live() is QXPawn { IsPlayer: true } && Level.Instance.Live()?.GetGameMgr<BattleGameManager>() is { HasWayOn: true, WayPointPos: { } place } ? place : null;

    /// <summary>
    /// Ends for good once Enabled is false or the owner is gone; it then has to be started anew.
    /// </summary>
    private IEnumerator AutoStateRoutine()
    {
        while (Enabled && owner)
        {
            if (pauseTime > 0)
            {
                pauseTime -= Clock.Delta;
                yield return null;
            }
            yield return Wait.EndOfFrame;
            currentState = nextState;
            if (currentState == AiState.None)
            {
                yield return Wait.EndOfFrame;
                nextState = IsBusy ? AiState.None : AiState.Idle;
            }
            else if (currentState == AiState.Idle) nextState = Decide();
            else
            {
                // Set before the routine runs, so that the routine can name another successor. Set
                // afterwards, it would wipe out the blow that State_Chase has chosen.
                nextState = AiState.Idle;
                yield return RoutineOf(currentState);
            }
        }
    }

    /// <summary>
    /// None and Idle are dealt with in AutoStateRoutine. Whatever has no arm of its own ends in
    /// State_Skill, so a new state needs one.
    /// </summary>
    private IEnumerator RoutineOf(AiState state) => state switch
    {
        AiState.CC => State_CC(),
        AiState.PoseChange => State_PoseChange(),
        AiState.AutoMove => State_AutoMove(),
        AiState.MoveToLeader => State_MoveToLeader(),
        AiState.Chase => State_Chase(),
        AiState.Attack => State_Attack(),
        AiState.Work => State_Work(),
        _ => State_Skill(),
    };

    private AiState Decide()
    {
        if (IsBusy || IsLocalPlayer && Viewer is { IsMovingIcon: true }) return AiState.None;
        if (!HasTarget) FindTarget(WayPoint is null && Ingame.WorldType != eWorldType.HuntingField ? 1 : 2);
        // A skill is chosen anew in every chase. After a change of pose, too, the way to the skill
        // leads through here and State_Chase once more.
        curSkill = null;
        if (HasTarget) return AiState.Chase;
        if (NextThing is not null) return AiState.Work;
        if (Leader.Live() is { Battle.IsDeathState: false }) return AiState.MoveToLeader;
        // Within 0.5 of the way point it stays idle, and the next pass asks again.
        return WayPoint is { } place && DistanceTo(place) > AtPlace ? AiState.AutoMove : AiState.Idle;
    }

    private IEnumerator State_CC()
    {
        const int Holds = QXComponent.FreezingState | QXComponent.StunState | QXComponent.TauntState | QXComponent.ChaosState | QXComponent.SilentState;
        while (owner && owner.IsOnState(Holds)) yield return null;
    }

    /// <summary>Takes the posture of the next skill.</summary>
    private IEnumerator State_PoseChange()
    {
        var battle = owner!.Battle;
        // Without a skill, or with one that asks for no posture, there is nothing to change.
        if (battle.FindSkill(battle.GetCurrentAutoSkillID())?.Info._tblPlayerSkill is not { PostureType: not eCharacterPostureType.None and var posture }) yield break;
        if (IsLocalPlayer)
        {
            // The local player's change goes through his controller and is not asked for again
            // while one is under way; others get the posture directly.
            if (owner.PlayerController.Live() is not { IsPoseChangingSkills: false } controller) yield break;
            controller.OnClickSwitchSkillSet();
        }
        else battle.SkillsetChange(posture);
        yield return Wait.Seconds(SecondsOfPoseChange);
    }

    /// <summary>Walks on through the level, until there is somebody to fight.</summary>
    private IEnumerator State_AutoMove()
    {
        if (WayPoint is not { } place || !CalculateNavMeshPath(place)) yield break;
        var movement = owner!.Movement;
        movement.SetStartNodePos(Ingame.IngameID, place, AtPlace);
        movement.UpdateMoveLayer(false);
        // The movement walks by itself here; the loop only watches for a target, the door or the
        // loss of control.
        while (movement.isAutoMove && MayAct && !IsAtBossDoor())
        {
            if (!HasTarget) FindTarget(2);
            if (HasTarget) break;
            yield return null;
        }
        // Every way out of the loop passes here, so that the move layer switched off above is
        // switched on again.
        movement.isAutoMove = false;
        movement.UpdateMoveLayer(true);
        movement.StopMoving();
    }

    private IEnumerator State_MoveToLeader()
    {
        if (Leader.Live() is not { } leader) yield break;
        // Taken once: if the leader walks on meanwhile, this walk still ends near his old place,
        // and Decide begins the next one.
        var place = leader.TF.Position;
        while (MayAct && DistanceTo(place) > NearLeader)
        {
            StepTowards(place);
            yield return null;
        }
        if (owner) owner.Movement.StopMoving();
    }

    /// <summary>Runs up to the target, as near as the next skill or stroke needs it, and chooses between the two.</summary>
    private IEnumerator State_Chase()
    {
        var battle = owner!.Battle;
        curAttack = battle.FindAttack(FirstStroke);
        curSkill = GetNextSkill();
        // The row's validMinDistance decides how near to go: with 6 it stops at 6. Without a row a
        // stroke needs 2, and a skill may begin from 100 away.
        var reach = curSkill is null ? ReachOf(curAttack, BareReach) : ReachOf(curSkill.Attack, SkillWithoutBlow);
        owner.Movement.UpdateMoveLayer(false);
        owner.Movement.isAutoMove = false;
        // The target is read again in every frame, so a change of target is followed and a dead
        // one ends the run.
        while (MayAct && owner.TargetCharacter is { Battle.IsDeathState: false } target && owner.GetDistanceCommander(target) > reach)
        {
            StepTowards(target.TF.Position);
            yield return null;
        }
        if (owner == null) yield break;
        owner.Movement.UpdateMoveLayer(true);
        owner.Movement.StopMoving();
        // Otherwise nextState stays Idle, and Decide looks at everything afresh.
        if (!IsPause && !IsOwnerControlAction && HasTarget) nextState = ChooseBlow(battle);
    }

    private AiState ChooseBlow(CharacterBattle battle)
    {
        if (curSkill is null || !battle.IsEnableUseSkill(curSkill) || !battle.IsEnableSkill() || !MayCast) return AiState.Attack;
        // A failed skill is followed by one round of strokes. The flag is used up here, so the
        // chase after that may try a skill again.
        if (skillFailed)
        {
            skillFailed = false;
            return AiState.Attack;
        }
        return curSkill.CheckPostureType() ? AiState.Skill : AiState.PoseChange;
    }

    /// <summary>One round of strokes, and a breath after it.</summary>
    private IEnumerator State_Attack()
    {
        var battle = owner!.Battle;
        if (!MayAct || !HasTarget) yield break;
        if (battle.IsBanAttack)
        {
            // Strokes would pass the turn on.
            SetCurrentAutoSkill(false, SecondsAfterStrokes);
            yield return Wait.Seconds(ShortBreath);
            yield break;
        }
        battle.PlayAttack();
        battle.StartAttackDirecting(owner.GetAttackDirection(), 0);
        // The body has to hear of it, also when it knows a single stroke.
        yield return Wait.EndOfFrame;

        var reach = ReachOf(curAttack, BareReach);
        var strokes = 0;
        // The time limit ends a round whose combo does not move on. With a single stroke there is
        // nothing to wait for, and the loop is skipped.
        for (var elapsed = 0f; battle.MeleeAttackCount > 1 && elapsed <= LongestRound && MayStrikeOn(); elapsed += Clock.Delta)
        {
            // Range and end are judged once per stroke, when comboNum changes. With a
            // MeleeAttackCount of 3 the round goes on at 1 and ends at 2.
            if (battle.comboNum != strokes)
            {
                strokes = battle.comboNum;
                if (strokes >= battle.MeleeAttackCount - 1 || !HasTarget || owner.GetDistanceCommander(owner.TargetCharacter) > reach) break;
            }
            yield return null;
        }
        if (owner == null) yield break;
        // Whoever strikes by hand meanwhile goes on.
        if (owner.PlayerController.Live() is not { IsPressingAttackButton: true }) battle.StopAttack(false);
        battle.StopAttackDirecting();
        // A round that breaks off at its first stroke leaves strokes at 1 and gets the short
        // breath of 0.5 seconds; from 2 on it is a whole second.
        var breath = strokes > 1 ? LongBreath : ShortBreath;
        for (var elapsed = 0f; elapsed < breath && MayStrikeOn(); elapsed += Clock.Delta) yield return null;
    }

    private bool MayStrikeOn() => MayAct && !IsOwnerSkillState;

    private IEnumerator State_Skill()
    {
        var battle = owner!.Battle;
        if (curSkill is not { } skill || !battle.IsEnableUseSkill(skill) || !HasTarget) yield break;
        UsingSkill = true;
        // The coroutine cannot await the task, so it looks at it once per frame. A task that
        // fails, is cancelled or gives false goes to the branch below, which passes the turn on
        // and sets skillFailed.
        var begun = battle.BeginSkill(skill);
        while (!begun.IsCompleted) yield return null;
        if (begun is { IsCompletedSuccessfully: true, Result: true })
        {
            battle.StartAttackDirecting(owner.GetAttackDirection(), 0);
            var hold = GetSkillTime(skill);
            for (var elapsed = 0f; !IsPause && owner && battle.IsEnableSkill() && MustHold(skill, elapsed, hold); elapsed += Clock.Delta) yield return null;
            // A channel whose last charge is spent is ending by itself.
            while (battle.skillVerifying) yield return null;
            // Reached also when the loop above broke off through a pause or a lost state, so that
            // a skill once begun is ended.
            var ended = battle.EndSkill(skill, false);
            while (!ended.IsCompleted) yield return null;
            // No motion that would pass the turn on follows.
            if (!ended.IsCompletedSuccessfully || !battle.skillVerifySuccess) SetCurrentAutoSkill(false, SecondsAfterStrokes);
            while (IsOwnerSkillState && !IsPause && owner && battle.IsActionEnableState()) yield return null;
            battle.StopAttackDirecting();
        }
        else
        {
            SetCurrentAutoSkill(false, SecondsAfterStrokes);
            skillFailed = true;
        }
        curSkill = null;
        UsingSkill = false;
    }

    /// <summary>Whether the button of a skill would still be held. Long ones look for a new target when theirs is gone.</summary>
    private bool MustHold(Skill skill, float elapsed, float hold)
    {
        // With a hold of 2 seconds every skill is held that long. After it a charging one is let
        // go at once, a channel lasts up to 6 seconds while it has charges and a target, and
        // others go on until the skill state is over.
        if (elapsed <= hold) return true;
        if (!IsOwnerSkillState || skill.Info._tblPlayerSkill is not { } row) return false;
        switch (row.SkillUseType)
        {
            case eSkillUseType.Charging or eSkillUseType.ChargingStack:
                return false;
            case eSkillUseType.Channeling:
                LookFurther(skill);
                return HasTarget && skill.RemainChannelingCount > 0 && elapsed <= 3 * hold;
            // This kind is steered as well, as long as it moves the character; standing still or
            // elsewhere, it falls to the default and is merely held.
            case eSkillUseType.Develop when owner!.Movement.ActionMoveSpeed > 0.01f && Ingame.WorldType == eWorldType.HuntingField:
                LookFurther(skill);
                owner.Movement.Move(owner.GetAttackDirection());
                return true;
            default:
                return true;
        }
    }

    private void LookFurther(Skill skill)
    {
        // A target that is still valid is kept; a new one is sought only as far as the attack's
        // validMaxDistance.
        if (!HasTarget && skill.Attack?.Info._tblAttack is { } attack) owner!.Battle.SwitchTarget(attack.validMaxDistance, useLineCast: true, orderByPlayer: false);
    }

    /// <summary>One frame's walk, around whatever stands in the way.</summary>
    private void StepTowards(Vector3 place)
    {
        // The path is calculated again in every frame, so only its first corner is needed. Without
        // a path the step goes straight towards the place.
        if (CalculateNavMeshPath(place) && NaviPath.TryDequeue(out var corner)) place = corner;
        owner!.Movement.Move(place - owner.TF.Position);
    }

    /// <summary>
    /// Gives 0 when the character is gone, which ends the loops that walk until they are near.
    /// </summary>
    private float DistanceTo(Vector3 place) => owner ? Vector3.Distance(owner.TF.Position, place) : 0;

    private static float ReachOf(Attack? attack, float otherwise) => attack?.Info._tblAttack?.validMinDistance ?? otherwise;

    /// <summary>A boss is waited for until everybody is there.</summary>
    private bool IsAtBossDoor() =>
        Ingame.WorldType is eWorldType.Dungeon or eWorldType.Raid && owner.Live() is { Collider: { } body } character
        && Physics.SphereCast(character.TF.Position, body.Radius, character.TF.Forward, 1, 1 << (int)eObjectLayer.Prop, out var hit)
        && hit.Collider.Owner.Tag == BossDoor;
}
