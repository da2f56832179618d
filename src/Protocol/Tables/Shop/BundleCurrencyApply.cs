namespace TBL.Shop;

/// <summary>The currency of an app bundle.</summary>
[Sheet]
public sealed partial class BundleCurrencyApply
{
    [Key] public readonly string BundleIdentifier; // an app bundle identifier
    public readonly string BillingShopType;
    [Length(4)] public readonly string[] ISOCode; // ISO 4217 currency codes
}
