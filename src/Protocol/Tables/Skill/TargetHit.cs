namespace TBL.Skill;

/// <summary>Hits that land on or follow chosen characters.</summary>
[Sheet]
public sealed partial class TargetHit
{
    [Key] public readonly int Skill_ID;
    public readonly int TargetApplyID; // key of the TargetApplyInfo row that chooses the targets
    public readonly int ApplyStartEffect; // key of the EffectInfo row whose effect asset is preloaded as the start effect
    public readonly eTargetHitType TargetHitType;
    public readonly eDamageCountType DamageType;
    public readonly float DamageTypeValue;
    public readonly short DamageTypeMaxCount;
    public readonly string ApplyCollider;
    public readonly float ApplyAttackDelayTime;
}
