namespace TBL.Skill;

/// <summary>The push that a hit gives.</summary>
[Sheet]
public sealed partial class Reaction
{
    [Key] public readonly int Reaction_ID;
    /// <summary>Push away from the attack collider's centre, before the target's weight and resistance.</summary>
    public readonly float knockBackPower;
    /// <summary>Upward push: the speed is the root of twice this over the knock-back gravity.</summary>
    public readonly float UPBackPower;
    public readonly eKnockBackMotionType knockBackMotionType;
    /// <summary>How long the push lasts.</summary>
    public readonly float knockBackPowerTime;
    /// <summary>Damping of the push, at most 1000.</summary>
    public readonly float knockBackDamping;
    public readonly eKnockBackDirectionType knockBackDirectionType;
    public readonly float knockBackProb;
    public readonly float ReactionApplyLength;
}
