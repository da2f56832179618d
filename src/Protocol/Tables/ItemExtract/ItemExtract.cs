namespace TBL.ItemExtract;

/// <summary>What taking equipment of a grade apart yields.</summary>
[Sheet]
public sealed partial class ItemExtract
{
    [Key] public readonly short ID;
    /// <summary>Equipment group of the items the row applies to.</summary>
    public readonly eWearingEquipmentGroupType OriginalItemPart;
    /// <summary>Grade of the items the row applies to.</summary>
    public readonly short OriginallItemGrade;
    /// <summary>Seconds one extraction of such an item takes.</summary>
    public readonly float ProgressTime;
    /// <summary>Item id of the first outcome the extract preview lists.</summary>
    public readonly int DefaultOutcomeItem;
    /// <summary>Count the preview shows for DefaultOutcomeItem.</summary>
    public readonly short Quantity;
    /// <summary>Item ids of further possible outcomes.</summary>
    [Length(4)] public readonly int[] OutcomeItem;
    /// <summary>Element i: the count the preview shows for element i of OutcomeItem.</summary>
    [Length(4)] public readonly short[] MaxQuantity;
    [Length(4)] public readonly int[] Probability;
}
