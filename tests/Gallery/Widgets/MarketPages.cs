/*
 * Shows the market scene in its states: browsing, offers, filter, search, selling, collecting and
 * history. MarketPages.Open does the shared work: it fills the player's bag and records, registers
 * their own offers, puts a MarketStall in place of the game server and opens the scene on a tab.
 * The exhibits then act on that scene, mostly by pressing a named button. Frames are ticked during
 * opening so that answers and layout can settle before anything is pressed.
 */
using DB;
using DB.game;
using DB.trade;
using Engine;
using Engine.UI;
using Game;

namespace Gallery.Widgets;

[Exhibit("market", "What others offer, by kind")]
internal static class MarketPage
{
    public static void Build(Stage stage) => MarketPages.Open(stage);
}

[Exhibit("market-kinds", "The parts of a tab")]
internal static class MarketKinds
{
    /// <summary>
    /// Calls the toggle's handler directly with a null event instead of sending a click, so that
    /// handler has to be set by the time Open returns.
    /// </summary>
    public static void Build(Stage stage) =>
        MarketPages.Open(stage).Owner.GetComponentsInChildren<QXToggle>().First(static toggle => toggle.Name == "Kind").onPrePointerClick!(null!);
}

[Exhibit("market-offers", "The offers of one thing")]
internal static class MarketOffers
{
    public static void Build(Stage stage) => MarketPages.Open(stage).Owner.GetComponentInChildren<UITradeScene_Purchase>()!.ShowTradeItemList(MarketStall.TideGlass, 0, true);
}

[Exhibit("market-buying", "A question before something is bought")]
internal static class MarketBuying
{
    public static void Build(Stage stage)
    {
        // Builds on the offers exhibit, since the buy button to press belongs to an offer in its
        // list.
        MarketOffers.Build(stage);
        MarketPages.Press("BtnBuy");
    }
}

[Exhibit("market-filter", "Ranges of quality")]
internal static class MarketFilter
{
    public static void Build(Stage stage)
    {
        MarketPages.Open(stage);
        MarketPages.Press("BtnFilter");
    }
}

[Exhibit("market-search", "What has a name like this")]
internal static class MarketSearch
{
    public static void Build(Stage stage)
    {
        // The search word follows the language of the item names: the English word for English,
        // the Korean one for any other language. It must be in the field before the button is
        // pressed.
        MarketPages.Open(stage).Owner.GetComponentInChildren<InputField>()!.Text = Options.Language == "English" ? "sword" : "검";
        MarketPages.Press("BtnSearch");
    }
}

[Exhibit("market-selling", "What one could sell, and what one offers")]
internal static class MarketSelling
{
    public static void Build(Stage stage) => MarketPages.Open(stage, 1);
}

[Exhibit("market-guardians", "Guardians that one could sell")]
internal static class MarketGuardians
{
    public static void Build(Stage stage) => MarketPages.Open(stage, 1).Owner.GetComponentsInChildren<QXToggle>().First(static toggle => toggle.Name == "Guardians").IsOn = true;
}

[Exhibit("market-offering", "How many of something, and at which price")]
internal static class MarketOffering
{
    /// <summary>
    /// The popup is still hidden, so inactive objects are searched too. The bag has to hold a stack
    /// of TideGlass, or First throws.
    /// </summary>
    public static void Build(Stage stage) => MarketPages.Open(stage, 1).Owner.GetComponentInChildren<UITradeScene_RegistPopup>(includeInactive: true)!.Open(
        RecordHost.Player.consume_inventory.First(static stack => stack.item_id == MarketStall.TideGlass), 12);
}

[Exhibit("market-collecting", "What a sale brings")]
internal static class MarketCollecting
{
    public static void Build(Stage stage)
    {
        MarketPages.Open(stage, 1);
        MarketPages.Press("BtnCollect");
    }
}

[Exhibit("market-collecting-all", "What all sales bring")]
internal static class MarketCollectingAll
{
    public static void Build(Stage stage)
    {
        var page = MarketPages.Open(stage, 1);
        // Takes the last button of this name, where Press would take the first, which belongs to a
        // single sale. It does not ask whether the button is interactable.
        page.Owner.GetComponentsInChildren<Button>().Last(static button => button.Name == "BtnCollect").OnClick.Invoke();
    }
}

[Exhibit("market-taking-back", "A question before an offer is taken back")]
internal static class MarketTakingBack
{
    public static void Build(Stage stage)
    {
        MarketPages.Open(stage, 1);
        MarketPages.Press("BtnCancel");
    }
}

[Exhibit("market-history", "What one has bought and sold")]
internal static class MarketHistory
{
    public static void Build(Stage stage) => MarketPages.Open(stage, 2);
}

internal static class MarketPages
{
    public static UITradeScene Open(Stage stage, int tab = 0)
    {
        var screens = Missions.Start(stage);
        Client.Read<TBL.Trade.Loader>();
        Client.Read<TBL.VIP.Loader>();
        Client.Read<TBL.PlayerTable.Loader>();
        Client.Read<TBL.PlayerCreateTable.Loader>();
        Client.Read<TBL.ConstTable.Loader>();
        SampleBag.Fill(60);
        var player = RecordHost.Player;
        (player.character.character_uid, player.character.level) = (7, 20);
        // Nine guardians with uids and levels 1 to 9, whose ids go round 302, 303 and 304.
        player.guardianList = [.. Enumerable.Range(0, 9).Select(static number => GuardianPages.Make((ulong)number + 1, 302 + number % 3, (byte)(number + 1)))];
        player.cost = [new t_cost { type = eCostType.Gold, value = 12300 }, new t_cost { type = eCostType.BonusCash, value = 900 }];
        var now = NetworkDevice.Now;
        // One offer for each state a seller can meet here: a stack that is sold out and can be
        // collected, a sword on sale, a sword whose sale has expired, and a guardian whose sale
        // only begins in nine minutes. Their trade uids 1 to 4 are all different.
        ItemTradeManager.UpdateMyTradeList([], [MarketStall.Stack(1, 340, 25, eTradeStatus.SoldOut, now)], [MarketStall.Piece(2, 1200, eTradeStatus.Sale, now), MarketStall.Piece(3, 90, eTradeStatus.SaleExpire, now)],
            [new t_trade_guardian { trade_uid = 4, cost = 5000, id = 303, level = 4, sale_date = now.AddMinutes(9), sale_expire_date = now.AddDays(3), passive_level = new byte[2] }]);
        // Created after the player is set up, because the stall passes that player to its base
        // class. The returned value is dropped, and the ticks that follow give any work still
        // pending time to run.
        _ = Global.NetworkDevice.SetGameChannelRoomPrx(new MarketStall(), localServer: true);
        for (var frame = 0; frame < 10; frame++) Host.Current.Tick();
        var page = screens.OpenUIScene<UITradeScene>()!;
        page.SetTab(tab);
        // Setting the tab may start new requests, so a second round of ten frames runs before the
        // page goes back to the caller.
        for (var frame = 0; frame < 10; frame++) Host.Current.Tick();
        return page;
    }

    /// <summary>
    /// Searches the scene that is open now, so Open must have run. Buttons that cannot be pressed
    /// are passed over, which picks the first offer that allows the action; if none does, First
    /// throws.
    /// </summary>
    public static void Press(string button) =>
        Global.UIManager.GetCurScene()!.Owner.GetComponentsInChildren<Button>().First(found => found.Name == button && found.IsInteractable).OnClick.Invoke();
}
