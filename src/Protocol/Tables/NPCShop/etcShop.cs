namespace TBL.NPCShop;

/// <summary>A shop of a character.</summary>
[Sheet]
public sealed partial class etcShop
{
    [Key] public readonly short ID;
    public readonly int InstantPurchaseID; // ID of the TBL.Shop.InstantPurchase row offered by this slot
}
