/// <summary>App stores.</summary>
public enum eBillingShopType : byte
{
    /// <summary>
    /// Zero, so a field that nobody set names no store.
    /// </summary>
    None = 0,
    GooglePlay = 1,
    AppleAppStore = 2,
    OneStore = 3,
}
