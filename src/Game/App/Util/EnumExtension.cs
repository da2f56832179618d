/*
 * Turns an equipment group into its display text by message number, and an equipment type by
 * finding its group first.
 */
using UIExtension;

namespace Game;

/// <summary>How equipment groups are called.</summary>
public static class EnumExtension
{
    /// <summary>
    /// Groups without a case give an empty text instead of throwing, and GetEquipGroupText passes
    /// that on.
    /// </summary>
    public static string GetText(this eWearingEquipmentGroupType equipmentGroupType) => equipmentGroupType switch
    {
        eWearingEquipmentGroupType.Weapon => TextExtension.GetMessageText(20070065),
        eWearingEquipmentGroupType.Armor => TextExtension.GetMessageText(20070066),
        eWearingEquipmentGroupType.Accessory => TextExtension.GetMessageText(20070067),
        eWearingEquipmentGroupType.Jewel => TextExtension.GetMessageText(20070068),
        _ => "",
    };

    public static string GetEquipGroupText(this eWearingEquipmentType equipmentType) =>
        SharedProcess.GetWearingEquipmentGroupType(equipmentType).GetText();
}
