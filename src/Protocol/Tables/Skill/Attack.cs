namespace TBL.Skill;

/// <summary>An attack: its reach, its hits and what they do.</summary>
[Sheet]
public sealed partial class Attack
{
    [Key] public readonly int Attack_ID;
    public readonly int Attack_GroupID;
    public readonly string triggerName;
    public readonly bool isTransformAttack;
    public readonly eCharacterClassType ClassType;
    public readonly bool isAttackTrigger;
    public readonly bool IsCombo;
    public readonly eAttackType AttackType;
    public readonly int AttackApplyID;
    public readonly eHitType hitType;
    public readonly int hitTypeID;
    public readonly eRangeType RangeType;
    public readonly string ColliderName;
    public readonly float colliderActiveTime;
    public readonly eActionAttrType actionAttrType;
    public readonly float attackPowerRatio;
    public readonly byte MaxHitTargetCount;
    public readonly float RPRegenRatePerHit;
    public readonly float baseAggro;
    public readonly float damageAggroRatio;
    public readonly float DashRange;
    public readonly float DashSpeed;
    public readonly float validMinDistance;
    public readonly float validMaxDistance;
    public readonly int hitDebuffGroupID;
    public readonly eHitMaterial AttackMaterial;
    public readonly string HitFXResourceName;
    public readonly string HitSFXResourceName;
    public readonly bool IsIgnoreTargetDefense;
    public readonly bool explosionOnActivate;
    public readonly float explosionRadius;
    public readonly float explosionDamageRatio;
    public readonly bool explosionDamageAttenuation;
    public readonly int HitSFX_ID;
    public readonly int Reaction_ID;
}
