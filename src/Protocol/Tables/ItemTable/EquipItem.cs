namespace TBL.ItemTable;

/// <summary>What equipment adds to its item.</summary>
[Sheet]
public sealed partial class EquipItem
{
    [Key] public readonly int ID;
    /// <summary>Class item group of the piece.</summary>
    public readonly int ClassItemGroupID;
    /// <summary>Equipment slot the piece is worn in.</summary>
    public readonly eWearingEquipmentType EquipSlot;
    /// <summary>Class that can wear the piece.</summary>
    public readonly eCharacterClassType EquipClassType;
    /// <summary>Lowest character level that can wear the piece.</summary>
    public readonly short RequireLv;
    /// <summary>How many times the piece's used enchant attempts may be reset.</summary>
    public readonly short EnchantResetCount;
    /// <summary>Name of the character-model part that the piece replaces when worn or previewed.</summary>
    public readonly string PartName;
    /// <summary>Asset path of that model part.</summary>
    public readonly string Part;
    /// <summary>Base value of stat AttackPower.</summary>
    public readonly int AttackPower;
    /// <summary>Base value of stat DefensePower.</summary>
    public readonly int DefensePower;
    /// <summary>Base value of stat Critical_Rate.</summary>
    public readonly float Critical;
    /// <summary>Base value of stat Max_Hp.</summary>
    public readonly int HP;
    /// <summary>Base value of stat Normal_Monster_Add_Damage_Ratio.</summary>
    public readonly float NormalMonsterAddDamageRatio;
    /// <summary>Base value of stat Elite_Monster_Add_Damage_Ratio.</summary>
    public readonly float EliteMonsterAddDamageRatio;
    /// <summary>Base value of stat Boss_Monster_Add_Damage_Ratio.</summary>
    public readonly float BossMonsterAddDamageRatio;
    /// <summary>Base value of stat PVPDamageIncreaseRate.</summary>
    public readonly float PVPDamageIncreaseRate;
    /// <summary>Base value of stat PVPDamageReductionRate.</summary>
    public readonly float PVPDamageReductionRate;
    /// <summary>Base value of stat Kill_Exp_Ratio.</summary>
    public readonly float Kill_Exp_Ratio;
    /// <summary>Base value of stat Take_Damage_Ratio.</summary>
    public readonly float Take_Damage_Ratio;
    /// <summary>Base value of stat Fixed_Damage_Rate.</summary>
    public readonly float FixedDamageRate;
    /// <summary>Base value of stat Fixed_Damage.</summary>
    public readonly int FixedDamage;
    /// <summary>Base value of stat Fixed_Damage_Absorption.</summary>
    public readonly int FixedDamageAbsorption;
    public readonly short GemSocketCountMin;
    /// <summary>Most gem sockets the piece can have.</summary>
    public readonly short GemSocketCountMax;
    /// <summary>Key of the piece's SetItem row.</summary>
    public readonly int SetID;
    /// <summary>Key of the piece's enchant group row.</summary>
    public readonly int ItemEnchantGroupID;
    public readonly bool UseOptionOpen;
    /// <summary>The piece's opened options may be changed.</summary>
    public readonly bool UseOptionChange;
    /// <summary>One entry per option line.</summary>
    [Length(3)] public readonly short[] LineOptionGroup;
}
