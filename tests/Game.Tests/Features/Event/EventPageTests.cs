/*
 * Drives the event page and the monthly attendance window through days that change, windows that
 * close early and repeated presses. Run builds seasonal events and OpenAttendance opens the window
 * with today's record in place. The tests move the clock with NetworkDevice.SetNow and then tell
 * the event manager, since the pages show what the manager holds.
 */
using DB.account;
using Game.Tests.Features.Shop;

namespace Game.Tests.Features.Event;

public sealed class EventPageTests : ShopHost
{
    private const int FirstPearl = 10, Evenings = 50, Spending = 70;

    [Fact]
    public void Seasons_that_began_since_the_last_look_are_marked_and_the_page_opens_where_a_reward_waits()
    {
        var today = NetworkDevice.Now.Date;
        // This is the earlier look against which new seasons are measured. It has to come before
        // the clock moves: the two seasons that start at the next midnight then lie between this
        // look and the present, while the one from 30 days ago does not.
        GameNotificationManager.UpdateEventNotiInfo();
        NetworkDevice.SetNow(today.AddDays(1).AddHours(1));
        Global.EventRewardManager.SetEventInfoList([Run(FirstPearl, 1001, today.AddDays(-30))]);
        Counter.Events.AddRange([Run(FirstPearl, 1001, today.AddDays(-30)), Run(Evenings, 5001, today.AddDays(1)), Run(Spending, 7001, today.AddDays(1))]);
        Global.EventRewardManager.EventInfoChanged();
        var page = Global.UIManager.OpenUIScene<UIEventRewardScene>()!;
        Frames(5);
        // Single also proves that no second page is active beside the attendance page.
        Assert.IsType<UIEventRewardSeasonalAttendancePage>(page.Owner.GetComponentsInChildren<UIEventRewardBasePage>().Single(static shown => shown.Owner.Active));
        Assert.Equal([Evenings, Spending], page.Owner.GetComponentsInChildren<EventTab>().Where(static tab => tab.HasDot).Select(static tab => (int)tab.EventId.Value));
    }

    /// <summary>The answer comes after the window has gone.</summary>
    [Fact]
    public void The_days_reward_counts_as_taken_also_for_who_closes_the_window_at_once()
    {
        var window = OpenAttendance();
        var heard = 0;
        // The listener is added before the press, so that the count covers every notice the claim
        // causes.
        Global.EventTriggerManager.AddListener(_ => heard++, QXEventTriggerType.AttendanceInfoChange);
        window.GetComponentInChildren<UIAttendanceSlot>()!.GetComponentInChildren<RewardItemSlot>()!.onClickSlotCallback!(null!);
        // No frame runs between press and close, so the answer finds no window. The record must
        // still be updated and the change announced exactly once.
        window.OnClose(true);
        Frames(5);
        Assert.Equal((true, 1), (Player.attendance.is_reward, heard));
    }

    [Fact]
    public void The_days_reward_is_asked_for_once_however_quickly_it_is_pressed()
    {
        var window = OpenAttendance();
        var day = window.GetComponentInChildren<UIAttendanceSlot>()!.GetComponentInChildren<RewardItemSlot>()!;
        for (var i = 0; i < 10; i++)
        {
            // The null check lets the loop go on if the slot no longer has a callback.
            day.onClickSlotCallback?.Invoke(null!);
            Frames(1);
        }
        // Ten presses, one frame apart, leave a single claim.
        Assert.Equal([0], Counter.DaysClaimed);
    }

    /// <summary>The day begins while the shop lies over the page.</summary>
    [Fact]
    public void Whoever_comes_back_to_the_events_finds_those_of_the_new_day()
    {
        var today = NetworkDevice.Now.Date;
        // The second event starts at the coming midnight and so is not running when the page
        // opens.
        Global.EventRewardManager.SetEventInfoList([Run(FirstPearl, 1001, today.AddDays(-30)), Run(Evenings, 5001, today.AddDays(1))]);
        var page = Global.UIManager.OpenUIScene<UIEventRewardScene>()!;
        Global.UIManager.OpenUIScene<UIShopScene>();
        NetworkDevice.SetNow(today.AddDays(1).AddHours(1));
        // Moving the clock is not enough: the manager takes up events that have begun only when
        // told to update. This happens while the page is covered, so the tabs must be brought up
        // to date on return.
        Global.EventRewardManager.UpdateEventInfo();
        Global.UIManager.CloseScene(false, false);
        Assert.Equal([FirstPearl, Evenings], page.Owner.GetComponentsInChildren<EventTab>().Select(static tab => (int)tab.EventId.Value));
    }

    /// <summary>
    /// One number serves as both event and type id, which lets the tests find tabs by kind. Each
    /// event lasts 60 days, so one that began 30 days ago is still running on the following day.
    /// </summary>
    private static t_event_manage_info Run(int kind, int row, DateTime from) => new()
    {
        event_id = kind,
        event_type_id = kind,
        ref_event_id = row,
        is_event_on = eEventOnType.Seasonal,
        event_start_time = from,
        event_end_time = from.AddDays(60),
        description_text = [],
        insert_image_path = "",
        insert_popupimage_path = "",
        insert_popup_link_url = "",
    };

    /// <summary>The board of the month, with today's reward still to be taken.</summary>
    private UIAttendancePopup OpenAttendance()
    {
        var today = NetworkDevice.Now;
        // Replaced before the window opens, and dated by the game's clock, so that the record
        // belongs to the current day.
        Player.attendance = new() { year = today.Year, month = today.Month, day = today.Day };
        var window = Global.UIManager.OpenUI<UIAttendancePopup>(true)!;
        Frames(5);
        return window;
    }
}
