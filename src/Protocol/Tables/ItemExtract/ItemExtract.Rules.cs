using DB.game;

namespace TBL.ItemExtract;

public sealed partial class ItemExtract
{
    private static readonly Derived<(short Part, short Grade), ItemExtract?> s_kinds = new(() => Array_,
        key => Array.Find(Array_, row => (short)row.OriginalItemPart == key.Part && row.OriginallItemGrade == key.Grade));

    /// <summary>What taking a piece of equipment apart yields; the first row of its group and grade counts.</summary>
    public static ItemExtract? FindExtract(t_equip_item? equip_Item) => equip_Item == null
        ? null
        : s_kinds[((short)SharedProcess.GetWearingEquipmentGroupType(equip_Item.GetEquipSlot()), equip_Item.GetGrade())];

    /// <summary>The seconds that taking it apart lasts.</summary>
    public static float FindExtractTime(t_equip_item? equip_Item) => FindExtract(equip_Item)?.ProgressTime ?? 0;
}
