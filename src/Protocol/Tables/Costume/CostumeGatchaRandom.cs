namespace TBL.Costume;

/// <summary>The prizes of a gacha; the arrays belong together.</summary>
[Sheet]
public sealed partial class CostumeGatchaRandom
{
    [Key] public readonly short CostumeGatchaRandomID;
    public readonly int GatchaTicketItemID;
    [Length(10)] public readonly int[] RandomItemID;
    [Length(10)] public readonly bool[] IsClassItemGroup;
    [Length(10)] public readonly short[] Quantity;
    [Length(10)] public readonly int[] Prob;
}
