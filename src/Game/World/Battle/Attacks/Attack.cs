using System.Numerics;
using CharacterSystem;

namespace Game;

/// <summary>An attack of a character. It is fired by the name of its trigger when its motion has come to the blow.</summary>
public partial class Attack : ActionTask<AttackInfo>
{
    /// <summary>What hits, throws or spawns for it, below the character; none for attacks of other kinds.</summary>
    public AttackCollider? BareHandAttackCollider { get; private set; }

    /// <summary>Whom the skill that uses this attack aimed at when it began.</summary>
    public ActionTarget AttackTarget { get; } = new();

    public bool HasFindAttackTargets { get; set; }

    /// <summary>Metres from the attacker's body within which it touches somebody ahead.</summary>
    public float Reach
    {
        get
        {
            if (Owner == null || Info._tblAttack is not { } row) return 0;
            var volume = Info switch
            {
                { _tblSimpleHitCheck: { ColliderType: eSimpleColliderType.Box } box } => box.OffsetDepthRatio + box.DepthRatio / 2,
                { _tblSimpleHitCheck: { } round } => round.OffsetDepthRatio + round.WidthRatio,
                { _tblCycleHit: { } around } => around.WidthRatio,
                _ => 0,
            };
            return volume > 0 ? volume * Owner.Battle.AttackScale - Owner.Radius * Owner.ScaleFactor : row.validMaxDistance;
        }
    }

    public AttackCollider? GetAttackCollider() => BareHandAttackCollider.Live();

    public override void ApplyActionTask(Commander owner)
    {
        base.ApplyActionTask(owner);
        Reset();
    }

    public override void ApplyActionTask(Commander owner, AttackInfo info)
    {
        base.ApplyActionTask(owner, info);
        Reset();
    }

    public override void Init() => Reset();

    /// <summary>Takes the collider that its row names.</summary>
    public override void Reset()
    {
        if (Owner == null) return;
        if (Info._tblAttack is { ColliderName.Length: > 0 } row)
            BareHandAttackCollider = Owner.Battle.FindBareHandAttackCollider(row.ColliderName) ?? BareHandAttackCollider;
        if (BareHandAttackCollider == null) return;
        BareHandAttackCollider.OwnerCharacter = Owner;
        BareHandAttackCollider.Initialize();
    }

    public override void Destroy() => Info = new AttackInfo();

    /// <summary>The blow itself, one instant: hits, fires or spawns, and is over.</summary>
    public void ActivateAttack()
    {
        if (Info._tblAttack?.AttackType == eAttackType.Mine) return;
        if (BareHandAttackCollider)
        {
            BareHandAttackCollider.CurrentAttack = this;
            BareHandAttackCollider.Activate();
        }
        DeactivateAttack();
    }

    public void DeactivateAttack()
    {
        if (BareHandAttackCollider) BareHandAttackCollider.Deactivate();
    }

    /// <summary>Keeps whom the character aims at now, and from where, for a blow that comes later.</summary>
    public void FindAttackTargets()
    {
        if (!Global.IsInGame || Owner == null) return;
        var target = Owner.TargetCharacter;
        AttackTarget.Target = !Info.IsRangeAttack || target is not null && IsWithinReach(target) ? target : null;
        if (BareHandAttackCollider.Live() is SimpleCheckCollider collider) collider.SetStartTransform(Owner.TF.Position, Owner.TF.WorldRotation);
        if (AttackTarget.Target.Live() is { } found) AttackTarget.TargetPosition = (found.Battle.AimTransform ?? found.TF).Position;
        HasFindAttackTargets = true;
    }

    private bool IsWithinReach(Commander target)
    {
        if (target.Battle.IsDeathState || Owner!.GetDistanceCommander(target) >= Info._tblAttack!.validMaxDistance * Owner.ScaleFactor) return false;
        var way = ((target.TF.Position - Owner.TF.Position) with { Y = 0 }).Unit();
        return Vector3.Dot(Owner.TF.Forward, way) >= 0;
    }
}
