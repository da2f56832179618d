/*
 * Turns a stat type into the matching base-value column of an equipment row, through one switch
 * that reads only its two arguments.
 */
using TBL.ItemTable;

/// <summary>
/// The null arm has to stay first, because the arms after it read the row. Whole-number columns are
/// converted to float, which is exact only up to 16,777,216. A stat with no arm gives 0, just as a
/// missing row does, so a new stat column counts only once it has an arm here.
/// </summary>
public static class EquipItemExtension
{
    /// <summary>What a piece of equipment gives to a stat before it is enchanted; nothing without a row.</summary>
    public static float GetBaseStatValue(this EquipItem? tblEquipItem, eStatType statType) => statType switch
    {
        _ when tblEquipItem is null => 0,
        eStatType.AttackPower => tblEquipItem.AttackPower,
        eStatType.DefensePower => tblEquipItem.DefensePower,
        eStatType.Critical_Rate => tblEquipItem.Critical,
        eStatType.Max_Hp => tblEquipItem.HP,
        eStatType.Normal_Monster_Add_Damage_Ratio => tblEquipItem.NormalMonsterAddDamageRatio,
        eStatType.Elite_Monster_Add_Damage_Ratio => tblEquipItem.EliteMonsterAddDamageRatio,
        eStatType.Boss_Monster_Add_Damage_Ratio => tblEquipItem.BossMonsterAddDamageRatio,
        eStatType.PVPDamageIncreaseRate => tblEquipItem.PVPDamageIncreaseRate,
        eStatType.PVPDamageReductionRate => tblEquipItem.PVPDamageReductionRate,
        eStatType.Kill_Exp_Ratio => tblEquipItem.Kill_Exp_Ratio,
        eStatType.Take_Damage_Ratio => tblEquipItem.Take_Damage_Ratio,
        eStatType.Fixed_Damage_Rate => tblEquipItem.FixedDamageRate,
        eStatType.Fixed_Damage => tblEquipItem.FixedDamage,
        eStatType.Fixed_Damage_Absorption => tblEquipItem.FixedDamageAbsorption,
        _ => 0,
    };
}
