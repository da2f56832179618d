/*
 * Plays through the market page as a player would, by pressing its buttons and reading its texts.
 * Open shows the page on a tab and waits for its first answers, and the other helpers find rows,
 * choose an item, fill in the number pad and close messages. What the player owns or has on sale
 * is set before the page is opened. Results are checked on the page and in the requests that the
 * proxy has noted.
 */
using DB;
using DB.game;
using DB.trade;
using Engine.UI;
using Shared;

namespace Game.Tests.Features.Trade;

public sealed class MarketTests : MarketHost
{
    /// <summary>
    /// Pairs words from the expected message with the action that causes it. The actions run inside
    /// the test, when the player is already set up. One swaps the stack for an item that cannot be
    /// traded, and the other fills the list with ten sold offers, which count towards the limit
    /// although they are no longer on sale.
    /// </summary>
    public static TheoryData<string, Action> Obstacles => new()
    {
        { "cannot be traded", static () => Player.consume_inventory = [new t_consume_item { item_uid = 5, item_id = Broth, count = 1 }] },
        { "10 things", static () => ItemTradeManager.UpdateMyTradeList([], [.. Enumerable.Range(1, 10).Select(static uid => Stack((ulong)uid, 1, 1, eTradeStatus.SoldOut))], [], []) },
    };

    [Fact]
    public void One_finds_a_thing_sees_its_offers_and_buys_one()
    {
        // One short of the 1000 that the second offer costs. With exactly 1000, further down, the
        // purchase goes through.
        Have(eCostType.BonusCash, 999);
        var page = Open();
        Assert.Contains("15,000", Texts(page));
        Buying(page).ShowTradeItemList(TideGlass, 0, true);
        Frames(2);
        Assert.Superset(new HashSet<string> { "125.00", "500", "333.33", "1,000" }, Texts(page));

        // Index 1 is the second offer, number 2 for 1000.
        Press(Row<TradeOfferRow>(page, 1), "BtnBuy");
        Frames(2);
        Assert.Contains("shop", Told);
        Have(eCostType.BonusCash, 1000);
        CloseMessages();
        Press(Row<TradeOfferRow>(page, 1), "BtnBuy");
        Frames(2);
        Press(page.Owner.GetComponentInChildren<UITradeScene_PurchaseConfirmPopup>()!, "BtnBuy");
        Frames(3);
        // The purchase comes straight after the first list, so the attempt without enough money
        // sent nothing. The list is then fetched again to show what is left.
        Assert.Equal(["stacks of 340004 from 0", "buy 2 for 1000", "stacks of 340004 from 0"], Market.Asked.TakeLast(3));
        Assert.NotNull(Global.UIManager.GetUI<UICommonRewardPopup>());
    }

    [Fact]
    public void An_answer_that_comes_after_the_next_question_changes_nothing()
    {
        var page = Open();
        var late = new TaskCompletionSource();
        // Queued only after the page has opened, since a question from the opening would otherwise
        // take the delay. It holds back the list of stacks, while the item list asked for next is
        // answered at once.
        Market.Delays.Enqueue(late.Task);
        Buying(page).ShowTradeItemList(TideGlass, 0, true);
        Buying(page).ShowItemList();
        Frames(2);
        // Lets the old answer through once the page has moved on. No offer row may appear.
        late.SetResult();
        Frames(2);
        Assert.Null(page.Owner.GetComponentInChildren<TradeOfferRow>());
        Assert.Contains("15,000", Texts(page));
    }

    [Theory]
    [MemberData(nameof(Obstacles))]
    public void What_cannot_be_offered_says_why(string words, Action spoil)
    {
        // Starts from a stack that could be offered, and then lets the case spoil one thing. Both
        // must be done before the page opens.
        Player.consume_inventory = [new t_consume_item { item_uid = 5, item_id = TideGlass, count = 1 }];
        spoil();
        var page = Open(1);
        ChooseFirst(page, "Supplies");
        Assert.Contains(words, Told);
        Assert.Null(page.Owner.GetComponentInChildren<UITradeScene_RegistPopup>());
    }

    [Fact]
    public void Each_guardian_of_a_group_shows_and_leads_to_what_all_of_them_have()
    {
        var page = Open();
        page.Owner.GetComponentsInChildren<QXToggle>().First(static toggle => Texts(toggle).Contains("Guardians")).onPrePointerClick!(null!);
        Frames(2);
        Row<TradeChoiceRow>(page, 1).Owner.GetComponent<Button>()!.OnClick.Invoke();
        Frames(3);
        // Finds the group by its lowest price, 54. The count beside it must be the sum of both
        // guardians' offers, 2 + 1 = 3.
        var kind = page.Owner.GetComponentsInChildren<TradeKindRow>().First(static row => Texts(row).Contains("54"));
        Assert.Contains("3", Texts(kind));
        kind.Owner.GetComponent<Button>()!.OnClick.Invoke();
        Frames(3);
        // Each that can be traded costs what its number makes.
        Assert.Equal(["302", "303", "304", "305"], Texts(page).Where(static text => text is ['3', '0', _]).Order());
    }

    [Fact]
    public void Whoever_finds_a_guardian_by_its_name_sees_under_which_tab_it_is()
    {
        var page = Open();
        // Goes straight to a guardian without touching the tabs, so the toggle has to follow by
        // itself.
        Buying(page).ShowTradeGuardianList(300, 0, true);
        Frames(2);
        Assert.True(page.Owner.GetComponentsInChildren<QXToggle>().First(static toggle => Texts(toggle).Contains("Guardians")).IsOn);
    }

    [Fact]
    public void A_guardian_is_compared_with_its_own_grade()
    {
        // The proxy prices each guardian at its number, so 303 shows that no lower one was asked
        // about. Had 302 been included, the lowest price would be 302.
        var lowest = ItemTradeManager.FindLowestPrice(null, new t_guardian { id = Wick });
        Frames(2);
        Assert.Equal(Wick, lowest.GetAwaiter().GetResult());
    }

    [Fact]
    public void A_part_of_a_stack_is_offered_at_a_price_within_the_bounds()
    {
        Player.consume_inventory = [new t_consume_item { item_uid = 5, item_id = TideGlass, count = 30 }];
        var page = Open(1);
        ChooseFirst(page, "Supplies");
        // The pad first asks how many of the 30 to offer.
        Confirm(3);
        var window = page.Owner.GetComponentInChildren<UITradeScene_RegistPopup>()!;
        // What one costs in the cheapest stack.
        Assert.Contains("125.00", Texts(window));
        // No price has been entered yet, so the offer is held back with a message about the
        // minimum.
        Press(window, "BtnOffer");
        Frames(2);
        Assert.Contains("at least", Told);
        CloseMessages();
        Press(window, "BtnPrice");
        Frames(2);
        // The price is for the whole offer: 1000 for 3 pieces shows as 333.33 each.
        Confirm(1000);
        Assert.Contains("333.33", Texts(window));
        Press(window, "BtnOffer");
        Frames(3);
        Assert.Equal("offer 3 for 1000", Market.Asked[^1]);
        Assert.False(window.IsShown);
        Assert.Contains("On sale", Texts(page));
        // The answer brings the new offer but no new count for the stack, and the game does not
        // subtract the 3 by itself.
        Assert.Equal(30, Player.consume_inventory[0].count);
    }

    [Fact]
    public void Collecting_all_goes_on_after_a_refusal()
    {
        // Two offers are sold and the third is still on sale, so only two can be collected.
        ItemTradeManager.UpdateMyTradeList([], [Stack(1, 1999, 1, eTradeStatus.SoldOut), Stack(2, 100, 1, eTradeStatus.SoldOut), Stack(3, 100, 1)], [], []);
        var page = Open(1);
        page.Owner.GetComponentsInChildren<Button>().Last(static button => button.Name == "BtnCollect").OnClick.Invoke();
        Frames(2);
        var window = page.Owner.GetComponentInChildren<UITradeScene_SaleCalcAllPopup>()!;
        // The sum after the fee: 1999 - 99 = 1900 and 100 - 5 = 95, together 1,995.
        Assert.Contains("1,995", Texts(window));
        // Only the first collection takes this refusal, so the second one succeeds.
        Market.Refusals.Enqueue(eSERVER_ERROR.TRADE_REWARD_COST_OVERFLOW);
        Press(window, "BtnCollect");
        Frames(4);
        Assert.Equal(2, Market.Asked.Count(static question => question.StartsWith("collect")));
        // One of the three is gone. The refused one and the one on sale remain.
        Assert.Equal(2, ItemTradeManager.TradeList.Count);
        Assert.False(window.IsShown);
    }

    [Fact]
    public void The_back_key_closes_the_window_in_front_and_then_the_market()
    {
        var page = Open();
        Buying(page).ShowTradeItemList(TideGlass, 0, true);
        Frames(2);
        Press(page, "BtnFilter");
        // Closes only the filter, and the offers behind it stay.
        page.OnBackButton();
        Assert.Null(page.Owner.GetComponentInChildren<UITradeScene_FilterPopup>());
        Assert.NotNull(page.Owner.GetComponentInChildren<TradeOfferRow>());
        Press(page, "BtnClass");
        Assert.NotNull(page.Owner.GetComponentInChildren<TradeChoices>());
        page.OnBackButton();
        Assert.Null(page.Owner.GetComponentInChildren<TradeChoices>());
        // Leaves time for a page that had wrongly begun to close to disappear.
        Frames(60);
        Assert.True(page);
        page.OnBackButton();
        // Closing the page itself takes some frames, so the test waits for it.
        FramesUntil(() => page == null);
    }

    [Fact]
    public void A_long_list_of_choices_stays_on_the_page()
    {
        var page = Open();
        Press(page, "BtnClass");
        Frames(2);
        var list = page.Owner.GetComponentInChildren<TradeChoices>()!.Rect;
        // List and page have their own local coordinates, so the lower edges are compared in world
        // space. The list may not reach below the page.
        Assert.InRange(list.ToWorld(new System.Numerics.Vector3(0, list.Min.Y, 0)).Y, page.Rect.ToWorld(new System.Numerics.Vector3(0, page.Rect.Min.Y, 0)).Y, 0);
    }

    /// <summary>
    /// Tab 0 is for buying, and tab 1 for offering one's own things. Three frames let the first
    /// answers arrive.
    /// </summary>
    private UITradeScene Open(int tab = 0)
    {
        var page = Global.UIManager.OpenUIScene<UITradeScene>()!;
        page.SetTab(tab);
        Frames(3);
        return page;
    }

    private static UITradeScene_Purchase Buying(UITradeScene page) => page.Owner.GetComponentInChildren<UITradeScene_Purchase>()!;

    /// <summary>
    /// Counts in the order of the tree and throws if there are too few rows, so the rows must have
    /// been loaded.
    /// </summary>
    private static T Row<T>(Component page, int index) where T : Component => page.Owner.GetComponentsInChildren<T>()[index];

    /// <summary>
    /// Finds the tab by its object name and clicks the first slot below it, so the inventory must
    /// hold something of that kind.
    /// </summary>
    private void ChooseFirst(UITradeScene page, string tab)
    {
        page.Owner.GetComponentsInChildren<QXToggle>().First(toggle => toggle.Name == tab).IsOn = true;
        Frames(3);
        page.Owner.GetComponentInChildren<UIPInvenItemSlot>()!.Owner.GetComponentInChildren<ItemSlot>()!.Owner.GetComponent<Button>()!.OnClick.Invoke();
        Frames(2);
    }

    /// <summary>
    /// Needs an open number pad. The button is found by part of its name.
    /// </summary>
    private void Confirm(int number)
    {
        var pad = Global.UIManager.GetUI<UINumberPadPopup>()!;
        pad.SetNumber(number);
        pad.Owner.GetComponentsInChildren<Button>().First(static button => button.Name.Contains("Ok") || button.Name.Contains("Confirm")).OnClick.Invoke();
        Frames(2);
    }

    private void CloseMessages()
    {
        foreach (var message in Scenes.FindComponents<UIMsgPopupBase>()) message.OnClose(true);
        Frames(2);
    }
}
