namespace TBL.Skill;

/// <summary>The push that a hit gives.</summary>
[Sheet]
public sealed partial class Reaction
{
    [Key] public readonly int Reaction_ID;
    public readonly float knockBackPower;
    public readonly float UPBackPower;
    public readonly eKnockBackMotionType knockBackMotionType;
    public readonly float knockBackPowerTime;
    public readonly float knockBackDamping;
    public readonly eKnockBackDirectionType knockBackDirectionType;
    public readonly float knockBackProb;
    public readonly float ReactionApplyLength;
}
