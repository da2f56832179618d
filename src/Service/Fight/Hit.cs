/*
 * Turns one blow into a damage number: attack against defence, then critical, ratio and
 * player-against-player factors, a random spread, and last a flat part. Chance enters twice, for
 * the critical and the spread, so equal blows can differ.
 */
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
        // The striker's own numbers count if there is one, but blow.By still decides whether they
        // are bounded.
        var (attacker, attack, own, other) = (blow.By, blow.Attack, blow.Striker?.Stats ?? blow.By.Stats, victim.Stats);
        var isCritical = Random.Shared.NextSingle() < own.Final(eStatType.Critical_Rate, attacker);
        var strength = Math.Max(1, own.CalculateAttackPower);
        var defence = attack.IsIgnoreTargetDefense ? 0 : Math.Max(0, other.CalculateDefensePower - own.GetStatValue(eStatType.IgnoreDefense));
        // With strength 100 and power 1, defence 300 leaves 100 * 100 / 400 = 25.
        var damage = strength * blow.Power * strength / (strength + defence);
        if (isCritical)
            damage *= 1 + Math.Max(LeastCritical, own.Final(eStatType.Critical_Damage_Ratio, attacker)) + other.Final(eStatType.Critical_Take_Damage_Ratio, victim);
        damage *= Factor(own.Final(eStatType.Give_Damage_Ratio, attacker) + victim.AddedDamageOf(own)) * Factor(other.Final(eStatType.Take_Damage_Ratio, victim));
        if (attacker is not Monster && victim is not Monster) damage *= eConstValue.PVPDamageCorrection.GetConstFloatValue() is > 0 and var correction ? correction : 1;
        damage *= 1 + (Random.Shared.NextSingle() * 2 - 1) * Spread;
        // Added after all factors, so neither criticals nor spread scale it; absorption can only
        // cancel this part.
        damage += Math.Max(0, own.CalculateFixDamage * Factor(own.CalculateFixDamageRate) - other.CalculateFixDamageAbsorption);
        return new Hit(Math.Max(1, (int)damage), isCritical);
    }

    /// <summary>
    /// A ratio below -1 gives zero, not negative damage.
    /// </summary>
    private static float Factor(float ratio) => Math.Max(0, 1 + ratio);
}
