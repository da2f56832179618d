namespace TBL.Shop;

/// <summary>The currency of an app bundle.</summary>
[Sheet]
public sealed partial class BundleCurrencyApply
{
    [Key] public readonly string BundleIdentifier;
    public readonly string BillingShopType;
    [Length(4)] public readonly string[] ISOCode;
}
