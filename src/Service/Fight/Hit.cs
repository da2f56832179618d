using Extensions;
using TBL.Skill;

namespace Service;

/// <summary>What a hit takes away.</summary>
internal readonly record struct Hit(int Damage, bool IsCritical)
{
    private const float Spread = 0.1f, LeastCritical = 0.5f;

    /// <summary>Defence as high as the attack halves the damage; no hit is without any.</summary>
    public static Hit Of(in Blow blow, Fighter victim)
    {
        var (attacker, attack, own, other) = (blow.By, blow.Attack, blow.Striker?.Stats ?? blow.By.Stats, victim.Stats);
        var isCritical = Random.Shared.NextSingle() < own.GetStatValue(eStatType.Critical_Rate);
        var strength = Math.Max(1, own.CalculateAttackPower);
        var defence = attack.IsIgnoreTargetDefense ? 0 : Math.Max(0, other.CalculateDefensePower - own.GetStatValue(eStatType.IgnoreDefense));
        var damage = strength * blow.Power * strength / (strength + defence);
        if (isCritical)
            damage *= 1 + Math.Max(LeastCritical, own.GetStatValue(eStatType.Critical_Damage_Ratio)) + other.GetStatValue(eStatType.Critical_Take_Damage_Ratio);
        damage *= Factor(own.GetStatValue(eStatType.Give_Damage_Ratio) + victim.AddedDamageOf(own)) * Factor(other.GetStatValue(eStatType.Take_Damage_Ratio));
        if (attacker is not Monster && victim is not Monster) damage *= eConstValue.PVPDamageCorrection.GetConstFloatValue() is > 0 and var correction ? correction : 1;
        damage *= 1 + (Random.Shared.NextSingle() * 2 - 1) * Spread;
        damage += Math.Max(0, own.CalculateFixDamage * Factor(own.CalculateFixDamageRate) - other.CalculateFixDamageAbsorption);
        return new Hit(Math.Max(1, (int)damage), isCritical);
    }

    private static float Factor(float ratio) => Math.Max(0, 1 + ratio);
}
