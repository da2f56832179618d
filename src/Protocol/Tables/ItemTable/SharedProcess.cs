/// <summary>Rules that items and characters share.</summary>
public static partial class SharedProcess
{
    public static eWearingEquipmentGroupType GetWearingEquipmentGroupType(eWearingEquipmentType wearingEquipmentType) => wearingEquipmentType switch
    {
        eWearingEquipmentType.Weapon => eWearingEquipmentGroupType.Weapon,
        eWearingEquipmentType.Armor or eWearingEquipmentType.Belt or eWearingEquipmentType.Gloves or eWearingEquipmentType.Shoes =>
            eWearingEquipmentGroupType.Armor,
        eWearingEquipmentType.Necklace or eWearingEquipmentType.Earrings or eWearingEquipmentType.Ring => eWearingEquipmentGroupType.Accessory,
        eWearingEquipmentType.Rune or eWearingEquipmentType.Charm => eWearingEquipmentGroupType.Jewel,
        _ => eWearingEquipmentGroupType.None,
    };
}
