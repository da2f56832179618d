/*
 * Sorts equipment slots into broader groups with a fixed switch, whose arms name the slots bare
 * thanks to the static using.
 */
using static eWearingEquipmentType;

/// <summary>Rules that items and characters share.</summary>
public static partial class SharedProcess
{
    /// <summary>
    /// Belt gives Armor, for example; a slot that no arm lists gives None without an exception.
    /// </summary>
    public static eWearingEquipmentGroupType GetWearingEquipmentGroupType(eWearingEquipmentType wearingEquipmentType) =>
        wearingEquipmentType switch
        {
            Weapon => eWearingEquipmentGroupType.Weapon,
            Armor or Belt or Gloves or Shoes => eWearingEquipmentGroupType.Armor,
            Necklace or Earrings or Ring => eWearingEquipmentGroupType.Accessory,
            Rune or Charm => eWearingEquipmentGroupType.Jewel,
            _ => eWearingEquipmentGroupType.None,
        };
}
