namespace Service;

/// <summary>What a hit takes away.</summary>
internal readonly record struct Hit(int Damage, bool IsCritical)
{
    private const float Spread = 0.1f;

    /// <summary>Defence as high as the attack halves the damage; no hit is without any.</summary>
    public static Hit Of(Stats attacker, Stats victim, float power)
    {
        var isCritical = Random.Shared.NextSingle() < attacker.CriticalChance;
        var damage = attacker.Attack * power * attacker.Attack / Math.Max(1, attacker.Attack + victim.Defence);
        if (isCritical) damage *= 1 + Math.Max(0.5f, attacker.CriticalFactor);
        damage *= 1 + (Random.Shared.NextSingle() * 2 - 1) * Spread;
        return new Hit(Math.Max(1, (int)damage), isCritical);
    }
}
