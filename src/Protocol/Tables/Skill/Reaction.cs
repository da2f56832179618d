namespace TBL.Skill;

/// <summary>The push that a hit gives.</summary>
[Sheet]
public sealed partial class Reaction
{
    [Key] public readonly int Reaction_ID;
    public readonly float knockBackPower; // push away from the attack collider's centre, before the target's weight and resistance
    public readonly float UPBackPower; // upward push: the speed is the root of twice this over the knock-back gravity
    public readonly eKnockBackMotionType knockBackMotionType;
    public readonly float knockBackPowerTime; // how long the push lasts
    public readonly float knockBackDamping; // damping of the push, at most 1000
    public readonly eKnockBackDirectionType knockBackDirectionType;
    public readonly float knockBackProb;
    public readonly float ReactionApplyLength;
}
