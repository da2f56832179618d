/*
 * Plays through the popups that offer, price or refuse a journey to another zone, against a server
 * whose answers the test controls. Popups opened through `Offer` or `PayFor` report to
 * `_heard.Add`: true for going by portal or ticket, false for going on foot. `_heard` is thus the
 * ordered list of outcomes, and `_ferry.Asked` the ordered list of zones requested from the
 * server. A test opens a popup, clicks or lets frames pass, and compares both lists. Requests that
 * wait on `_ferry.Answer` hang until the test completes it, which it can do once only.
 */
using System.Globalization;
using DB;
using DB.game;
using Engine.UI;
using Game.Tests.Ui;
using MultiGame;
using Shared;

namespace Game.Tests.Features.Map;

public sealed class PortalPopupTests : MapHost
{
    /// <summary>
    /// The popups announce 30 s, which is 1800 frames at 60 a second; two more make sure that the
    /// last one has passed.
    /// </summary>
    private const int Ticket = 350001, Scroll = 350002, Countdown = 30 * 60 + 2, SeenAfter = 20;

    /// <summary>
    /// xUnit builds a new instance for each test, so outcomes never carry over from one test to the
    /// next.
    /// </summary>
    private readonly List<bool> _heard = [];
    private readonly Ferry _ferry = new();

    /// <summary>Whoever takes a portal stays here all the same, so that he can be offered the next.</summary>
    public PortalPopupTests()
    {
        // `Connect` is an iterator, so nothing in it runs until `Finish` steps through it.
        Finish(Connect());
        OwnPlayer.Current!.RemoveQXComponent<QXReturnTownComponent>();
    }

    /// <summary>
    /// Looked up afresh on each read, so it turns null once the popup is closed; a reference kept
    /// from `Offer` would not show that.
    /// </summary>
    private static UIUsePortalMsgPopup? Popup => Global.UIManager.GetUI<UIUsePortalMsgPopup>();

    [Fact]
    public void WhoDoesNotAnswerGoesAsHeWentTheLastTime()
    {
        Assert.Contains("You set out on foot in 30 s.", Texts(Offer(UpperTown)));
        // The first offer is left to run out, the second is answered with Return; both must end on
        // foot without a request to the server.
        Frames(Countdown);
        Offer(UpperTown);
        Frames(SeenAfter);
        Hand.Press(Key.Return);
        Assert.Equal([false, false], _heard);
        Assert.Empty(_ferry.Asked);

        // Completed before the click, and a completed task stays completed, so the later request
        // for `SaltFlats` gets the same success at once.
        _ferry.Answer.SetResult(eSERVER_ERROR.SUCCESS);
        Click(Offer(UpperTown), "BtnPortal");
        FramesUntil(() => _heard.Count == 3);
        UIUsePortalMsgPopup.Offer(SaltFlats, _heard.Add);
        Frames(1);
        Assert.Contains("You go to the ferry in 30 s.", Texts(Popup!));
        // After one journey by portal the same silence now means the portal, as the text has just
        // announced.
        Frames(Countdown);
        FramesUntil(() => _heard.Count == 4);
        Assert.Equal([false, false, true, true], _heard);
        Assert.Equal([UpperTown, SaltFlats], _ferry.Asked);
        Assert.False(Popup || Global.UIManager.IsNetworkCommunicationProgress());
    }

    [Fact]
    public void TheCountdownWaitsForTheServerAndGoesOnAfterARefusal()
    {
        Click(Offer(UpperTown), "BtnPortal");
        // `Answer` is still open, so the request hangs. A whole countdown goes by meanwhile, and
        // the asserts after the refusal show that it neither closed the popup nor reported
        // anything.
        Frames(Countdown);
        _ferry.Answer.SetResult(eSERVER_ERROR.FAILURE);
        FramesUntil(() => !Global.UIManager.IsNetworkCommunicationProgress());
        Assert.True(Popup && _heard.Count == 0);
        Frames(Countdown);
        Assert.Equal([false], _heard);
        // The second countdown ends on foot, so the refused request remains the only one.
        Assert.Single(_ferry.Asked);
    }

    [Fact]
    public void WithoutPointsOnlyTheWayOutOfATicketZoneIsFree()
    {
        // Ten points are spent, but the reset lies an hour back, so the entry no longer counts and
        // the offer reads 10/10. The same object is changed below to put the reset an hour ahead,
        // which gives 0/10.
        var used = new t_reset_date { type = eResetDateType.TransportationPoint, count = 10, reset_date = NetworkDevice.Now.AddHours(-1) };
        RecordHost.Player.reset_date_list.Add(used);
        Assert.Contains("10/10", Texts(Offer(UpperTown)));
        Hand.Press(Key.Escape);
        used.reset_date = NetworkDevice.Now.AddHours(1);
        Preferences.SetInt("GamePlay_ZoneMoveUse_DefaultType", 1);
        Assert.Contains("0/10", Texts(Offer(UpperTown)));
        Frames(Countdown);
        // With this preference and no points left, the countdown ends in the question of payment;
        // `Single` also proves that it was asked once only.
        Global.UIManager.CloseUI(Assert.Single(Scenes.FindComponents<UINotEnoughPortalMsgPopup>()), true);

        Global.GameManager.IngameSetting.IngameID = BellRock;
        Offer(UpperTown);
        Frames(Countdown);
        // Inside the ticket zone there is no walking, so the countdown has passed without closing
        // the offer. The portal still works with 0 points, and no request goes out.
        Assert.Null(Find(Popup!, "BtnWalk"));
        Click(Popup!, "BtnPortal");
        FramesUntil(() => _heard is [true]);
        Assert.Empty(_ferry.Asked);
    }

    [Fact]
    public void WhoHasNoPointsPaysWithScrollsOrPearls()
    {
        Assert.False(PayFor(UpperTown).Owner.GetComponentsInChildren<Button>().First(button => button.Name == "BtnScroll").Interactable);
        // The price popup has a countdown of its own, which also ends on foot.
        Frames(Countdown);
        Assert.Equal([false], _heard);

        RecordHost.Player.consume_inventory.Add(new t_consume_item { item_uid = 5, item_id = Scroll, count = 1 });
        var prices = PayFor(UpperTown);
        // This refusal meets only requests that await `Answer`. The scroll's request does not look
        // at it and succeeds, so one test can cover both outcomes.
        _ferry.Answer.SetResult(eSERVER_ERROR.NOT_ENOUGH_RESOURCE);
        Click(prices, "BtnOne");
        FramesUntil(() => Scenes.FindComponents<UIMsgPopupBase>().Any());
        Frames(SeenAfter);
        Hand.Press(Key.Return);
        // The one entry is the earlier walk: the refusal reported nothing, and the price popup
        // stays usable once the message is closed.
        Assert.Single(_heard);
        Click(prices, "BtnScroll");
        FramesUntil(() => !prices);
        // The popup is gone but the outcome is not yet reported; the waiting state must span that
        // gap.
        Frames(2);
        Assert.True(Global.UIManager.IsNetworkCommunicationProgress(), "A step would break off the way that is paid.");
        FramesUntil(() => _heard.Count == 2);
        Assert.False(Global.UIManager.IsNetworkCommunicationProgress());
        Assert.Equal([false, true], _heard);
        // One entry for the refused payment and one for the scroll.
        Assert.Equal([UpperTown, UpperTown], _ferry.Asked);
    }

    [Fact]
    public void NobodyIsSentOnFootFromAGuildhall()
    {
        (Global.GameManager.IngameSetting.WorldType, Global.GameManager.IngameSetting.IngameID) = (eWorldType.Guild, 1);
        Offer(UpperTown);
        // Neither the offer nor the price popup may end by itself here, so each gets its full
        // countdown and `_heard` must stay empty.
        Frames(Countdown);
        Assert.Null(Find(Popup!, "BtnWalk"));
        PayFor(UpperTown);
        Frames(Countdown);
        Assert.Empty(_heard);
    }

    [Fact]
    public void TheFallenPayForNoPortal()
    {
        OwnPlayer.Current!.AddQXComponent<BattleDeathComponent>();
        Level.Instance.BaseGameMgr!.OnNetCharacterDeath(OwnPlayer.Current!.NetworkSceneId, -1);
        // The handlers are called directly, and `SetOut` gets both callbacks wired to `_heard`, so
        // an empty list shows that none of the three ways led anywhere.
        PayFor(UpperTown).OnTapOnceRecovery();
        Offer(UpperTown).OnTapOk();
        Frames(1);
        ZoneTravel.SetOut(UpperTown, () => _heard.Add(false), _heard.Add);
        Assert.True(Popup == null && _ferry.Asked.Count == 0 && _heard.Count == 0);
    }

    [Fact]
    public void FromAFieldOneGoesBackToATownForAPointOrPaysOrWalks()
    {
        (Global.GameManager.IngameSetting.WorldType, Global.GameManager.IngameSetting.IngameID) = (eWorldType.HuntingField, SaltFlats);
        _ferry.Answer.SetResult(eSERVER_ERROR.SUCCESS);
        Click(OpenTowns(), "Upper Town");
        FramesUntil(() => Global.UIManager.GetUI<UIReturnTownPopup>() == null && !Global.UIManager.IsNetworkCommunicationProgress());
        Assert.Equal([UpperTown], _ferry.Asked);

        RecordHost.Player.reset_date_list.Add(new t_reset_date { type = eResetDateType.TransportationPoint, count = 10, reset_date = NetworkDevice.Now.AddHours(1) });
        var towns = OpenTowns();
        Assert.Contains("Ferry tokens: 0 / 10", Texts(towns));
        Assert.Contains("No ferry tokens left. At midnight you have all 10 again.", Texts(towns));
        Click(towns, "Lantern Quay");
        Assert.NotNull(Global.UIManager.GetUI<UINotEnoughPortalMsgPopup>());
        // Left unanswered, the question of payment ends in a walk to the chosen town, and the
        // server hears nothing new.
        Frames(Countdown);
        Assert.Equal((true, Harbour), (Walk.IsAutoMove, Walk.TargetZoneID));
        Assert.Single(_ferry.Asked);

        // Who waits for midnight pays nothing.
        towns = OpenTowns();
        // The reset was set one hour ahead; two hours later it has passed while the list stood
        // open, so the click goes straight to the server.
        NetworkDevice.SetNow(NetworkDevice.Now.AddHours(2));
        Click(towns, "Lantern Quay");
        FramesUntil(() => Global.UIManager.GetUI<UIReturnTownPopup>() == null && !Global.UIManager.IsNetworkCommunicationProgress());
        Assert.Equal([UpperTown, Harbour], _ferry.Asked);
    }

    [Fact]
    public void WhoStillChoosesHowToPayAtMidnightIsOfferedHisNewPoints()
    {
        _ferry.Answer.SetResult(eSERVER_ERROR.SUCCESS);
        PayFor(UpperTown);
        // Midnight closes the price popup and puts the ordinary offer in its place. The callback
        // given to `PayFor` must move along, or `_heard` would stay empty.
        NetworkDevice.SetNow(NetworkDevice.Now.Date.AddDays(1));
        Frames(2);
        Assert.Null(Global.UIManager.GetUI<UINotEnoughPortalMsgPopup>());
        Click(Popup!, "BtnPortal");
        FramesUntil(() => _heard is [true]);
        Assert.Equal([UpperTown], _ferry.Asked);
    }

    [Fact]
    public void AtMidnightAnOpenOfferCountsTheNewPoints()
    {
        (Global.GameManager.IngameSetting.WorldType, Global.GameManager.IngameSetting.IngameID) = (eWorldType.HuntingField, SaltFlats);
        var (offer, towns, today) = (Offer(Harbour), OpenTowns(), NetworkDevice.Now.Date);
        var fresh = Read();
        // The reset lies two days ahead: after one day the points are still spent, after two they
        // are back. `fresh` was read before this entry existed and is what the texts must return
        // to.
        RecordHost.Player.reset_date_list.Add(new t_reset_date { type = eResetDateType.TransportationPoint, count = 10, reset_date = today.AddDays(2) });
        Pass(1);
        // Two, because the offer and the list of towns each show the sentence once.
        Assert.Equal(2, Read().Count(static text => text == "No ferry tokens left. At midnight you have all 10 again."));
        Pass(2);
        Assert.Equal(fresh, Read());

        void Pass(int days)
        {
            NetworkDevice.SetNow(today.AddDays(days));
            Frames(2);
        }

        List<string> Read() => [.. Texts(offer), .. Texts(towns)];
    }

    [Fact]
    public void NobodyIsTakenToTheTownWhereHeIs()
    {
        var towns = Global.UIManager.OpenUI<UIReturnTownPopup>(false)!;
        Frames(1);
        Assert.Equal((false, true), (Texts(towns).Contains("Lantern Quay"), Texts(towns).Contains("Upper Town")));
    }

    [Fact]
    public void ATicketZoneLetsInWhoHasATicketWhileItIsOpen()
    {
        // A Monday, within the window from 20:00 to 22:00.
        SetClock("2027-01-04 21:00");
        Assert.True(UIUsePortalMsgPopup.CheckEntranceTicket(UpperTown));
        Assert.False(UIUsePortalMsgPopup.CheckEntranceTicket(BellRock));
        AssertTold("entrance ticket");
        Hand.Press(Key.Escape);

        RecordHost.Player.consume_inventory.Add(new t_consume_item { item_id = Ticket, count = 1 });
        Assert.Contains("Monday 20:00 to 22:00", Texts(Open(eWorldType.HuntingField, BellRock)));
        Click(Offer(BellRock), "BtnTicket");
        FramesUntil(() => _heard is [true]);

        Offer(BellRock);
        // The offer was opened while the zone was open. The clock is now a minute past closing, so
        // the hours must be checked again at the click.
        SetClock("2027-01-04 22:01");
        Click(Popup!, "BtnTicket");
        AssertTold("Open next: Tuesday 20:00 to 22:00");
        Assert.True(Popup == null && _heard.Count == 1 && _ferry.Asked.Count == 0);
    }

    [Fact]
    public void AWindowHoldsBothItsEndsAndCountsMidnightToTheEvening()
    {
        var friday = new DateTime(2027, 1, 8, 22, 0, 0);
        var window = new OpeningWindow(DayOfWeek.Friday, friday, friday.AddHours(2));
        // The window lasts 7200 s: its first and last second count as open, one second before or
        // after does not.
        Assert.Equal([false, true, true, false], ((int[])[-1, 0, 7200, 7201]).Select(seconds => window.Holds(friday.AddSeconds(seconds))));
        // Closing at midnight is told as 24:00 of the same day; only a later end, here 01:00,
        // names the next day.
        Assert.Equal("Friday 22:00 to 24:00", window.Describe());
        Assert.Equal("Friday 22:00 to Saturday 01:00", (window with { Closes = friday.AddHours(3) }).Describe());
    }

    private static void SetClock(string time) => NetworkDevice.SetNow(DateTime.Parse(time, CultureInfo.InvariantCulture));

    private System.Collections.IEnumerator Connect()
    {
        yield return Global.NetworkDevice.SetGameChannelRoomPrx(_ferry, localServer: true);
    }

    private UIReturnTownPopup OpenTowns()
    {
        Widget.OnTabReturnToCamp();
        Frames(1);
        return Global.UIManager.GetUI<UIReturnTownPopup>()!;
    }

    private UINotEnoughPortalMsgPopup PayFor(int zone)
    {
        // Opens the question of payment directly, without an offer before it, so it appears even
        // for a player who still has points.
        var prices = Global.UIManager.OpenUI<UINotEnoughPortalMsgPopup>(false)!;
        prices.Init(zone, _heard.Add);
        Frames(1);
        return prices;
    }

    private UIUsePortalMsgPopup Offer(int zone)
    {
        Global.UIManager.OpenUI<UIUsePortalMsgPopup>(false)!.Init(zone, _heard.Add);
        Frames(1);
        return Popup!;
    }

    /// <summary>A channel that answers when the test says so.</summary>
    private sealed class Ferry() : LocalMultiGameServerPrx(null, RecordHost.Player, new(), new())
    {
        public List<int> Asked { get; } = [];

        public TaskCompletionSource<eSERVER_ERROR> Answer { get; } = new();

        public override async ValueTask<TwowayResponseObject_UseTransportationPoint__> UseTransportationPoint(int zoneID)
        {
            // Noted before the wait, so a test can see the request while its answer is still open.
            Asked.Add(zoneID);
            return new() { ret__ = await Answer.Task };
        }

        public override async ValueTask<TwowayResponseObject_RecoveryOnceTransportationPoint__> RecoveryOnceTransportationPoint(int zoneID)
        {
            Asked.Add(zoneID);
            return new() { ret__ = await Answer.Task };
        }

        public override ValueTask<TwowayResponseObject_UseItemTransportation__> UseItemTransportation(int zoneID)
        {
            // Answers at once and does not depend on `Answer`.
            Asked.Add(zoneID);
            return ValueTask.FromResult(new TwowayResponseObject_UseItemTransportation__ { ret__ = eSERVER_ERROR.SUCCESS });
        }
    }
}
