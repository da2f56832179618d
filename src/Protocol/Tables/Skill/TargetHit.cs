namespace TBL.Skill;

/// <summary>Hits that land on or follow chosen characters.</summary>
[Sheet]
public sealed partial class TargetHit
{
    [Key] public readonly int Skill_ID;
    /// <summary>Key of the TargetApplyInfo row that chooses the targets.</summary>
    public readonly int TargetApplyID;
    /// <summary>Key of the EffectInfo row whose effect asset is preloaded as the start effect.</summary>
    public readonly int ApplyStartEffect;
    public readonly eTargetHitType TargetHitType;
    public readonly eDamageCountType DamageType;
    public readonly float DamageTypeValue;
    public readonly short DamageTypeMaxCount;
    public readonly string ApplyCollider;
    public readonly float ApplyAttackDelayTime;
}
