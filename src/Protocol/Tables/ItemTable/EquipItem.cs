namespace TBL.ItemTable;

/// <summary>What equipment adds to its item.</summary>
[Sheet]
public sealed partial class EquipItem
{
    [Key] public readonly int ID;
    public readonly int ClassItemGroupID; // class item group of the piece
    public readonly eWearingEquipmentType EquipSlot; // equipment slot the piece is worn in
    public readonly eCharacterClassType EquipClassType; // class that can wear the piece
    public readonly short RequireLv; // lowest character level that can wear the piece
    public readonly short EnchantResetCount; // how many times the piece's used enchant attempts may be reset
    public readonly string PartName; // name of the character-model part that the piece replaces when worn or previewed
    public readonly string Part; // asset path of that model part
    public readonly int AttackPower; // base value of stat AttackPower
    public readonly int DefensePower; // base value of stat DefensePower
    public readonly float Critical; // base value of stat Critical_Rate
    public readonly int HP; // base value of stat Max_Hp
    public readonly float NormalMonsterAddDamageRatio; // base value of stat Normal_Monster_Add_Damage_Ratio
    public readonly float EliteMonsterAddDamageRatio; // base value of stat Elite_Monster_Add_Damage_Ratio
    public readonly float BossMonsterAddDamageRatio; // base value of stat Boss_Monster_Add_Damage_Ratio
    public readonly float PVPDamageIncreaseRate; // base value of stat PVPDamageIncreaseRate
    public readonly float PVPDamageReductionRate; // base value of stat PVPDamageReductionRate
    public readonly float Kill_Exp_Ratio; // base value of stat Kill_Exp_Ratio
    public readonly float Take_Damage_Ratio; // base value of stat Take_Damage_Ratio
    public readonly float FixedDamageRate; // base value of stat Fixed_Damage_Rate
    public readonly int FixedDamage; // base value of stat Fixed_Damage
    public readonly int FixedDamageAbsorption; // base value of stat Fixed_Damage_Absorption
    public readonly short GemSocketCountMin;
    public readonly short GemSocketCountMax; // most gem sockets the piece can have
    public readonly int SetID; // key of the piece's SetItem row
    public readonly int ItemEnchantGroupID; // key of the piece's enchant group row
    public readonly bool UseOptionOpen;
    public readonly bool UseOptionChange; // the piece's opened options may be changed
    [Length(3)] public readonly short[] LineOptionGroup; // one entry per option line
}
