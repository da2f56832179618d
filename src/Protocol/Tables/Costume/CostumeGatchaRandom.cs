namespace TBL.Costume;

/// <summary>The prizes of a gacha; the arrays belong together.</summary>
[Sheet]
public sealed partial class CostumeGatchaRandom
{
    [Key] public readonly short CostumeGatchaRandomID;
    public readonly int GatchaTicketItemID; // item id of the ticket one pull uses
    [Length(10)] public readonly int[] RandomItemID; // prize i: a class item reference with IsClassItemGroup entry i
    [Length(10)] public readonly bool[] IsClassItemGroup; // flag of prize i
    [Length(10)] public readonly short[] Quantity; // count of prize i
    [Length(10)] public readonly int[] Prob; // weight of prize i
}
