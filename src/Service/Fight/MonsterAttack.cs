using TBL.Skill;

namespace Service;

/// <summary>One way in which a monster attacks.</summary>
/// <param name="Skill">None for an ordinary blow.</param>
/// <param name="Swing">The second at which an ordinary blow lands.</param>
internal sealed record MonsterAttack(Attack Row, SkillInfo? Skill, Area Area, float Swing)
{
    private const float DefaultSwing = 0.4f;

    /// <summary>From the first sign to the blow.</summary>
    public TimeSpan WindUp => TimeSpan.FromSeconds(Skill is { castingTime: > 0 } ? Skill.castingTime : Swing);

    /// <summary>It happens where somebody stood when it began, not around the monster.</summary>
    public bool IsAimed { get; } = Skill != null && Indicator.Map_.GetValueOrDefault(Skill.Skill_ID) is { OutputType: eOutputType.Target };

    /// <summary>The monster runs over whoever stands in its way.</summary>
    public bool IsRush => Row is { DashRange: > 0, DashSpeed: > 0 } && !IsAimed;

    /// <summary>The monster jumps to where it aimed.</summary>
    public bool IsLeap => Row.DashSpeed > 0 && IsAimed;

    /// <summary>What it leaves on the ground, and who stands in it suffers.</summary>
    public CycleHit? Ground { get; } = Row.hitType == eHitType.CycleHit ? CycleHit.Map_.GetValueOrDefault(Row.hitTypeID) : null;

    /// <summary>How far it still hits.</summary>
    public float Reach => IsAimed ? Row.validMaxDistance : IsRush ? Row.DashRange : Area.Offset.Y + (Area.Shape == eSimpleColliderType.Box ? Area.Depth / 2 : Area.Width);

    public static MonsterAttack? Find(int id, float scale)
    {
        if (!Attack.Map_.TryGetValue(id, out var row)) return null;
        var skill = row.AttackType == eAttackType.Skill ? SkillInfo.Map_.GetValueOrDefault(id) : null;
        if (row.hitType == eHitType.CycleHit) return CycleHit.Map_.TryGetValue(row.hitTypeID, out var ground) ? new MonsterAttack(row, skill, Area.Of(ground, scale), DefaultSwing) : null;
        return SimpleHit.Map_.TryGetValue(row.hitTypeID, out var hit) ? new MonsterAttack(row, skill, Area.Of(hit, scale), hit.TimingRatio > 0 ? hit.TimingRatio : DefaultSwing) : null;
    }
}
