/*
 * Stocks the shop with products paid in gold or mileage, and gives the prices and amounts that a
 * test expects. SetRows fills a table for each sort of product, and Start gives the class Customer
 * its money. The rewards lead to items of Goods and SmallWorld and to the guardian 8 that
 * SmallWorld defines.
 */
using TBL.Guardian;
using TBL.Shop;
using TableRows = Protocol.Tests.Tables.Rows;

namespace Service.Tests;

/// <summary>What the shop of the small world sells: one product of each kind.</summary>
internal static class Shelf
{
    /// <summary>The class whose new characters have money and nothing else.</summary>
    public const eCharacterClassType Customer = eCharacterClassType.Kesso;

    /// <summary>
    /// The second sum is in BonusCash and pays for exactly the two expansions of the bag, 10 each.
    /// </summary>
    public const int Purse = 100_000, PurseForRoom = 2 * Goods.Step;

    /// <summary>
    /// The numbers run on across the tables, so that each means one product, though every table has
    /// ids of its own.
    /// </summary>
    public const int Pearls = 1, Snacks = 2, Parcel = 3, Sweep = 4, Baskets = 5, Breakfast = 6, Stamped = 7, Weekly = 8, Withdrawn = 9;

    public const int SnackPrice = 5, SnacksOfOne = 2, PearlPrice = 10, PearlsOfOne = 3, Days = 3, PearlsOfOneDay = 5, RingsOfParcel = 2, FindsOfSweep = 10, GuardiansOfBaskets = 11;

    /// <summary>
    /// Shared by the parcel, the sweep and the baskets: six of each for one character.
    /// </summary>
    private const string Seldom = "PurchaseLimitType=Character LimitQuantity=6";

    public static string Start => $"ClassType={Customer} CostType=Gold|BonusCash CostValue={Purse}|{PurseForRoom}";

    public static void SetRows()
    {
        // One purchase of pearls earns the 4 mileage that the Stamped product costs.
        TableRows.Set<CostShop>(
            $"CostShopID={Pearls} PurchaseLimitType=CharacterDay LimitQuantity=2 UseCostType=Gold UseCostValue={PearlPrice} Mileage=4 GetCostType=Cash GetCostValue={PearlsOfOne}",
            $"CostShopID={Weekly} PurchaseLimitType=ServerWeek LimitQuantity=1 UseCostType=Gold UseCostValue=0 GetCostType=Cash GetCostValue=50");
        // One purchase gives 60 points and two give 120, past the 100 of VIP level 1. The limit is
        // one a week, so that takes two weeks.
        TableRows.Set<BillingInfo>($"BillingInfoID=1 ShopCategory=CostShop SubShopID={Weekly} EarnVIPPoint=60");
        // The price to expect is the discounted 5, not the 7 before it.
        TableRows.Set<ConsumeItemShop>(
            $"ConsumeItemShopID={Snacks} PurchaseLimitType=Character LimitQuantity=5000 MultiPurchase=1 UseCostType=Gold UseCostValue=7 DiscountCostValue={SnackPrice} GoodsType=Item ID={Goods.Snack} Quantity={SnacksOfOne}");
        TableRows.Set<PackageShop>($"PackageShopID={Parcel} {Seldom} MailSendType=1 UseCostType=Gold UseCostValue=3 PackageItemGroupID=1");
        TableRows.Set<PackageShopItemGroup>("PackageShopItemID=1 PackageShopItemGroupID=1 PackageCostType=Gold PackageCostValue=1", $"PackageShopItemID=2 PackageShopItemGroupID=1 PackageItemID={SmallWorld.Ring} PackageItemQuantity={RingsOfParcel}");
        // TenPlusOne is why GuardiansOfBaskets is 11. Both draws have a single entry to choose
        // from, so what they give is certain.
        TableRows.Set<GachaShop>(
            $"GachaShopID={Sweep} {Seldom} GachaShopSubType=MakeMaterial GeneralGachaCount={FindsOfSweep} UseCostType=Gold UseCostValue=1 GatchaRandomGroup=1",
            $"GachaShopID={Baskets} {Seldom} GachaShopSubType=Guardian GuardianGachaType=TenPlusOne UseCostType=Gold UseCostValue=2 GatchaRandomGroup=1");
        TableRows.Set<GeneralGacha>($"ID=1 GachaRandomGroup=1 ItemID={SmallWorld.Potion} ItemCount=1 Prob=1");
        TableRows.Set<GuardianGacha>("ID=1 GuardianRandomGroupID=1 BonusRandomGroupID=1");
        TableRows.Set<GuardianRandomList>("ID=1 GuardianRandomGroup=1 GuardianGroupID=8 Prob=1");
        // Three days at 5 make 15 Cash in all. The second row leaves out IsOnSale, which is what
        // sets Withdrawn apart.
        TableRows.Set<MonthlyAmountShop>(
            $"MonthlyAmountShopID={Breakfast} IsOnSale=1 UseCostType=Gold UseCostValue=1 RewardPeriod={Days} DailyRewardCostType=Cash DailyRewardCostValue={PearlsOfOneDay}",
            $"MonthlyAmountShopID={Withdrawn} UseCostType=Gold UseCostValue=1 RewardPeriod={Days}");
        TableRows.Set<MileageShop>($"MileageShopID={Stamped} UseCostType=ShopMileage UseCostValue=4 GoodsType=Guardian ID=8 Quantity=1");
    }
}
