namespace TBL.NPCShop;

/// <summary>A shop of a character.</summary>
[Sheet]
public sealed partial class etcShop
{
    [Key] public readonly short ID;
    /// <summary>ID of the TBL.Shop.InstantPurchase row offered by this slot.</summary>
    public readonly int InstantPurchaseID;
}
