namespace TBL.ItemExtract;

public sealed partial class ItemExtract
{
    /// <summary>What taking apart equipment of a slot and grade yields; the first row that fits counts.</summary>
    public static ItemExtract? FindExtract(eWearingEquipmentType equipSlot, int grade)
    {
        var part = SharedProcess.GetWearingEquipmentGroupType(equipSlot);
        return Array.Find(Array_, row => row.OriginalItemPart == part && row.OriginallItemGrade == grade);
    }

    /// <summary>The seconds that taking it apart lasts.</summary>
    public static float FindExtractTime(eWearingEquipmentType equipSlot, int grade) => FindExtract(equipSlot, grade)?.ProgressTime ?? 0;
}
