namespace TBL.Skill;

/// <summary>An attack: its reach, its hits and what they do.</summary>
[Sheet]
public sealed partial class Attack
{
    [Key] public readonly int Attack_ID;
    public readonly int Attack_GroupID;
    /// <summary>Name by which skills and animation events find the attack.</summary>
    public readonly string triggerName;
    /// <summary>The attack belongs to the transformed state.</summary>
    public readonly bool isTransformAttack;
    public readonly eCharacterClassType ClassType;
    public readonly bool isAttackTrigger;
    public readonly bool IsCombo;
    public readonly eAttackType AttackType;
    public readonly int AttackApplyID;
    /// <summary>Which hit-shape sheet hitTypeID keys.</summary>
    public readonly eHitType hitType;
    /// <summary>Key of the hit-shape row.</summary>
    public readonly int hitTypeID;
    /// <summary>Melee or ranged.</summary>
    public readonly eRangeType RangeType;
    /// <summary>Name of the character's bare-hand attack collider that this attack uses.</summary>
    public readonly string ColliderName;
    /// <summary>How long that collider stays active after the attack activates.</summary>
    public readonly float colliderActiveTime;
    public readonly eActionAttrType actionAttrType;
    public readonly float attackPowerRatio;
    /// <summary>Most targets one hit check or explosion damages.</summary>
    public readonly byte MaxHitTargetCount;
    public readonly float RPRegenRatePerHit;
    public readonly float baseAggro;
    public readonly float damageAggroRatio;
    /// <summary>From so far away, in metres between two bodies, a player's blow comes to its target before it falls.</summary>
    public readonly float DashRange;
    /// <summary>Dash speed per second, never overshooting validMaxDistance.</summary>
    public readonly float DashSpeed;
    /// <summary>Distance the automatic battle keeps for this attack (2 when there is no attack).</summary>
    public readonly float validMinDistance;
    /// <summary>Reach of the attack: where the dash stops, how far a projectile flies.</summary>
    public readonly float validMaxDistance;
    /// <summary>Buff group of the debuffs that the attack's hits apply.</summary>
    public readonly int hitDebuffGroupID;
    /// <summary>Material of the attack.</summary>
    public readonly eHitMaterial AttackMaterial;
    /// <summary>Hit effect asset spawned from the pool at the hit point.</summary>
    public readonly string HitFXResourceName;
    /// <summary>Sound played at the hit point by the attack collider.</summary>
    public readonly string HitSFXResourceName;
    public readonly bool IsIgnoreTargetDefense;
    /// <summary>The collider explodes as soon as it activates.</summary>
    public readonly bool explosionOnActivate;
    /// <summary>Above 0 makes the attack an explosion: radius, times the attacker's scale factor.</summary>
    public readonly float explosionRadius;
    public readonly float explosionDamageRatio;
    public readonly bool explosionDamageAttenuation;
    /// <summary>Above 0: key of the HitSFX row.</summary>
    public readonly int HitSFX_ID;
    public readonly int Reaction_ID;
}
