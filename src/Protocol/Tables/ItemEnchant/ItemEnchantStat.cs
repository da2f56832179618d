namespace TBL.ItemEnchant;

/// <summary>What a level of enchant gives.</summary>
[Sheet]
public sealed partial class ItemEnchantStat
{
    [Key] public readonly int ID;
    public readonly int EnchantStatGroupID; // stat group the row belongs to
    public readonly short EnchantLv; // enchant level whose values the row holds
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
