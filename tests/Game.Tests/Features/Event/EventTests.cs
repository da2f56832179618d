/*
 * Checks EventRewardInfoManager and the attendance window's reminder against a fixed clock. The
 * constructor gives each kind of event an event type and fills the reward tables under the number
 * 7, which Run and the player's records refer to. A test writes the player's progress, calls
 * RefreshInfo, hands over the running events with SetEventInfoList and then asks for rewards,
 * events or play time. The manager is shared through Global, so each test sets the list it needs.
 */
using DB;
using DB.account;
using DB.game;
using Protocol.Tests.Tables;
using TBL.AttendanceReward;
using TBL.EventReward;
using Kind = eEventRewardType;

namespace Game.Tests.Features.Event;

/// <summary>Which events run, and whether something waits there.</summary>
public sealed class EventTests : GameHost
{
    /// <summary>
    /// Noon leaves room on both sides for tests that stay within the day or cross midnight.
    /// </summary>
    private static readonly DateTime s_now = new(2031, 5, 17, 12, 0, 0);

    public EventTests()
    {
        // The type id is the enum value plus one. Run and the lookup by type add the same one, so
        // the three must change together.
        Rows.Set<EventType>([.. Enum.GetValues<Kind>().Select(static kind => $"EventTypeID={(int)kind + 1} EventRewardEnum={kind}")]);
        Rows.Set<SeasonalAttendance>("SeasonalAttendanceID=7 RefSeasonalAttendanceRewardGroupID=1");
        Rows.Set<SeasonalAttendanceRewardInfo>("SeasonalAttendanceRewardInfoID=1 SeasonalAttendanceRewardGroupID=1", "SeasonalAttendanceRewardInfoID=2 SeasonalAttendanceRewardGroupID=1");
        Rows.Set<SeasonalPlayTime>("SeasonalPlayTimeID=7 RefSeasonalPlayTimeRewardGroupID=1 PlayTimeAccumulationType=Total");
        // The steps are reached at 30 minutes, 1800 seconds, and at 1 hour, 3600 seconds.
        Rows.Set<SeasonalPlayTimeRewardInfo>(
            "SeasonalPlayTimeRewardInfoID=1 SeasonalPlayTimeRewardGroupID=1 PlayTimeAccumulationCheckType=Minute PlayTimeAccumulationCheckValue=30",
            "SeasonalPlayTimeRewardInfoID=2 SeasonalPlayTimeRewardGroupID=1 PlayTimeAccumulationCheckType=Hour PlayTimeAccumulationCheckValue=1");
        Rows.Set<SeasonalCumulativeCharging>("SeasonalCumulativeChargingID=7 RefSeasonalCumulativeChargingGroupID=1");
        Rows.Set<CumulativeChargingRewardInfo>("SeasonalCumulativeChargingInfoID=1 SeasonalCumulativeChargingGroupID=1 ChargingAccumulationValue=100");
        Rows.Set<DefaultLevelUpPackage>("DefaultLevelUpPackageID=7 DefaultLevelUpPackageInfoGroupID=1");
        Rows.Set<DefaultLevelUpPackageRewardInfo>("DefaultLevelUpPackageInfoID=1 DefaultLevelUpPackageInfoGroupID=1 NeedLevel=10");
        NetworkDevice.SetNow(s_now);
    }

    /// <summary>
    /// The state texts are read by the test, not just shown: their beginnings, endings and numbers
    /// decide which records the player gets. A new text has to fit those checks.
    /// </summary>
    public static TheoryData<string, Kind, bool> Rewards => new()
    {
        { "nothing bought", Kind.FirstChargingReward, false },
        { "bought", Kind.FirstChargingReward, true },
        { "bought and taken", Kind.FirstChargingReward, false },
        { "no package", Kind.DefaultLevelUpPackage, false },
        { "level 9", Kind.DefaultLevelUpPackage, false },
        { "level 10", Kind.DefaultLevelUpPackage, true },
        { "level 10, all taken", Kind.DefaultLevelUpPackage, false },
        { "never came", Kind.SeasonalAttendanceReward, true },
        { "came today", Kind.SeasonalAttendanceReward, false },
        { "came yesterday at midnight", Kind.SeasonalAttendanceReward, true },
        { "came a month ago", Kind.SeasonalAttendanceReward, true },
        { "came for all", Kind.SeasonalAttendanceReward, false },
        { "1799 seconds", Kind.SeasonalPlayTimeReward, false },
        { "1800 seconds", Kind.SeasonalPlayTimeReward, true },
        { "1800 seconds, first taken", Kind.SeasonalPlayTimeReward, false },
        { "3600 seconds, first taken", Kind.SeasonalPlayTimeReward, true },
        { "spent 99", Kind.SeasonalCumulativeCharging, false },
        { "spent 100", Kind.SeasonalCumulativeCharging, true },
        { "spent 100, taken", Kind.SeasonalCumulativeCharging, false },
    };

    private static EventRewardInfoManager Manager => Global.EventRewardManager;

    [Theory]
    [MemberData(nameof(Rewards))]
    public void A_reward_waits_when_it_is_reached_and_not_taken(string state, Kind kind, bool waits)
    {
        var player = RecordHost.Player;
        // Just the texts that start with "level 10" give level 10, the level the package needs;
        // all others give 9.
        player.character.level = (short)(state.StartsWith("level 10") ? 10 : 9);
        // "nothing bought" does not start with "bought" and so leaves the list empty.
        player.event_first_purchase = state.StartsWith("bought") ? [new t_event_first_purchase { first_charging_id = 7, is_purchase = true, is_reward = state.EndsWith("taken") }] : [];
        // The group has one reward, so step 1 means that all are taken.
        player.event_level_up = state.StartsWith("level") ? [new t_event_level_up_package { default_level_up_package_id = 7, reward_step = (short)(state.EndsWith("taken") ? 1 : 0) }] : [];
        // Yesterday's visit is at 23:59:59, barely twelve hours before now, so the calendar day
        // counts and not a span of 24 hours. The visit a month ago falls on the same day number,
        // 17, so comparing day numbers alone would fail. "came for all" lies three days back with
        // both rewards taken, so the full board and not the date stops it.
        player.event_attendance = state switch
        {
            "came today" => [Came(s_now.Date, 1)],
            "came yesterday at midnight" => [Came(s_now.Date.AddSeconds(-1), 1)],
            "came a month ago" => [Came(s_now.AddMonths(-1), 1)],
            "came for all" => [Came(s_now.AddDays(-3), 2)],
            _ => [],
        };
        // The seconds are the first four characters, so such a text must begin with a number of
        // four digits. With the first step taken, 1800 seconds are no longer enough and 3600 reach
        // the second.
        player.event_playtime = state.Contains("seconds") ? [new t_event_playtime { seasonal_play_time_id = 7, accumulate_second = int.Parse(state[..4]), continue_index = state.EndsWith("taken") ? 1 : 0 }] : [];
        // One reward stands at 100: 99 falls short, and list number 1 marks it as taken.
        player.event_charging_cash = state.StartsWith("spent") ? [new t_event_cumulative_charging { seasonal_cumulative_charging_id = 7, accumulate_value = state.Contains("100") ? 100 : 99, reward_list_no = (short)(state.EndsWith("taken") ? 1 : 0) }] : [];
        // The player's lists were replaced above, so the manager has to read them again before it
        // is asked.
        Manager.RefreshInfo();
        Manager.SetEventInfoList([Run(1, kind)]);
        // Event 1 is the only one in the list, so the general question and the one for this event
        // must agree.
        Assert.Equal((waits, waits), (Manager.HasReward(), Manager.HasReward(kind, 1, -1)));
    }

    [Fact]
    public void Events_run_from_their_first_moment_to_their_last()
    {
        // Both ends count: event 1 starts and event 2 ends at this very moment, and both run.
        // Event 3 is one second too early and event 4 one second too late. Event 5 has fitting
        // dates but is switched off.
        Manager.SetEventInfoList(
        [
            Run(1, Kind.EventLink, s_now, s_now.AddDays(1)), Run(2, Kind.EventLink, s_now.AddDays(-1), s_now), Run(3, Kind.EventLink, s_now.AddSeconds(1), s_now.AddDays(1)),
            Run(4, Kind.EventLink, s_now.AddDays(-1), s_now.AddSeconds(-1)), Run(5, Kind.EventLink, on: eEventOnType.NotUse), Run(6, Kind.EventLink, on: eEventOnType.UnSeasonal),
        ]);
        Assert.Equal([1, 2, 6], Manager.GetEventInfoList((int)Kind.EventLink + 1)!.Select(static info => (int)info.event_id.Value));
        // What begins during the day comes with the next one.
        NetworkDevice.SetNow(s_now.AddHours(1));
        Assert.Null(Manager.GetEventInfo(3));
        // The events are sorted by the clock anew: number 3 comes in, and number 2, which ended an
        // hour ago, drops out.
        Manager.UpdateEventInfo();
        Assert.Equal((true, null), (Manager.GetEventInfo(3) != null, Manager.GetEventInfo(2)));
    }

    [Fact]
    public void Time_before_an_event_does_not_count_and_another_kind_of_the_same_number_changes_nothing()
    {
        RecordHost.Player.event_playtime = [new t_event_playtime { seasonal_play_time_id = 7, accumulate_second = 600 }];
        Manager.RefreshInfo();
        // Both events refer to number 7. The link event starts five minutes after the refresh, but
        // it is of another kind and must take nothing off the 600 seconds.
        Manager.SetEventInfoList([Run(1, Kind.EventLink, s_now.AddMinutes(5), s_now.AddDays(1)), Run(2, Kind.SeasonalPlayTimeReward)]);
        NetworkDevice.SetNow(s_now.AddHours(2));
        Assert.Equal(600, Manager.CalculateAccumulationSecond(eEventResetType.Total, 7));
        // Now the play time event itself starts five minutes after the refresh, and those 300
        // seconds are taken off: 600 - 300 = 300.
        Manager.SetEventInfoList([Run(2, Kind.SeasonalPlayTimeReward, s_now.AddMinutes(5), s_now.AddDays(1))]);
        Assert.Equal(300, Manager.CalculateAccumulationSecond(eEventResetType.Total, 7));
        // Somebody may have played less than the time since then.
        Manager.SetEventInfoList([Run(2, Kind.SeasonalPlayTimeReward, s_now.AddHours(1), s_now.AddDays(1))]);
        // An hour would take 3600 from 600; the result stops at 0 instead of going below.
        Assert.Equal(0, Manager.CalculateAccumulationSecond(eEventResetType.Total, 7));
    }

    [Theory]
    [InlineData(4, 30, 2, true, true)]
    [InlineData(5, 16, 0, true, true)]
    [InlineData(5, 17, 0, true, false)]
    [InlineData(5, 17, 1, false, true)]
    [InlineData(5, 16, 2, true, false)]
    [InlineData(5, 16, 3, false, false)]
    public void The_day_waits_until_it_is_taken_and_the_board_is_full(int month, int day, int index, bool isTaken, bool waits)
    {
        // Row 4 belongs to month group 6, so May has a board of three. Index 2 taken on 16 May is
        // therefore the last and nothing waits, while the same index taken on 30 April is followed
        // by a new month's board. Index 0 taken on 17 May has to wait for tomorrow.
        Rows.Set<DailyAttendanceReward>("ID=1", "ID=2", "ID=3", "ID=4 MonthGroup=6");
        RecordHost.Player.attendance = new t_attendance { year = 2031, month = month, day = day, continue_index = index, is_reward = isTaken };
        Assert.Equal(waits, UIAttendancePopup.IsRemainRewardAttendance());
    }

    private static t_event_attendance Came(DateTime date, int taken) => new() { seasonal_attendance_id = 7, date = date, continue_index = taken };

    /// <summary>
    /// Without dates an event runs from a day before the fixed time to a day after. The reference
    /// is 7 for each kind, so every table needs its row under that number.
    /// </summary>
    private static t_event_manage_info Run(int id, Kind kind, DateTime? from = null, DateTime? end = null, eEventOnType on = eEventOnType.Seasonal) => new()
    {
        event_id = id,
        event_type_id = (int)kind + 1,
        ref_event_id = 7,
        is_event_on = on,
        event_start_time = from ?? s_now.AddDays(-1),
        event_end_time = end ?? s_now.AddDays(1),
    };
}
