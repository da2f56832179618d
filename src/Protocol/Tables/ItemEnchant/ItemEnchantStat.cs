namespace TBL.ItemEnchant;

/// <summary>What a level of enchant gives.</summary>
[Sheet]
public sealed partial class ItemEnchantStat
{
    [Key] public readonly int ID;
    /// <summary>Stat group the row belongs to.</summary>
    public readonly int EnchantStatGroupID;
    /// <summary>Enchant level whose values the row holds.</summary>
    public readonly short EnchantLv;
    public readonly float AttackPower;
    public readonly float DefensePower;
    public readonly float Critical;
    public readonly float HP;
    public readonly float NormalMonsterAddDamageRatio;
    public readonly float EliteMonsterAddDamageRatio;
    public readonly float BossMonsterAddDamageRatio;
    public readonly float PVPDamageIncreaseRate;
    public readonly float PVPDamageReductionRate;
    public readonly float Kill_Exp_Ratio;
    public readonly float Take_Damage_Ratio;
    public readonly float FixedDamageRate;
    public readonly float FixedDamage;
    public readonly float FixedDamageAbsorption;
}
