namespace TBL.Skill;

/// <summary>How attacker and target stiffen at a hit.</summary>
[Sheet(IsNamed = true)]
public sealed partial class HitSFX
{
    [Key] public readonly int HitSFX_ID;
    public readonly float stiffenAniSpeedRatio;
    public readonly float selfHitStiffenTime;
    public readonly float hitStiffenTime;
}
