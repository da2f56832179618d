using static eStatType;

namespace Const;

/// <summary>What equipment gives of itself.</summary>
public static class ItemEnchant
{
    /// <summary>In the order in which they are listed and summed up.</summary>
    public static readonly IReadOnlyList<eStatType> StatTypes =
    [
        AttackPower, DefensePower, Critical_Rate, Max_Hp, Normal_Monster_Add_Damage_Ratio, Elite_Monster_Add_Damage_Ratio,
        Boss_Monster_Add_Damage_Ratio, PVPDamageIncreaseRate, PVPDamageReductionRate, Kill_Exp_Ratio, Take_Damage_Ratio, Fixed_Damage_Rate,
        Fixed_Damage, Fixed_Damage_Absorption,
    ];
}
