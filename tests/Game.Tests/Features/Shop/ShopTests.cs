/*
 * Follows purchases through the shop: refusal before sending, the buying popup with its limits,
 * the draw result page, subscriptions and VIP pages. A test prepares Player's tables and the
 * clock, opens a page or popup through the UI manager, lets frames pass and then reads the screen
 * or Counter. Most of the interface changes over frames, so the waits between a press and its
 * check matter. Ids and expected texts come from the shipped content.
 */
using DB.game;
using Engine.Tweens;
using Engine.UI;
using Game.Tests.Ui;
using static eCashShopCategoryType;
using ShopOffer = TBL.Shop.ShopOffer;

namespace Game.Tests.Features.Shop;

public sealed class ShopTests : ShopHost
{
    /// <summary>
    /// Rows of the shipped shop tables. FindRow must know each one a test passes to it, since the
    /// result is used without a null check.
    /// </summary>
    private const int DailyPearls = 100000100, DailyGold = 100200000, Basket = 300000100, Sweep = 300000300, DailyLook = 300000400, Breakfast = 400000100, Bundle = 200000100, Glass = 600000100, Broth = 700000100, Tea = 700000300;

    /// <summary>
    /// Each row gives words from the expected message, the product, the number of pieces and an
    /// action that makes the purchase impossible. Three pieces of Tea cost 3 x 500 = 1500, so 1499
    /// gold is one too few. The inventory rows fill the bag exactly to its maximum, so a single
    /// further thing has no room.
    /// </summary>
    public static TheoryData<string, eCashShopCategoryType, int, int, Action> Refusals => new()
    {
        { "do not have enough", ConsumeItemShop, Tea, 3, static () => Have(eCostType.Gold, 1499) },
        { "today", CostShop, DailyGold, 2, static () => Player.purchase_limit = [new t_purchase_limit_character { category = CostShop, shop_id = DailyGold, count = 1, update_date = NetworkDevice.Now.Date }] },
        { "no room for this", ConsumeItemShop, Broth, 1, static () => Player.inventory = [.. Enumerable.Range(1, Player.character.MaxInventoryCount).Select(static number => new t_equip_item { item_uid = (ulong)number, item_id = 1010101 })] },
        { "another guardian", GachaShop, Basket, 1, static () => Player.guardianList = [.. Enumerable.Range(1, Player.guardianInfo.MaxInventoryCount).Select(static number => new t_guardian { guardian_uid = (ulong)number, id = 301 })] },
        { "too much Gold", PackageShop, Bundle, 1, static () => Have(eCostType.Gold, 1_999_999_000) },
        { "party gathers", CostShop, DailyGold, 1, static () => Global.NetworkDevice.CloseMultiServerSafe() },
        { "still running", MonthlyAmountShop, Breakfast, 1, static () => Player.monthly_amount_list = [new t_monthly_amount { monthly_amount_shop_id = Breakfast, purchase_date = NetworkDevice.Now.Date }] },
    };

    [Theory]
    [MemberData(nameof(Refusals))]
    public void What_cannot_be_is_told_before_anything_is_sent(string words, eCashShopCategoryType category, int id, int pieces, Action spoil)
    {
        // A subscription has its own check, which the shop page normally supplies; here it must be
        // passed in by hand.
        var product = new ShopProductData { purchaseCount = pieces, checkItemBuyCallback = category == MonthlyAmountShop ? UIShopDailyRewardPage.CheckMonthlyAmountBuyItem : null };
        product.InitData(category, ShopOffer.FindRow(category, id)!);
        // The purchase has to be valid before spoil runs. Otherwise the refusal could have some
        // other cause than the one under test.
        Assert.True(ShopPurchaseManager.IsValid_Purchase(product));
        spoil();
        ShopPurchaseManager.TryItemShopBuy(product, openPopup: false);
        Frames(2);
        Assert.Contains(words, Told);
        // The refusal must come from the client itself; nothing may have reached the server.
        Assert.Empty(Counter.Sold);
    }

    [Fact]
    public void One_sees_price_and_contents_chooses_how_many_and_gets_them_once()
    {
        // Every purse over a page leads here.
        Global.UIManager.OpenUIScene<UIPetScene>()!.Header!.OnClick_Goods(eCostType.YellowCash);
        var shop = (UIShopScene)Global.UIManager.GetCurScene()!;
        shop.SelectShopItem(ConsumeItemShop, Tea);
        Frames(2);
        var card = shop.Owner.GetComponentsInChildren<ShopItemSlot>().Find(card => card.shopProductId == Tea)!;
        Assert.True(card.Transform.Find("Picture/Left")!.Owner.ActiveSelf);
        Press(card, "BtnBuy");
        Frames(2);
        var popup = Global.UIManager.GetUI<UIShopBuyItemPopup>()!;
        // The card's button only opens the popup; nothing is sold before BtnPay.
        Assert.Empty(Counter.Sold);
        Press(popup, "BtnPlus");
        Frames(1);
        // One press on plus makes two pieces, and the totals follow: 1,000 is twice 500. The popup
        // may show other texts as well.
        Assert.Superset(new HashSet<string> { "1,000", "1,200", "x 5" }, Texts(popup));
        Press(popup, "BtnPay");
        FramesUntil(() => Counter.Sold.Count > 0);
        Frames(2);
        // Exactly one request for two pieces, not two requests for one.
        Assert.Equal((ConsumeItemShop, Tea, 2), Assert.Single(Counter.Sold));
        Assert.NotNull(Global.UIManager.GetUI<UICommonRewardPopup>());
    }

    [Fact]
    public void Who_still_chooses_at_midnight_may_have_what_the_new_day_allows()
    {
        // Three were bought today and two more can be chosen, so the daily limit is 5.
        Player.purchase_limit = [new t_purchase_limit_character { category = HonorPointShop, shop_id = Glass, count = 3, update_date = NetworkDevice.Now.Date }];
        var product = new ShopProductData();
        product.InitData(HonorPointShop, ShopOffer.FindRow(HonorPointShop, Glass)!);
        var popup = Global.UIManager.OpenUI<UIShopBuyItemPopup>(false)!;
        popup.SetData(product);
        Frames(2);
        Choose(2);
        // The day changes while the popup is open. The chosen 2 must stay, but the ceiling rises
        // from 2 to 5 because yesterday's three no longer count.
        NetworkDevice.SetNow(NetworkDevice.Now.Date.AddDays(1));
        Frames(2);
        Assert.Equal(2, product.purchaseCount);
        Choose(5);

        void Choose(int most)
        {
            // Six presses are more than either ceiling needs, so the count must stop by itself.
            // Press demands an interactable button, so plus has to stay pressable at the maximum.
            for (var i = 0; i < 6; i++) Press(popup, "BtnPlus");
            Assert.Equal(most, product.purchaseCount);
        }
    }

    /// <summary>His clicks put the receipt away, and then open what lies below.</summary>
    [Fact]
    public void Whoever_clicks_on_and_on_pays_for_nothing_that_came_up_meanwhile()
    {
        var product = new ShopProductData();
        product.InitData(ConsumeItemShop, ShopOffer.FindRow(ConsumeItemShop, Tea)!);
        var paid = 0;
        var popup = Offer();
        Frames(30);
        // The place is measured once. Later clicks go to the same spot and hit whatever popup lies
        // there by then.
        var pay = Hand.MiddleOf(popup, "Box/Foot/BtnPay");
        // The first click pays and brings up the next offer under the pointer; the other five must
        // not pay. The first offer took a click 30 frames after opening, yet the fifth click comes
        // some 40 frames after the second offer appeared. A fixed delay after opening is therefore
        // not enough: the popup has to wait for a pause in the clicking.
        for (var i = 0; i < 6; i++) ClickOn();
        Assert.Equal(1, paid);
        // After this pause the next click is meant, and it must pay.
        Frames(30);
        ClickOn();
        Assert.Equal(2, paid);

        UIShopBuyItemPopup Offer()
        {
            var popup = Global.UIManager.OpenUI<UIShopBuyItemPopup>(false)!;
            popup.SetData(product);
            // Each payment opens another offer, as if something new had come up while he was still
            // clicking.
            popup.confirmCallback = () =>
            {
                paid++;
                Offer();
            };
            return popup;
        }

        void ClickOn()
        {
            Hand.Click(pay);
            Frames(10);
        }
    }

    [Theory]
    [InlineData(DeviceLanguage.Korean, DailyPearls, true)]
    [InlineData(DeviceLanguage.Korean, DailyGold, false)]
    [InlineData(DeviceLanguage.English, DailyPearls, false)]
    public void Korean_players_are_told_that_what_pearls_buy_stays_bought(DeviceLanguage language, int id, bool isTold)
    {
        // Must be set before SetData, which decides whether the note is shown.
        Global.DataManager.Language = language;
        var product = new ShopProductData();
        product.InitData(CostShop, ShopOffer.FindRow(CostShop, id)!);
        var popup = Global.UIManager.OpenUI<UIShopBuyItemPopup>(false)!;
        popup.SetData(product);
        Assert.Equal(isTold, popup.Transform.Find("Box/Content/Final")!.Owner.ActiveSelf);
    }

    [Fact]
    public void Tabs_keep_what_can_be_had_again_and_drop_what_cannot()
    {
        Assert.Contains(ShopUtility.OffersOf(PackageShop, 50), static offer => offer.shopId == Bundle);
        // One purchase uses up the bundle for good, so it leaves its tab. The daily gold is used
        // up only for today and stays on the shelf.
        Player.purchase_limit =
        [
            new t_purchase_limit_character { category = PackageShop, shop_id = Bundle, count = 1, update_date = NetworkDevice.Now },
            new t_purchase_limit_character { category = CostShop, shop_id = DailyGold, count = 2, update_date = NetworkDevice.Now },
        ];
        Assert.DoesNotContain(ShopUtility.OffersOf(PackageShop, 50), static offer => offer.shopId == Bundle);
        Assert.False(ShopUtility.IsNew(PackageShop, 50));
        Assert.Contains(ShopUtility.OffersOf(CostShop, 22), static offer => offer.shopId == DailyGold);
        Assert.All(ShopUtility.OffersOf(CostShop, 22), static offer => Assert.Equal(0, offer.eventId));
    }

    [Fact]
    public void Whoever_asks_for_a_group_that_is_not_there_gets_the_first_of_its_tab()
    {
        var shop = Global.UIManager.OpenUIScene<UIShopScene>()!;
        // Gold is chosen first, so that ending up at Cash below proves a change and not just a
        // starting state.
        shop.SelectGoods(eCostType.Gold);
        Assert.True(shop.IsSelectedCostCategory(eCostType.Gold));
        // No group has the number -1, so the tab falls back to its first group.
        shop.SelectShopMenu(CostShop, -1);
        Assert.True(shop.IsSelectedCostCategory(eCostType.Cash));
    }

    [Fact]
    public void What_was_drawn_is_uncovered_and_can_be_drawn_again()
    {
        var shop = Global.UIManager.OpenUIScene<UIShopScene>()!;
        shop.SelectShopItem(GachaShop, Sweep);
        Frames(2);
        Press(shop.Owner.GetComponentsInChildren<ShopItemSlot>().Find(card => card.shopProductId == Sweep)!, "BtnBuy");
        Assert.Contains("Ten of these", Texts(Global.UIManager.GetUI<UIShopBuyItemPopup>()!));
        Press(Global.UIManager.GetUI<UIShopBuyItemPopup>()!, "BtnPay");
        FramesUntil(static () => Global.UIManager.GetCurScene() is UIShopGachaResultPage);
        var result = (UIShopGachaResultPage)Global.UIManager.GetCurScene()!;
        // Confirming while things still turn up must uncover the rest and leave the page open, as
        // the wait for ten slots shows.
        result.OnClick_Confirm();
        FramesUntil(() => result.Owner.GetComponentsInChildren<RewardItemSlot>().Count == 10);
        // The button may be there before it can be pressed, so both are waited for.
        FramesUntil(() => result.Owner.GetComponentsInChildren<Button>().Exists(static button => button.Name == "BtnAgain" && button.IsInteractable));
        Press(result, "BtnAgain");
        FramesUntil(() => Counter.Sold.Count == 2);
        Frames(2);
        // The second draw reuses the page that is already open instead of laying another over it.
        Assert.Same(result, Global.UIManager.GetCurScene());
        FramesUntil(() => result.Owner.GetComponentsInChildren<RewardItemSlot>().Count == 10);
    }

    [Fact]
    public void Whoever_was_called_away_while_things_turned_up_sees_them_all_and_can_go_on()
    {
        var product = new ShopProductData();
        product.InitData(GachaShop, ShopOffer.FindRow(GachaShop, Sweep)!);
        var result = Global.UIManager.OpenUIScene<UIShopGachaResultPage>()!;
        result.Initialize(product, new OutGame.RewardInfo { consumeItems = [.. Enumerable.Range(1, 10).Select(static count => new t_consume_item { item_id = 330001, count = count })] }, new OutGame.ShopGuardianGachaInfo());
        Frames(30);
        // Another scene covers the page in the middle of the uncovering.
        Global.UIManager.OpenUIScene<UIPetScene>();
        Global.UIManager.CloseScene(false, false);
        // All ten must be there at once on return, with no frames to catch up in.
        Assert.Equal(10, result.Owner.GetComponentsInChildren<RewardItemSlot>().Count);
        result.OnClick_Confirm();
        // The variable is never reassigned, so this relies on the component's equality treating a
        // destroyed page as null.
        FramesUntil(() => result == null);
    }

    [Fact]
    public void Each_thing_springs_up_also_in_the_next_draw_and_not_again_after_another_page()
    {
        var product = new ShopProductData();
        product.InitData(GachaShop, ShopOffer.FindRow(GachaShop, Sweep)!);
        var result = Global.UIManager.OpenUIScene<UIShopGachaResultPage>()!;
        // The second round uses the same page, so anything left over from the first draw would
        // show in its count.
        for (var draw = 0; draw < 2; draw++)
        {
            result.Initialize(product, new OutGame.RewardInfo { consumeItems = [.. Enumerable.Range(1, 3).Select(static count => new t_consume_item { item_id = 330001, count = count })] }, new OutGame.ShopGuardianGachaInfo());
            Assert.Equal(3, CountSprings(90));
        }
        Global.UIManager.OpenUIScene<UIPetScene>();
        Frames(5);
        Global.UIManager.CloseScene(false, false);
        // Coming back to the page shows the things at rest; a replay would count 3 again.
        Assert.Equal(0, CountSprings(60));

        int CountSprings(int frames)
        {
            // Sounds that already exist are left out, so an earlier draw is not counted again.
            var before = Scenes.FindComponents<UISoundObject>();
            HashSet<UISoundObject> heard = [];
            HashSet<RewardItemSlot> small = [];
            for (var i = 0; i < frames; i++)
            {
                Frames(1);
                heard.UnionWith(Scenes.FindComponents<UISoundObject>().Except(before).Where(static sound => sound.Name.EndsWith("reward", StringComparison.Ordinal)));
                // A slot seen below 0.9 of its size has sprung up. The sets hold each slot and
                // sound once, however many frames they last.
                small.UnionWith(result.Owner.GetComponentsInChildren<RewardItemSlot>().Where(static slot => slot.Transform.LocalScale.X < 0.9f));
            }
            // Every slot that springs must have its own sound, and no sound may come without one.
            Assert.Equal(heard.Count, small.Count);
            return small.Count;
        }
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void Another_draw_is_offered_only_while_there_is_one(int drawnToday, bool isOffered)
    {
        // One draw today already uses up this offer, so a count of 1 must take the button away.
        Player.purchase_limit = [new t_purchase_limit_character { category = GachaShop, shop_id = DailyLook, count = drawnToday, update_date = NetworkDevice.Now }];
        var product = new ShopProductData();
        product.InitData(GachaShop, ShopOffer.FindRow(GachaShop, DailyLook)!);
        var result = Global.UIManager.OpenUIScene<UIShopGachaResultPage>()!;
        result.Initialize(product, new OutGame.RewardInfo(), new OutGame.ShopGuardianGachaInfo());
        Frames(2);
        Assert.Equal(isOffered, result.Owner.GetComponentsInChildren<Button>().Exists(static button => button.Name == "BtnAgain"));
    }

    [Fact]
    public void Midnight_leaves_the_shelf_where_one_has_moved_it()
    {
        var shop = Global.UIManager.OpenUIScene<UIShopScene>()!;
        Frames(2);
        var shelf = shop.Owner.GetComponentsInChildren<UIShopGoodsPage>()[0].Owner.GetComponent<ScrollView>()!;
        shelf.VerticalPosition = 0;
        var place = shelf.Content.AnchoredPosition;
        // Makes sure that the shelf really moved. If everything fitted on it, the comparison at
        // the end would prove nothing.
        Assert.NotEqual(0, place.Y);
        // The event is raised by hand and the clock stays, so only the page's answer to it is
        // tested: it may rebuild its goods but must keep the scroll position.
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.DateChanged);
        Frames(2);
        Assert.Equal(place, shelf.Content.AnchoredPosition);
    }

    [Fact]
    public void A_subscription_pays_once_a_day_until_it_ends()
    {
        var today = NetworkDevice.Now.Date;
        // Read from the table, so the cases follow the shipped period.
        var days = TBL.Shop.MonthlyAmountShop.Map_[Breakfast].RewardPeriod;
        Player.monthly_amount_list = [new t_monthly_amount { monthly_amount_shop_id = Breakfast, purchase_date = today }];
        var shop = Global.UIManager.OpenUIScene<UIShopScene>()!;
        shop.SelectShopMenu(MonthlyAmountShop, 40);
        Frames(2);
        Press(shop, "BtnClaim");
        // The claim sets last_provide_date to today, which the case for day 0 depends on.
        FramesUntil(() => Counter.Paid.Count == 1);
        (int Day, eMonthlyAmountState State)[] cases =
        [
            (0, eMonthlyAmountState.AlreadyGetReward), (1, eMonthlyAmountState.GetReward), (days - 1, eMonthlyAmountState.GetReward), (days, eMonthlyAmountState.AvailablePurchase),
        ];
        // With a period of 30, days 0 to 29 belong to the subscription and day 30 offers it for
        // sale again. The purchase day counts as the first.
        foreach (var (day, state) in cases)
        {
            // One o'clock on day 1 is just 13 hours after the test's starting time, yet a new
            // share is due: dates count, not full days.
            NetworkDevice.SetNow(today.AddDays(day).AddHours(1));
            // The day stands on both sides so that a failure names its case.
            Assert.Equal((day, state), (day, ShopUtility.GetDailyRewardState(Breakfast)));
        }
        // When the last day's share is taken, the state tells of the coming end instead of a plain
        // reward already taken.
        Player.monthly_amount_list[0].last_provide_date = today.AddDays(days - 1);
        NetworkDevice.SetNow(today.AddDays(days - 1).AddHours(1));
        Assert.Equal(eMonthlyAmountState.MonthlyAmountExpiresSoon, ShopUtility.GetDailyRewardState(Breakfast));
    }

    [Fact]
    public void Vip_levels_tell_what_they_add()
    {
        Assert.Empty(VipEffects.Of(0));
        var lines = VipEffects.Of(1).ToList();
        Assert.Contains("Market fee: 4%", lines);
        Assert.Contains("Enchanting costs 5% less gold", lines);
        // No line may appear twice, and none may be empty or still hold an unfilled placeholder.
        Assert.Equal(lines.Count, lines.Distinct().Count());
        Assert.DoesNotContain(lines, static line => line.Contains('{') || line.Length == 0);
    }

    [Fact]
    public void A_turned_page_comes_to_rest_where_the_last_one_lay()
    {
        var scene = Global.UIManager.OpenUIScene<UIVIPScene>()!;
        Frames(2);
        var page = scene.Owner.GetComponentsInChildren<TweenPosition>()[0].Transform;
        // The resting place, noted before any page is turned.
        var rest = page.Position;
        Press(scene, "BtnAfter");
        Frames(1);
        // The new page comes in from the right.
        Assert.True(page.Position.X > rest.X);
        var effects = scene.Owner.GetComponentsInChildren<ScrollView>()[0];
        effects.VerticalPosition = 0;
        // Proves that the effects were scrolled; otherwise the reset below would pass without
        // doing anything.
        Assert.NotEqual(0, effects.Content.AnchoredPosition.Y);
        // Pressed while the first turn is still running. The page must end at its true resting
        // place, not at one picked up on the way.
        Press(scene, "BtnAfter");
        Frames(1);
        Assert.Equal(0, effects.Content.AnchoredPosition.Y);
        // Compared exactly, so the movement and the fading must finish on their end values, not
        // near them.
        FramesUntil(() => page.Position == rest && page.Owner.GetComponent<CanvasGroup>()!.Alpha == 1);
        // Level 1 tells of a 4% fee, so 3% shows that the text went on with the pages.
        Assert.Contains("Market fee: 3%", Texts(scene));
    }

    /// <summary>
    /// Holds whole texts, so an expected string must be all that one graphic shows. Equal texts
    /// fall together.
    /// </summary>
    private static HashSet<string> Texts(Component below) => [.. below.Owner.GetComponentsInChildren<TextGraphic>().Select(static text => text.Text)];
}
