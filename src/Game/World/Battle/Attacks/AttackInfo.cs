using CharacterSystem;
using TBL.Skill;

namespace Game;

/// <summary>What the tables say of an attack.</summary>
public partial class AttackInfo : Info
{
    /// <summary>Of the trigger's name without its digits.</summary>
    public int TriggerNameHash;
    public int TriggerIndex;
    public float attackPowerRatio = 1;
    public bool IsExplosionAttack;

    /// <summary>The attack throws something.</summary>
    public bool IsRangeAttack;
    public RangeAttackInfo? rangeAttackInfo;

    public TBL.Skill.Attack? _tblAttack;

    /// <summary>Where the attack hits at once.</summary>
    public SimpleHit? _tblSimpleHitCheck;
    public HitSFX? _tableHitSFX;

    /// <summary>How it throws its victims.</summary>
    public Reaction? _tblReaction;
    public CycleHit? _tblCycleHit;
}
