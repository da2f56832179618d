/*
 * Picks the column of an enchant row that holds a given stat. ItemEnchantGroup.GetEnchantStatValue
 * calls it on the row found for a level and combines the result with the base stat. A stat without
 * an arm here gives 0, which under Add and AddRatio leaves the base value unchanged, so a new stat
 * column has no effect until it gets an arm.
 */
using TBL.ItemEnchant;

public static class ItemEnchantStatExtension
{
    /// <summary>What a level of enchant gives to a stat.</summary>
    public static float GetBaseStatValue(this ItemEnchantStat self, eStatType statType) => statType switch
    {
        eStatType.AttackPower => self.AttackPower,
        eStatType.DefensePower => self.DefensePower,
        eStatType.Critical_Rate => self.Critical,
        eStatType.Max_Hp => self.HP,
        eStatType.Normal_Monster_Add_Damage_Ratio => self.NormalMonsterAddDamageRatio,
        eStatType.Elite_Monster_Add_Damage_Ratio => self.EliteMonsterAddDamageRatio,
        eStatType.Boss_Monster_Add_Damage_Ratio => self.BossMonsterAddDamageRatio,
        eStatType.PVPDamageIncreaseRate => self.PVPDamageIncreaseRate,
        eStatType.PVPDamageReductionRate => self.PVPDamageReductionRate,
        eStatType.Kill_Exp_Ratio => self.Kill_Exp_Ratio,
        eStatType.Take_Damage_Ratio => self.Take_Damage_Ratio,
        eStatType.Fixed_Damage_Rate => self.FixedDamageRate,
        eStatType.Fixed_Damage => self.FixedDamage,
        eStatType.Fixed_Damage_Absorption => self.FixedDamageAbsorption,
        _ => 0,
    };
}
