namespace TBL.Costume;

/// <summary>The prizes of a gacha; the arrays belong together.</summary>
[Sheet(IsNamed = true)]
public sealed partial class CostumeGatchaRandom
{
    [Key] public readonly short CostumeGatchaRandomID;
    /// <summary>Item id of the ticket one pull uses.</summary>
    public readonly int GatchaTicketItemID;
    /// <summary>Prize i: a class item reference with IsClassItemGroup entry i.</summary>
    [Length(10)] public readonly int[] RandomItemID;
    /// <summary>Flag of prize i.</summary>
    [Length(10)] public readonly bool[] IsClassItemGroup;
    /// <summary>Count of prize i.</summary>
    [Length(10)] public readonly short[] Quantity;
    /// <summary>Weight of prize i.</summary>
    [Length(10)] public readonly int[] Prob;
}
