/*
 * Translates the animation events of one figure into effects and callbacks on the bodies in
 * Targets. The owner fills Targets, calls Begin to hook the figure's events, and sets Cast before
 * a skill's movement starts. An event goes through OnAnimationEvent1String to Hit, which strikes
 * at once or starts Shoot, Fall or Summon. These record what they bring on stage in _shots and
 * _summoned, which End empties; End also unhooks the figure but leaves Targets and Cast as they
 * are.
 */
using System.Collections;
using System.Numerics;
using TBL.Skill;
using AttackRow = TBL.Skill.Attack;
using SkillInfoRow = TBL.Skill.SkillInfo;

namespace Game;

/// <summary>Lets the movements of a figure on a stage reach those who stand before it: blows, missiles, what comes down on them, and who is called.</summary>
public sealed partial class StagedBlows : Component
{
    /// <summary>
    /// Speed and flight time are both capped, so a missile covers about 30 units at most before it
    /// is ended.
    /// </summary>
    private const float Fastest = 30, LongestFlight = 1, SummonDistance = 2, SummonSeconds = 0.5f, BurstSeconds = 1;

    /// <summary>What flies, lies or walks about now.</summary>
    private readonly List<RecycleObject> _shots = [];
    private readonly List<ActorObject> _summoned = [];

    /// <summary>Where the figure's missiles come from: a character in the world has the same.</summary>
    [Authored] private Launcher _launcher = null!;

    /// <summary>How far a blow of the figure's own hands reaches; 0 for everybody on the stage.</summary>
    [Authored] private float _reach;

    /// <summary>
    /// Set from Begin to End; the routines start from its position, and without it there is no
    /// nearest target and no summoning.
    /// </summary>
    private ActorObject? _caster;
    private eCharacterClassType _class;

    /// <summary>Who can be hit, and what happens to him then.</summary>
    public Dictionary<ActorObject, Action> Targets { get; } = [];

    /// <summary>The skill that is being cast; none while movements are simply played.</summary>
    public SkillInfoRow? Cast { get; set; }

    /// <summary>
    /// Takes over the figure's event filter and string event handler, so it should be paired with
    /// End, which releases both.
    /// </summary>
    public void Begin(ActorObject caster, eCharacterClassType classType)
    {
        (_caster, _class) = (caster, classType);
        caster._animationModule.checkAniEvent = BelongsToCast;
        if (caster.GetAnimEvent() is { } events) events.AniEvent1String = OnAnimationEvent1String;
    }

    /// <summary>Clears the stage; the figure stays.</summary>
    public void End()
    {
        // Stops Shoot, Fall and Summon first; otherwise they could go on with shots and bodies
        // that are destroyed below.
        StopAllRoutines();
        while (_shots is [.., var last]) End(last);
        foreach (var summoned in _summoned) Global.ObjectManager.Destroy(summoned, true);
        _summoned.Clear();
        if (_caster)
        {
            _caster._animationModule.checkAniEvent = null;
            _caster.GetAnimEvent()?.ClearEvent();
        }
        _caster = null;
    }

    /// <summary>
    /// While Cast is none, only events without a skill id pass, since an id above 0 has nothing to
    /// match.
    /// </summary>
    private bool BelongsToCast(AniEvent aniEvent) =>
        (aniEvent.skillID < 1 || aniEvent.skillID == Cast?.Skill_ID) && aniEvent.condition != AniEvent.EventCondition.GuardianEnchantMax;

    /// <summary>A movement has come to its blow: "ActivateSkill,Skill01".</summary>
    private void OnAnimationEvent1String(AniEvent aniEvent)
    {
        if (aniEvent.skillID > 0 && aniEvent.skillID != Cast?.Skill_ID) return;
        // "ActivateSkill,Skill01" gives the kind and the name; a parameter without a comma is
        // ignored.
        if (aniEvent.eventFuctionParameter.Split(',', 2) is not [var what, var name]) return;
        var attack = what switch
        {
            "ActivateSkill" => FindSkill(name) is { } skill ? AttackRow.Map_.GetValueOrDefault(skill.Skill_ID) : null,
            "ActivateAttack" => Array.Find(AttackRow.Array_, row => row.ClassType == _class && row.triggerName == name),
            _ => null,
        };
        // When movements are simply played there is no Cast, so the skill is looked up by the
        // event's name. Only Summon uses it, to learn who is called.
        if (attack is not null) Hit(attack, Cast ?? FindSkill(name));
    }

    private SkillInfoRow? FindSkill(string name) => Array.Find(SkillInfoRow.Array_, row => row.ClassType == _class && row.triggerName == name);

    /// <summary>
    /// Mine is tested first and wins over the hit type. A ranged or ground attack without a row for
    /// its hitTypeID ends as a direct blow around the figure, and one without power does nothing.
    /// </summary>
    private void Hit(AttackRow attack, SkillInfoRow? skill)
    {
        if (attack.AttackType == eAttackType.Mine) StartRoutine(Summon(attack, skill));
        else if (attack.hitType == eHitType.RangeHit && RangeHit.Map_.TryGetValue(attack.hitTypeID, out var range)) StartRoutine(Shoot(attack, range));
        else if (attack.hitType == eHitType.TargetGroundHit && TargetHit.Map_.TryGetValue(attack.hitTypeID, out var area)) StartRoutine(Fall(attack, area));
        else if (attack.attackPowerRatio > 0) HitAround(attack, _caster!.Transform.Position, _reach);
    }

    /// <summary>
    /// Walks a copy of the keys, so a callback may add or remove targets meanwhile. With a reach of
    /// 3 a target 4 away is spared; with 0 distance does not count.
    /// </summary>
    private void HitAround(AttackRow attack, Vector3 middle, float reach)
    {
        foreach (var target in Targets.Keys.ToArray())
            if (reach <= 0 || Vector3.Distance(target.Transform.Position, middle) <= reach) Hit(attack, target);
    }

    /// <summary>
    /// Looks the target up again, because it may have left Targets during a flight or through
    /// another's callback; then neither effect nor callback follows.
    /// </summary>
    private void Hit(AttackRow attack, ActorObject? target)
    {
        if (target == null || !Targets.TryGetValue(target, out var suffer)) return;
        Show(attack.HitFXResourceName, target.FindTransformAnchor(eTransformAnchorType.Aim).Position);
        suffer();
    }

    /// <summary>
    /// Gives null without a figure or with no targets, and the routines that ask then end without a
    /// blow.
    /// </summary>
    private ActorObject? FindNearest() => _caster ? Targets.Keys.MinBy(target => Vector3.Distance(target.Transform.Position, _caster.Transform.Position)) : null;

    /// <summary>Comes down where the nearest one stands.</summary>
    private IEnumerator Fall(AttackRow attack, TargetHit area)
    {
        if (FindNearest() is not { } target) yield break;
        // The place is kept from before the delay. With a reach set, a target that walks out of it
        // in the meantime is missed, and another that walks in is hit.
        var place = target.Transform.Position;
        Show(TBL.EffectInfoTable.EffectInfo.Map_.GetValueOrDefault(area.ApplyStartEffect)?.effectResourcePath ?? "", place);
        yield return Wait.Seconds(area.ApplyAttackDelayTime);
        Show(area.ApplyCollider, place);
        HitAround(attack, place, _reach);
    }

    private IEnumerator Shoot(AttackRow attack, RangeHit range)
    {
        // One index picks both the fire point and the missile's path; if either is missing, no
        // shot flies and no blow lands.
        if (FindNearest() is not { } target || _launcher.rangeAttackMainFirePoints.ElementAtOrDefault(range.mainFirePointIndex) is not { } point) yield break;
        if (Show(_launcher.ProjectilePrefabPath.ElementAtOrDefault(range.mainFirePointIndex) ?? "", _caster!.Transform.ToWorld(point.Transform.LocalPosition)) is not { } shot) yield break;
        if (shot.GetComponent<Projectile>() is { } own) own.Enabled = false;
        var goal = target.FindTransformAnchor(eTransformAnchorType.Aim).Position;
        var way = goal - shot.TF.Position;
        shot.TF.WorldRotation = Rotation.Look(way.Unit());
        var speed = MathF.Min(Fastest, range.projectileSpeed);
        // Ends on arrival within the collider's radius, after 1 s, or when the shot is gone. The
        // direction is not corrected on the way, so a moving target is not followed.
        for (var time = 0f; speed > 0 && time < LongestFlight && shot && Vector3.Distance(shot.TF.Position, goal) > range.SphereColliderRadius; time += Clock.Delta)
        {
            shot.TF.Position += way.Unit() * speed * Clock.Delta;
            yield return null;
        }
        End(shot);
        // Strikes the chosen target alone, without regard to _reach, even if the time ran out
        // before the shot arrived.
        Hit(attack, target);
    }

    /// <summary>Somebody comes, and bursts.</summary>
    private IEnumerator Summon(AttackRow attack, SkillInfoRow? skill)
    {
        if (_caster == null || skill is null || !TBL.Skill.Summon.Map_.TryGetValue(skill.Summon_ID, out var row)) yield break;
        if (Utility.GetCommanderPath(MultiGame.eObjectType.MONSTER, row.SummonID) is not { } path) yield break;
        if (StageActor.Enter(path.Path_ID, MultiGame.eObjectType.SUMMON, null, Transform) is not { } summoned) yield break;
        _summoned.Add(summoned);
        // Entering puts the body at this component's own place, so it is then moved 2 units in
        // front of the figure.
        summoned.Transform.Position = _caster.Transform.Position + _caster.Transform.Forward * SummonDistance;
        yield return Wait.Seconds(SummonSeconds);
        summoned._animationModule.SetAnimatorTrigger(CharacterAnimatorHash.Die);
        yield return Wait.Seconds(BurstSeconds);
        // The blow is measured from the summoned body, not from the figure, so it must come before
        // the body is destroyed.
        HitAround(attack, summoned.Transform.Position, _reach);
        _summoned.Remove(summoned);
        Global.ObjectManager.Destroy(summoned, true);
    }

    private RecycleObject? Show(string effect, Vector3 place)
    {
        if (effect.Length == 0 || Global.RecycleManager.GetInstance(effect, place, Quaternion.Identity, null, activate: true) is not { } shown) return null;
        // Forgets shots that are no longer in use, so that End does not destroy them again.
        _shots.RemoveAll(static shot => shot == null || !shot.IsUsing);
        _shots.Add(shown);
        return shown;
    }

    private void End(RecycleObject shot)
    {
        _shots.Remove(shot);
        // Undoes the switching off in Shoot, so that the recycled missile works normally for its
        // next user.
        if (shot.GetComponent<Projectile>() is { } own) own.Enabled = true;
        shot.Destroy(true);
    }
}
