namespace TBL.Skill;

/// <summary>An attack: its reach, its hits and what they do.</summary>
[Sheet]
public sealed partial class Attack
{
    [Key] public readonly int Attack_ID;
    public readonly int Attack_GroupID;
    public readonly string triggerName; // name by which skills and animation events find the attack
    public readonly bool isTransformAttack; // the attack belongs to the transformed state
    public readonly eCharacterClassType ClassType;
    public readonly bool isAttackTrigger;
    public readonly bool IsCombo;
    public readonly eAttackType AttackType;
    public readonly int AttackApplyID;
    public readonly eHitType hitType; // which hit-shape sheet hitTypeID keys
    public readonly int hitTypeID; // key of the hit-shape row
    public readonly eRangeType RangeType; // melee or ranged
    public readonly string ColliderName; // name of the character's bare-hand attack collider that this attack uses
    public readonly float colliderActiveTime; // how long that collider stays active after the attack activates
    public readonly eActionAttrType actionAttrType;
    public readonly float attackPowerRatio;
    public readonly byte MaxHitTargetCount; // most targets one hit check or explosion damages
    public readonly float RPRegenRatePerHit;
    public readonly float baseAggro;
    public readonly float damageAggroRatio;
    public readonly float DashRange;
    public readonly float DashSpeed; // dash speed per second, never overshooting validMaxDistance
    public readonly float validMinDistance; // distance the automatic battle keeps for this attack (2 when there is no attack)
    public readonly float validMaxDistance; // reach of the attack: where the dash stops, how far a projectile flies
    public readonly int hitDebuffGroupID; // buff group of the debuffs that the attack's hits apply
    public readonly eHitMaterial AttackMaterial; // material of the attack
    public readonly string HitFXResourceName; // hit effect asset spawned from the pool at the hit point
    public readonly string HitSFXResourceName; // sound played at the hit point by the attack collider
    public readonly bool IsIgnoreTargetDefense;
    public readonly bool explosionOnActivate; // the collider explodes as soon as it activates
    public readonly float explosionRadius; // above 0 makes the attack an explosion: radius, times the attacker's scale factor
    public readonly float explosionDamageRatio;
    public readonly bool explosionDamageAttenuation;
    public readonly int HitSFX_ID; // above 0: key of the HitSFX row
    public readonly int Reaction_ID;
}
