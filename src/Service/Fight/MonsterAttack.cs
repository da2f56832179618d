using TBL.Skill;

namespace Service;

/// <summary>One way in which a monster attacks.</summary>
/// <param name="Skill">None for an ordinary blow.</param>
internal sealed record MonsterAttack(Attack Row, SkillInfo? Skill, Area Area)
{
    /// <summary>Ordinary blows land at this second of their movement.</summary>
    private const float Swing = 0.4f;

    /// <summary>From the first sign to the blow.</summary>
    public TimeSpan WindUp => TimeSpan.FromSeconds(Skill is { castingTime: > 0 } ? Skill.castingTime : Swing);

    /// <summary>The monster runs over whoever stands in its way.</summary>
    public bool IsRush => Row is { DashRange: > 0, DashSpeed: > 0 };

    /// <summary>How far ahead it still hits.</summary>
    public float Reach => IsRush ? Row.DashRange : Area.Offset.Y + (Area.Shape == eSimpleColliderType.Box ? Area.Depth / 2 : Area.Width);

    public static MonsterAttack? Find(int id, float scale)
    {
        if (!Attack.Map_.TryGetValue(id, out var row)) return null;
        var skill = row.AttackType == eAttackType.Skill ? SkillInfo.Map_.GetValueOrDefault(id) : null;
        if (SimpleHit.Map_.TryGetValue(row.hitTypeID, out var hit)) return new MonsterAttack(row, skill, Area.Of(hit, scale));
        return null;
    }
}
