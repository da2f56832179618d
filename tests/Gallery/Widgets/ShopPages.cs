/*
 * Builds the shop exhibits on one prepared player. ShopPages.Open starts from Missions.Start,
 * reads the shop tables, sets the purse, VIP level and purchase limit, and opens the shop scene.
 * Some exhibits then select a menu on that scene, others call Ask to start a purchase, and the
 * drawn and VIP exhibits open a further scene. Product turns a category and id into the data that
 * a purchase works with.
 */
using DB;
using DB.game;
using Game;
using OutGame;
using TBL.Shop;

namespace Gallery.Widgets;

[Exhibit("shop-page", "What the shop recommends")]
internal static class ShopPage
{
    public static void Build(Stage stage) => ShopPages.Open(stage);
}

[Exhibit("shop-currencies", "What is sold twice a day, and bought once already")]
internal static class ShopCurrencies
{
    public static void Build(Stage stage) => ShopPages.Open(stage).SelectGoods(eCostType.Gold);
}

[Exhibit("shop-stamps", "What one gets for stamps")]
internal static class ShopStamps
{
    public static void Build(Stage stage) => ShopPages.Open(stage).SelectGoods(eCostType.ShopMileage);
}

[Exhibit("shop-subscription", "A package that pays every day")]
internal static class ShopSubscription
{
    public static void Build(Stage stage) => ShopPages.Open(stage).SelectShopMenu(eCashShopCategoryType.MonthlyAmountShop, 40);
}

[Exhibit("shop-subscribed", "The same package once it is running")]
internal static class ShopSubscribed
{
    public static void Build(Stage stage)
    {
        var shop = ShopPages.Open(stage);
        // Must come after Open and before the menu is selected, so that the running package is in
        // the record by then. Both dates are the day of the set clock, without its time.
        RecordHost.Player.monthly_amount_list = [new t_monthly_amount { monthly_amount_shop_id = 400000100, purchase_date = NetworkDevice.Now.Date, last_provide_date = NetworkDevice.Now.Date }];
        shop.SelectShopMenu(eCashShopCategoryType.MonthlyAmountShop, 40);
    }
}

[Exhibit("shop-buy", "Some of a thing before one pays")]
internal static class ShopBuying
{
    public static void Build(Stage stage) => ShopPages.Ask(stage, eCashShopCategoryType.ConsumeItemShop, 700000300);
}

[Exhibit("shop-basket", "A basket, and what may be in it")]
internal static class ShopBasket
{
    public static void Build(Stage stage) => ShopPages.Ask(stage, eCashShopCategoryType.GachaShop, 300000300);
}

[Exhibit("shop-bundle", "A bundle, and everything in it")]
internal static class ShopBundle
{
    public static void Build(Stage stage) => ShopPages.Ask(stage, eCashShopCategoryType.PackageShop, 200000100);
}

[Exhibit("shop-drawn", "What came out of eleven baskets")]
internal static class ShopDrawn
{
    public static void Build(Stage stage)
    {
        ShopPages.Open(stage);
        // Set before the result scene is opened and initialised.
        PlayerPrefsEx.IsSkipGacha = true;
        // Gives uids 1 to 11 with ids that repeat in threes: 1 gives 311, 2 gives 321, 3 gives
        // 301, and 4 gives 311 again.
        RecordHost.Player.guardianList = [.. Enumerable.Range(1, 11).Select(static number => new t_guardian { guardian_uid = (ulong)number, id = 301 + number % 3 * 10 })];
        // Uids 1 to 10 are the draw and 11 is the bonus. Each needs a guardian in the list above,
        // so change both ranges together.
        var drawn = new ShopGuardianGachaInfo { GuardianUIDList = [.. Enumerable.Range(1, 10).Select(static number => (GuardianUid)(ulong)number)], BonusGuardianUID = 11 };
        var baskets = ShopPages.Product(eCashShopCategoryType.GachaShop, 300000200);
        // The cast holds only for a product made from the GachaShop category, as this one is.
        Global.UIManager.OpenUIScene<UIGuardianGachaResultScene>()!.Initialize(baskets, (GachaShop)baskets.row!, drawn);
    }
}

[Exhibit("vip", "What a VIP level gives")]
internal static class VipPage
{
    public static void Build(Stage stage)
    {
        ShopPages.Open(stage);
        // Relies on Open for the VIP table and for the level and points in vipInfo.
        Global.UIManager.OpenUIScene<UIVIPScene>();
    }
}

internal static class ShopPages
{
    /// <summary>
    /// The order matters: Missions.Start gives the client and the basic records, the tables follow,
    /// and the scene opens last on the finished player.
    /// </summary>
    public static UIShopScene Open(Stage stage)
    {
        var screens = Missions.Start(stage);
        Bodies.Troupe.OpenBundles();
        Client.Read<TBL.PathInfoTable.Loader>();
        Client.Read<TBL.NPCTable.Loader>();
        Client.Read<TBL.Shop.Loader>();
        Client.Read<TBL.VIP.Loader>();
        var player = RecordHost.Player;
        // Replaces the purse of 2300 gold that Missions.Fill has set.
        player.cost =
        [
            new t_cost { type = eCostType.Gold, value = 12300 }, new t_cost { type = eCostType.BonusCash, value = 140 }, new t_cost { type = eCostType.Cash, value = 210 },
            new t_cost { type = eCostType.ShopMileage, value = 420 }, new t_cost { type = eCostType.HonorPoint, value = 90 },
        ];
        (player.vipInfo.level, player.vipInfo.point, player.vipInfo.reward_count) = (1, 340, 1);
        // Records one purchase of a CostShop product at the set time, which is what the currencies
        // exhibit shows as bought already.
        player.purchase_limit = [new t_purchase_limit_character { category = eCashShopCategoryType.CostShop, shop_id = 100200000, count = 1, update_date = NetworkDevice.Now }];
        return screens.OpenUIScene<UIShopScene>()!;
    }

    /// <summary>
    /// Opens the shop before calling Product, because the product's row comes from the tables that
    /// Open reads.
    /// </summary>
    public static void Ask(Stage stage, eCashShopCategoryType category, int id)
    {
        Open(stage);
        ShopPurchaseManager.TryItemShopBuy(Product(category, id), true);
    }

    /// <summary>
    /// The id must have a row in the given category, and the shop tables must be loaded.
    /// </summary>
    public static ShopProductData Product(eCashShopCategoryType category, int id)
    {
        var product = new ShopProductData();
        product.InitData(category, ShopOffer.FindRow(category, id)!);
        return product;
    }
}
