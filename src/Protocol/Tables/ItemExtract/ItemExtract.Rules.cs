using DB.game;

namespace TBL.ItemExtract;

public sealed partial class ItemExtract
{
    /// <summary>What taking a piece of equipment apart yields; the first row of its group and grade counts.</summary>
    public static ItemExtract? FindExtract(t_equip_item? equip_Item)
    {
        if (equip_Item == null) return null;
        var (part, grade) = (SharedProcess.GetWearingEquipmentGroupType(equip_Item.GetEquipSlot()), equip_Item.GetGrade());
        return Array.Find(Array_, row => row.OriginalItemPart == part && row.OriginallItemGrade == grade);
    }

    /// <summary>The seconds that taking it apart lasts.</summary>
    public static float FindExtractTime(t_equip_item? equip_Item) => FindExtract(equip_Item)?.ProgressTime ?? 0;
}
