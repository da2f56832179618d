/*
 * Turns the animation events of the preview figure into visible blows on the dummy.
 * OnAnimationEvent1String finds the attack that an event names, and Hit picks how it lands: at
 * once, by missile, from above or through a summoned body. The last three run as routines and,
 * unless they break off early, reach HitTarget too. Effects and missiles are kept in _shots and
 * bodies in _summoned, so that EndShots can take down what a stopped routine left behind.
 */
using System.Collections;
using System.Numerics;
using TBL.Skill;
using AttackRow = TBL.Skill.Attack;
using SkillInfoRow = TBL.Skill.SkillInfo;

namespace Game;

// What the figure's movements do to the dummy.
public sealed partial class SkillPreviewScene
{
    private const float Fastest = 30, LongestFlight = 1, SummonDistance = 2, SummonSeconds = 0.5f, BurstSeconds = 1;

    /// <summary>What flies, lies or walks about now.</summary>
    private readonly List<RecycleObject> _shots = [];
    private readonly List<ActorObject> _summoned = [];

    /// <summary>Where the figure's missiles come from: a character in the world has the same.</summary>
    [Authored] private Launcher _launcher = null!;

    /// <summary>
    /// An event without a skill id (below 1) passes for any cast; one with an id must match the
    /// current cast, so with no cast it is refused.
    /// </summary>
    private bool BelongsToCast(AniEvent aniEvent) =>
        (aniEvent.skillID < 1 || aniEvent.skillID == _cast?.Skill_ID) && aniEvent.condition != AniEvent.EventCondition.GuardianEnchantMax;

    /// <summary>A movement has come to its blow: "ActivateSkill,Skill01".</summary>
    private void OnAnimationEvent1String(AniEvent aniEvent)
    {
        if (aniEvent.skillID > 0 && aniEvent.skillID != _cast?.Skill_ID) return;
        // Splits at the first comma only; a parameter without a comma gives one part and is
        // ignored.
        if (aniEvent.eventFuctionParameter.Split(',', 2) is not [var what, var name]) return;
        // ActivateSkill goes from the trigger name to a skill and then to the attack with the same
        // id, while ActivateAttack searches the attacks directly. Both must match the player's
        // class as well as the name.
        var attack = what switch
        {
            "ActivateSkill" => Array.Find(SkillInfoRow.Array_, row => row.ClassType == Class && row.triggerName == name) is { } skill ? AttackRow.Map_.GetValueOrDefault(skill.Skill_ID) : null,
            "ActivateAttack" => Array.Find(AttackRow.Array_, row => row.ClassType == Class && row.triggerName == name),
            _ => null,
        };
        if (attack is not null) Hit(attack);
    }

    /// <summary>
    /// The order matters: a Mine attack summons whatever its hit type. A ranged or ground attack
    /// whose hitTypeID has no row falls through to the direct blow, which needs a power ratio above
    /// 0.
    /// </summary>
    private void Hit(AttackRow attack)
    {
        if (attack.AttackType == eAttackType.Mine) StartRoutine(Summon(attack));
        else if (attack.hitType == eHitType.RangeHit && RangeHit.Map_.TryGetValue(attack.hitTypeID, out var range)) StartRoutine(Shoot(attack, range));
        else if (attack.hitType == eHitType.TargetGroundHit && TargetHit.Map_.TryGetValue(attack.hitTypeID, out var area)) StartRoutine(Fall(attack, area));
        else if (attack.attackPowerRatio > 0) HitTarget(attack);
    }

    private void HitTarget(AttackRow attack)
    {
        if (_target == null) return;
        Show(attack.HitFXResourceName, _target.FindTransformAnchor(eTransformAnchorType.Aim).Position);
        _target._animationModule.SetAnimatorTrigger(CharacterAnimatorHash.Trigger_Damage);
    }

    /// <summary>Comes down where the dummy stands.</summary>
    private IEnumerator Fall(AttackRow attack, TargetHit area)
    {
        if (_target == null) yield break;
        var place = _target.Transform.Position;
        Show(TBL.EffectInfoTable.EffectInfo.Map_.GetValueOrDefault(area.ApplyStartEffect)?.effectResourcePath ?? "", place);
        yield return Wait.Seconds(area.ApplyAttackDelayTime);
        Show(area.ApplyCollider, place);
        HitTarget(attack);
    }

    private IEnumerator Shoot(AttackRow attack, RangeHit range)
    {
        if (_target == null || _launcher.rangeAttackMainFirePoints.ElementAtOrDefault(range.mainFirePointIndex) is not { } point) yield break;
        if (Show(_launcher.ProjectilePrefabPath.ElementAtOrDefault(range.mainFirePointIndex) ?? "", _caster!.Transform.ToWorld(point.Transform.LocalPosition)) is not { } shot) yield break;
        // Switched off while this routine moves the shot; End switches it on again before giving
        // the shot back.
        if (shot.GetComponent<Projectile>() is { } own) own.Enabled = false;
        var goal = _target.FindTransformAnchor(eTransformAnchorType.Aim).Position;
        var way = goal - shot.TF.Position;
        shot.TF.WorldRotation = Rotation.Look(way.Unit());
        var speed = MathF.Min(Fastest, range.projectileSpeed);
        // Goal and direction are fixed at the start, so the shot flies straight. A projectileSpeed
        // of 45 is capped to 30, which moves it 0.6 in a frame of 0.02 s. A speed of 0 skips the
        // flight and the blow lands at once.
        for (var time = 0f; speed > 0 && time < LongestFlight && shot && Vector3.Distance(shot.TF.Position, goal) > range.SphereColliderRadius; time += Clock.Delta)
        {
            shot.TF.Position += way.Unit() * speed * Clock.Delta;
            yield return null;
        }
        End(shot);
        HitTarget(attack);
    }

    /// <summary>Somebody comes, and bursts.</summary>
    private IEnumerator Summon(AttackRow attack)
    {
        if (_caster == null || _cast is null || !TBL.Skill.Summon.Map_.TryGetValue(_cast.Summon_ID, out var row)) yield break;
        if (Utility.GetCommanderPath(MultiGame.eObjectType.MONSTER, row.SummonID) is not { } path) yield break;
        if (Spawn(path.Path_ID, MultiGame.eObjectType.SUMMON, null, Transform) is not { } summoned) yield break;
        _summoned.Add(summoned);
        summoned.Transform.Position = _caster.Transform.Position + _caster.Transform.Forward * SummonDistance;
        yield return Wait.Seconds(SummonSeconds);
        summoned._animationModule.SetAnimatorTrigger(CharacterAnimatorHash.Die);
        yield return Wait.Seconds(BurstSeconds);
        HitTarget(attack);
        // Taken off the list before it is destroyed, so EndShots cannot destroy it a second time.
        _summoned.Remove(summoned);
        Global.ObjectManager.Destroy(summoned, true);
    }

    private RecycleObject? Show(string effect, Vector3 place)
    {
        if (effect.Length == 0 || Global.RecycleManager.GetInstance(effect, place, Quaternion.Identity, null, activate: true) is not { } shown) return null;
        // Shots no longer in use are dropped here, which keeps the list from growing with each
        // cast.
        _shots.RemoveAll(static shot => shot == null || !shot.IsUsing);
        _shots.Add(shown);
        return shown;
    }

    private void End(RecycleObject shot)
    {
        _shots.Remove(shot);
        if (shot.GetComponent<Projectile>() is { } own) own.Enabled = true;
        shot.Destroy(true);
    }

    /// <summary>
    /// End removes the shot from the list, which is what brings the loop to its end.
    /// </summary>
    private void EndShots()
    {
        while (_shots is [.., var last]) End(last);
        foreach (var summoned in _summoned) Global.ObjectManager.Destroy(summoned, true);
        _summoned.Clear();
    }
}
