/// <summary>Prices that events lower.</summary>
public enum eCostValueDiscountContentsType
{
    None = 0,
    /// <summary>
    /// Running numbers, not flags: ItemMakeCost | ItemEnchantCost gives 3, which is
    /// ItemEnchantCountResetCost.
    /// </summary>
    ItemMakeCost = 1,
    ItemEnchantCost = 2,
    ItemEnchantCountResetCost = 3,
    GemAttachCost = 4,
    GemComposeCost = 5,
    SocketChangeCost = 6,
    ItemInventoryExpandCost = 7,
    GuardianInventoryExpandCost = 8,
}
