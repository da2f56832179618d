/*
 * Checks the timetable and seasons of the honor battle through PVPHonorGameManager, which is
 * called statically and reads whatever rows, records and clock are set at that moment. A test
 * therefore puts rows in place, sets the clock with NetworkDevice.SetNow where time matters, and
 * then asks. Most times are offsets from one fixed day, so SetDay can write the weekday row that
 * this day will look up. The play count test fills the player's records instead of a table.
 */
using System.Text.RegularExpressions;
using DB;
using DB.game;
using Protocol.Tests.Tables;
using TBL.PvpHonorBattle;
using UIExtension;

namespace Game.Tests.Features.Pvp;

/// <summary>When the honor battle is open, and what players read of it.</summary>
public sealed class HonorScheduleTests : GameHost
{
    // A Saturday.
    private static readonly DateTime s_day = new(2031, 5, 17);

    /// <summary>
    /// At 13:00 the window 12 to 14 is open and stands in the middle: 06 12 18. At 15:00 none is
    /// open, so the next one, 18, takes the middle. At 01:00 and 23:00 the middle would lack a
    /// neighbour, so the three shift inward to 00 06 12 and 12 18 22.
    /// </summary>
    [Theory]
    [InlineData("13:00:00", true, "06 12 18")]
    [InlineData("01:00:00", true, "00 06 12")]
    [InlineData("23:00:00", true, "12 18 22")]
    [InlineData("15:00:00", false, "12 18 22")]
    public void The_page_shows_the_windows_around_the_present_one(string time, bool isOpen, string windows)
    {
        SetDay("0|6|12|18|22", "2|8|14|20|24");
        NetworkDevice.SetNow(s_day + TimeSpan.Parse(time));
        var count = 3;
        var (state, text) = PVPHonorGameManager.GetHonorBattleOpenString(ref count);
        Assert.Equal(isOpen, PVPHonorGameManager.IsHonorBattleTime(out _, out _));
        Assert.Contains(isOpen ? "gold" : "danger", state);
        Assert.Equal(windows, Regex.Replace(text, "<[^>]*>", ""));
        Assert.Equal(isOpen, text.Contains("gold"));
        // An even count has no middle window, and the answer is a pair of empty texts.
        var even = 2;
        Assert.Equal(("", ""), PVPHonorGameManager.GetHonorBattleOpenString(ref even));
    }

    /// <summary>
    /// The longest notice counts: 30 minutes before 20:00 gives 19:30:00, and both ends belong to
    /// the span. One second after the start the battle is no longer a coming one. At 23:30 both
    /// windows of the day are past and no other day has a row.
    /// </summary>
    [Theory]
    [InlineData("19:29:59", false)]
    [InlineData("19:30:00", true)]
    [InlineData("19:55:30", true)]
    [InlineData("20:00:00", true)]
    [InlineData("20:00:01", false)]
    [InlineData("23:30:00", false)]
    public void The_next_battle_is_near_in_the_time_of_the_first_notice(string time, bool isNear)
    {
        SetDay("12|20", "14|22");
        Rows.Set<BattleScheduleAlarm>("ID=1 StartLeftTime=00:30:00 MessagePopupID=1", "ID=2 StartLeftTime=00:10:00 MessagePopupID=1");
        NetworkDevice.SetNow(s_day + TimeSpan.Parse(time));
        Assert.Equal(isNear, PVPHonorGameManager.ShowNextHonorBattleAlarm());
    }

    /// <summary>
    /// The closed span runs over midnight, and both of its ends still let players in: 23:50:00 and
    /// 00:10:00 pass, 23:50:01 and 00:09:59 do not.
    /// </summary>
    [Theory]
    [InlineData("23:50:00", true)]
    [InlineData("23:50:01", false)]
    [InlineData("00:09:59", false)]
    [InlineData("00:10:00", true)]
    public void Nobody_enters_while_ranks_are_counted(string time, bool mayEnter)
    {
        Rows.Set<BaseValue>("ID=1 DailyStartTime=23:50:00 DailyEndTime=00:10:00");
        NetworkDevice.SetNow(s_day + TimeSpan.Parse(time));
        Assert.Equal(mayEnter, PVPHonorGameManager.CheckMaintenance(null));
    }

    [Fact]
    public void Days_with_the_same_windows_share_a_line()
    {
        Rows.Set<Schedule>("DayOfWeek=1 Open=12|20 Close=14|22", "DayOfWeek=3 Open=12|20 Close=14|22", "DayOfWeek=5 Open=18 Close=20");
        var lines = PVPHonorGameManager.GetHonorBattleScheduleList();
        Assert.Equal([2, 1], lines.Select(static line => line.Days.Split(", ").Length));
        Assert.Equal([2, 1], lines.Select(static line => line.Windows.Split(", ").Length));
    }

    [Fact]
    public void Only_the_honor_battles_of_this_day_count()
    {
        NetworkDevice.SetNow(s_day);
        // The row with id 3 comes first, so a search by type alone would answer 4 instead of 2.
        // The 70 points have a reset date equal to the present time, which already makes them 0.
        RecordHost.Player.reset_date_list =
        [
            new t_reset_date { type = eResetDateType.PvPPlayCount, id = 3, count = 4, reset_date = s_day.AddDays(1) },
            new t_reset_date { type = eResetDateType.PvPPlayCount, id = 1, count = 2, reset_date = s_day.AddDays(1) },
            new t_reset_date { type = eResetDateType.PvPDailyPoint, id = 1, count = 70, reset_date = s_day },
        ];
        Assert.Equal((2, 0), (PVPHonorGameManager.GetPVPHonorPlayCount(), PVPHonorGameManager.GetBattlePoint()));
    }

    /// <summary>The present season of the nation, or else its last one.</summary>
    [Theory]
    [InlineData("2031-05-17", 2)]
    [InlineData("2031-08-01", 2)]
    [InlineData("2031-04-15", 1)]
    [InlineData("2030-01-01", null)]
    public void A_season_is_found_by_nation_and_time(string date, int? season)
    {
        // The row of nation 7 covers all of 2031 and would win in April and August if the nation
        // were ignored. August lies after both other seasons and gets the later one, ID 2; 2030
        // lies before them and gets null.
        Rows.Set<SeasonReward>(
            "Sequence=1 National=0 ID=1 StartDate=2031-04-01 EndDate=2031-05-01", "Sequence=2 National=7 ID=9 StartDate=2031-01-01 EndDate=2032-01-01",
            "Sequence=3 National=0 ID=2 StartDate=2031-05-01 EndDate=2031-06-01");
        NetworkDevice.SetNow(DateTime.Parse(date));
        Assert.Equal(season, PVPHonorGameManager.GetSeasonData()?.ID);
    }

    [Theory]
    [InlineData("2031-06-01")]
    [InlineData("2031-05-31T12:00")]
    public void A_season_lasts_until_the_ranks_of_its_last_day_are_counted(string end)
    {
        // An end at midnight on June 1 and one at noon on May 31 both mean May 31 as the last day,
        // so both give 23:50 on that day.
        Rows.Set<SeasonReward>($"Sequence=1 National=0 ID=1 StartDate=2031-05-01 EndDate={end}");
        NetworkDevice.SetNow(s_day);
        Assert.Equal(new DateTime(2031, 5, 31, 23, 50, 0), PvpRules.EndOf(PVPHonorGameManager.GetSeasonData(), new TimeSpan(23, 50, 0)));
    }

    private static void SetDay(string open, string close)
    {
        // Open and Close pair up by position, so "12|20" with "14|22" means 12 to 14 and 20 to 22.
        // A close of 24 lets the last window reach midnight.
        Rows.Set<Schedule>($"DayOfWeek={(int)s_day.DayOfWeek} Open={open} Close={close}");
        Rows.Set<TBL.Message_UI.Word>("ID=41000014 Text={0}");
        TextExtension.InitMessageTables();
    }
}
