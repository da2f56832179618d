using TBL.EnumStat;

namespace Service;

/// <summary>What a player's numbers count for in a fight: however much they add up to, the tables set bounds to some.</summary>
internal static class FinalStats
{
    /// <param name="owner">Whose numbers they are. Monsters have what their rows say.</param>
    public static float Final(this StatCalculator stats, eStatType type, Fighter owner)
    {
        var value = stats.GetStatValue(type);
        return owner is not Monster && FinalStatMinMaxType.Map_.TryGetValue(BoundOf(type), out var bounds) ? Math.Clamp(value, bounds.PlayerMin, bounds.PlayerMax) : value;
    }

    private static eFinalStatValueType BoundOf(eStatType type) => type switch
    {
        eStatType.Critical_Rate => eFinalStatValueType.CriticalRate,
        eStatType.Critical_Damage_Ratio => eFinalStatValueType.CriticalDamage,
        eStatType.Critical_Take_Damage_Ratio => eFinalStatValueType.CriticalTakeDamage,
        eStatType.Give_Damage_Ratio => eFinalStatValueType.GiveDamage,
        eStatType.Take_Damage_Ratio => eFinalStatValueType.TakeDamage,
        eStatType.AttackEvasionRate => eFinalStatValueType.AttackEvasionRate,
        eStatType.Knockback_Resistance => eFinalStatValueType.KnockbackResistance,
        eStatType.Pulling_Resistance => eFinalStatValueType.PullingResistance,
        eStatType.Knockdown_Resistance => eFinalStatValueType.KnockdownResistance,
        eStatType.AirBorne_Resistance => eFinalStatValueType.AirBorneResistance,
        eStatType.Stun_Resistance => eFinalStatValueType.StunResistance,
        eStatType.Freezing_Resistance => eFinalStatValueType.FreezingResistance,
        _ => default,
    };
}
