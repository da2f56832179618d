namespace TBL.ItemTable;

/// <summary>What equipment adds to its item.</summary>
[Sheet]
public sealed partial class EquipItem
{
    [Key] public readonly int ID;
    public readonly int ClassItemGroupID;
    public readonly eWearingEquipmentType EquipSlot;
    public readonly eCharacterClassType EquipClassType;
    public readonly short RequireLv;
    public readonly short EnchantResetCount;
    public readonly string PartName;
    public readonly string Part;
    public readonly int AttackPower;
    public readonly int DefensePower;
    public readonly float Critical;
    public readonly int HP;
    public readonly float NormalMonsterAddDamageRatio;
    public readonly float EliteMonsterAddDamageRatio;
    public readonly float BossMonsterAddDamageRatio;
    public readonly float PVPDamageIncreaseRate;
    public readonly float PVPDamageReductionRate;
    public readonly float Kill_Exp_Ratio;
    public readonly float Take_Damage_Ratio;
    public readonly float FixedDamageRate;
    public readonly int FixedDamage;
    public readonly int FixedDamageAbsorption;
    public readonly short GemSocketCountMin;
    public readonly short GemSocketCountMax;
    public readonly int SetID;
    public readonly int ItemEnchantGroupID;
    public readonly bool UseOptionOpen;
    public readonly bool UseOptionChange;
    [Length(3)] public readonly short[] LineOptionGroup;
}
