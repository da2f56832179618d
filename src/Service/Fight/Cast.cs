using System.Numerics;
using TBL.PlayerSkillLevel;
using TBL.Skill;

namespace Service;

/// <summary>A skill that may be used: for a while its attacks count.</summary>
/// <param name="CoolEnd">The end of its cool-down; the end of time while it is held.</param>
internal sealed record Cast(SkillInfo Skill, Info Level, DateTime Begin, DateTime CoolEnd)
{
    /// <summary>As long as the longest movement, and what a channel does after it was let go.</summary>
    private static readonly TimeSpan s_longest = TimeSpan.FromSeconds(4);

    /// <summary>Where the character stood.</summary>
    public Vector3? Place { get; set; }

    /// <summary>The part of the character's strength that the skill's level adds.</summary>
    public float AddedPower => BuffGain.Sum(Level, eSkillEnchantApplyType.AttackPower);

    /// <summary>When nothing of an attack can hit any more: also not what it threw or left on the ground.</summary>
    public DateTime Ends(Attack attack) => CoolEnd == DateTime.MaxValue ? CoolEnd : Begin + s_longest + TimeSpan.FromSeconds(attack.hitType switch
    {
        eHitType.RangeHit => RangeHit.Map_.GetValueOrDefault(attack.hitTypeID)?.projectileLifeTime ?? 0,
        eHitType.CycleHit => CycleHit.Map_.GetValueOrDefault(attack.hitTypeID)?.ColliderLifeTime ?? 0,
        eHitType.TargetGroundHit => TargetHit.Map_.GetValueOrDefault(attack.hitTypeID)?.ApplyAttackDelayTime ?? 0,
        _ => 0,
    });
}
