namespace TBL.ItemExtract;

/// <summary>What taking equipment of a grade apart yields.</summary>
[Sheet]
public sealed partial class ItemExtract
{
    [Key] public readonly short ID;
    public readonly eWearingEquipmentGroupType OriginalItemPart; // equipment group of the items the row applies to
    public readonly short OriginallItemGrade; // grade of the items the row applies to
    public readonly float ProgressTime; // seconds one extraction of such an item takes
    public readonly int DefaultOutcomeItem; // item id of the first outcome the extract preview lists
    public readonly short Quantity; // count the preview shows for DefaultOutcomeItem
    [Length(4)] public readonly int[] OutcomeItem; // item ids of further possible outcomes
    [Length(4)] public readonly short[] MaxQuantity; // element i: the count the preview shows for element i of OutcomeItem
    [Length(4)] public readonly int[] Probability;
}
