namespace TBL.Shop;

[TableFile(
    typeof(BundleCurrencyApply),
    typeof(CashShopCategoryInfo),
    typeof(HotAndNew),
    typeof(CostShop),
    typeof(GachaShop),
    typeof(GuardianGacha),
    typeof(GeneralGacha),
    typeof(MonthlyAmountShop),
    typeof(PackageShop),
    typeof(PackageShopItemGroup),
    typeof(ConsumeItemShop),
    typeof(EventLevelUpPackage),
    typeof(MileageShop),
    typeof(HonorPointShop),
    typeof(BillingInfo),
    typeof(InstantPurchase))]
public sealed partial class Loader;
