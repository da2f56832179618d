namespace TBL.Shop;

/// <summary>The currency of an app bundle.</summary>
[Sheet]
public sealed partial class BundleCurrencyApply
{
    /// <summary>An app bundle identifier.</summary>
    [Key] public readonly string BundleIdentifier;
    public readonly string BillingShopType;
    /// <summary>ISO 4217 currency codes.</summary>
    [Length(4)] public readonly string[] ISOCode;
}
