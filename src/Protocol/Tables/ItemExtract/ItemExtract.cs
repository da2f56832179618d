namespace TBL.ItemExtract;

/// <summary>What taking equipment of a grade apart yields.</summary>
[Sheet]
public sealed partial class ItemExtract
{
    [Key] public readonly short ID;
    public readonly eWearingEquipmentGroupType OriginalItemPart;
    public readonly short OriginallItemGrade;
    public readonly float ProgressTime;
    public readonly int DefaultOutcomeItem;
    public readonly short Quantity;
    [Length(4)] public readonly int[] OutcomeItem;
    [Length(4)] public readonly short[] MaxQuantity;
    [Length(4)] public readonly int[] Probability;
}
