/*
 * Shows the event scene, its separate event pages, the attendance board, the notices and the
 * coupon box, all over one made-up player. Start prepares everything they share: it reads tables,
 * fixes the clock, writes the player's progress and registers each row of the event table as an
 * event. The simple exhibits open their screen on the manager that Start returns. The others go
 * through Show, which opens the event scene and turns it to the first event of the wanted kind.
 */
using DB;
using DB.account;
using DB.game;
using Game;
using TBL.EventCalendar;
using TBL.EventReward;

namespace Gallery.Widgets;

[Exhibit("events", "All events; the first waits with a reward")]
internal static class EventPage
{
    public static void Build(Stage stage) => Events.Start(stage).OpenUIScene<UIEventRewardScene>();
}

[Exhibit("attendance", "The month, a week and a half of it")]
internal static class AttendanceBoard
{
    public static void Build(Stage stage) => Events.Start(stage).OpenUI<UIAttendancePopup>(true);
}

[Exhibit("event-notices", "What is told of when one comes in to play")]
internal static class EventNotices
{
    public static void Build(Stage stage) => Events.Start(stage).OpenUI<UIEventNotiPopup>(true);
}

[Exhibit("coupon", "A code that brings a letter")]
internal static class CouponPage
{
    public static void Build(Stage stage) => Events.Start(stage).OpenUI<UICouponRegistPopup>(true);
}

[Exhibit("event-playtime", "Play time")]
internal static class PlayTimeEvent
{
    public static void Build(Stage stage) => Events.Show(stage, eEventRewardType.SeasonalPlayTimeReward);
}

[Exhibit("event-first-purchase", "A reward for the first purchase")]
internal static class FirstPurchaseEvent
{
    public static void Build(Stage stage) => Events.Show(stage, eEventRewardType.FirstChargingReward);
}

[Exhibit("event-subscription", "What a package pays every day")]
internal static class SubscriptionEvent
{
    public static void Build(Stage stage) => Events.Show(stage, eEventRewardType.DefaultMonthlyAmountPackage);
}

[Exhibit("event-levels", "A package that pays for levels")]
internal static class LevelEvent
{
    public static void Build(Stage stage) => Events.Show(stage, eEventRewardType.DefaultLevelUpPackage);
}

[Exhibit("event-spending", "Rewards for what one spends")]
internal static class SpendingEvent
{
    public static void Build(Stage stage) => Events.Show(stage, eEventRewardType.SeasonalCumulativeCharging);
}

[Exhibit("event-ranking", "Who spends the most")]
internal static class RankingEvent
{
    public static void Build(Stage stage) => Events.Show(stage, eEventRewardType.SeasonalChargingRanking);
}

[Exhibit("event-plus-one", "Two for the price of one")]
internal static class PlusOneEvent
{
    public static void Build(Stage stage) => Events.Show(stage, eEventRewardType.SeasonalBuyPlusOne);
}

[Exhibit("event-link", "An event that leads elsewhere")]
internal static class LinkEvent
{
    public static void Build(Stage stage) => Events.Show(stage, eEventRewardType.EventLink);
}

internal static class Events
{
    /// <summary>
    /// Changes global state (clock, player record, event manager), so it has to run before a screen
    /// is opened. The order inside matters too: tables, then the clock, then the records dated from
    /// it, then the event manager.
    /// </summary>
    public static UIManager Start(Stage stage)
    {
        var screens = Quests.Start(stage);
        Client.Read<TBL.ContentsTable.Loader>();
        Client.Read<TBL.AttendanceReward.Loader>();
        Client.Read<TBL.EventReward.Loader>();
        Client.Read<TBL.EventCalendar.Loader>();
        Client.Read<TBL.Shop.Loader>();
        Client.Read<TBL.PlayerTable.Loader>();
        // Fixed so that the exhibits look the same on any day. Everything below that uses
        // NetworkDevice.Now depends on this line coming first.
        NetworkDevice.SetNow(new DateTime(2026, 12, 27, 18, 20, 0));
        Global.TimeManager.Initialize();
        var player = RecordHost.Player;
        (player.character.class_type, player.character.level) = (eCharacterClassType.Varnoth, 12);
        player.cost = [new t_cost { type = eCostType.Gold, value = 2300 }, new t_cost { type = eCostType.BonusCash, value = 140 }, new t_cost { type = eCostType.Cash, value = 260 }];
        // Year, month and day repeat the fixed clock by hand, so whoever moves the clock must
        // change them here as well.
        player.attendance = new t_attendance { year = 2026, month = 12, day = 27, continue_index = 9 };
        // Dated one day before the fixed clock, so the last visit was yesterday and today's is
        // still open.
        player.event_attendance = [new t_event_attendance { seasonal_attendance_id = 5001, continue_index = 2, date = NetworkDevice.Now.AddDays(-1) }];
        // Two play time events at different points: 1000 seconds is 16 minutes 40 seconds with one
        // step behind it, 9000 seconds is two and a half hours with the step left at its default.
        player.event_playtime = [new t_event_playtime { seasonal_play_time_id = 6001, accumulate_second = 1000, continue_index = 1 }, new t_event_playtime { seasonal_play_time_id = 6002, accumulate_second = 9000 }];
        player.event_charging_cash = [new t_event_cumulative_charging { seasonal_cumulative_charging_id = 7001, accumulate_value = 620, reward_list_no = 1 }];
        player.event_level_up = [new t_event_level_up_package { default_level_up_package_id = 3001, reward_step = 1 }];
        // Comes after the player's records are complete, so that a refresh that reads them finds
        // the values set above.
        Global.EventRewardManager.RefreshInfo();
        // Describe runs once for each row, so the event tables must have been read by now. Show
        // depends on this list, since it looks its event up there.
        Global.EventRewardManager.SetEventInfoList([.. Event.Array_.Select(Describe)]);
        return screens;
    }

    /// <summary>
    /// Goes from the kind to the first type row with that kind, then to the first registered event
    /// of that type, and opens its page by id. A kind without a type row makes First throw, and a
    /// type without an event fails at the null list or at index 0.
    /// </summary>
    public static void Show(Stage stage, eEventRewardType kind)
    {
        var page = Start(stage).OpenUIScene<UIEventRewardScene>()!;
        var type = EventType.Array_.First(row => row.EventRewardEnum == kind);
        page.OpenEventPage(Global.EventRewardManager.GetEventInfoList(type.EventTypeID)![0].event_id);
    }

    /// <summary>
    /// Turns a table row into the record the event manager takes. The dates do not come from the
    /// table: the window runs from midnight six days before the fixed day to midnight eight days
    /// after it, 14 days in all, so with the clock on the 27th it opens on the 21st and the present
    /// moment lies inside.
    /// </summary>
    private static t_event_manage_info Describe(Event row) => new()
    {
        event_id = row.EventID,
        event_type_id = row.EventTypeID,
        ref_event_id = row.RefEventID,
        event_title = row.Title,
        event_link_order = row.Order,
        is_event_on = row.OnType,
        event_start_time = NetworkDevice.Now.Date.AddDays(-6),
        event_end_time = NetworkDevice.Now.Date.AddDays(8),
        insert_popupimage_path = row.NoticeBanner,
        description_text = [.. row.Description],
    };
}
