/*
 * Checks what depends on time: calendar borders, daily refreshes, locks, jobs, a trigger and
 * remembered notices. The calendar test makes its own clock, while the daily and lock tests use
 * the managers in Global. Some tests set a moment by hand through RefreshTime or StartTimer; where
 * time really has to pass, they run frames.
 */
namespace Game.Tests.App;

public class TimeTests : GameHost
{
    /// <summary>
    /// 2026-12-27 is a Sunday and still belongs to the week begun on the 21st; the Monday after it
    /// begins its own week. The other borders cross a month or a year.
    /// </summary>
    [Theory]
    [InlineData("2026-12-27", "2026-12-21", "2026-12-28", "2026-12-01", "2027-01-01")]
    [InlineData("2026-12-28", "2026-12-28", "2027-01-04", "2026-12-01", "2027-01-01")]
    [InlineData("2026-01-31", "2026-01-26", "2026-02-02", "2026-01-01", "2026-02-01")]
    public void Weeks_begin_on_mondays_and_months_on_their_first(string day, string thisWeek, string nextWeek, string thisMonth, string nextMonth)
    {
        var clock = new QXTimeManager();
        // Half an hour before midnight shows that the time of day is cut off and does not push the
        // date forward.
        clock.RefreshTime(DateTime.Parse(day).AddHours(23.5));
        // The names mislead: firstMondayOfWeek is the Monday to come, and firstDayOfMonth the
        // first of the next month.
        Assert.Equal([day, thisWeek, nextWeek, thisMonth, nextMonth], new[]
        {
            clock.todayDateTime, clock.prevMondayOfWeek, clock.firstMondayOfWeek, clock.prevDayOfMonth, clock.firstDayOfMonth,
        }.Select(date => date.ToString("yyyy-MM-dd")));
        Assert.Equal(TimeSpan.FromDays(1), clock.midnightDateTime - clock.todayDateTime);
    }

    [Fact]
    public void A_new_day_is_told_once_and_lets_each_refresh_happen_once()
    {
        var clock = Global.TimeManager;
        var (days, seconds) = (0, 0);
        // A call with arguments would add 100, so days == 1 proves both a single call and a null
        // argument.
        Global.EventTriggerManager.AddListener(args => days += args is null ? 1 : 100, QXEventTriggerType.DateChanged);
        clock.OnUpdateEverySecond += () => seconds++;
        // Before Initialize an update tells no second.
        clock.OnUpdate(0);
        Assert.Equal(0, seconds);

        clock.Initialize();
        Assert.False(clock.RemoveFlagsWhenNeedToRefresh(ContentsRefreshFlag.RefreshMission));
        // The program slept since the evening before.
        clock.RefreshTime(NetworkDevice.Now.AddDays(-1));
        // The first update finds the new date and tells the day and the second; the next one
        // follows within the same second and tells neither.
        clock.OnUpdate(0);
        clock.OnUpdate(0);
        Assert.Equal((1, 1), (days, seconds));
        Assert.Equal(NetworkDevice.Now.Date, clock.todayDateTime);
        Assert.True(clock.RemoveFlagsWhenNeedToRefresh(ContentsRefreshFlag.RefreshMission));
        // The mission flag was taken just before, so the pair is not complete and the answer is
        // false. The shop flag survives the failed request, as the next line shows.
        Assert.False(clock.RemoveFlagsWhenNeedToRefresh(ContentsRefreshFlag.RefreshMission | ContentsRefreshFlag.FreeRefreshShop));
        Assert.True(clock.RemoveFlagsWhenNeedToRefresh(ContentsRefreshFlag.FreeRefreshShop));
    }

    [Fact]
    public void Ten_locks_are_free_and_the_next_ones_come_by_the_second()
    {
        var locks = Global.LocalCoolTimeManager;
        for (var i = 0; i < ChangeLockCoolTime.MaxStack; i++) Assert.True(locks.UseLock());
        Assert.False(locks.UseLock());
        // The next lock is less than a second away; the lower bound leaves room for the time the
        // loop took.
        Assert.InRange(locks.changeLockRemainTime, 0.5f, 1);
        FramesUntil(() => locks.IsValidLockStack);
        Assert.True(locks.UseLock());
        Assert.False(locks.UseLock());
    }

    [Fact]
    public void A_job_fires_once_after_its_moment_and_hears_its_beginning_and_end()
    {
        var told = new List<string>();
        var jobs = new EventScheduler();
        var visit = new VisitHiddenShopTrader("trader", (command, job) => told.Add($"{job.Name} {command}"));
        Assert.True(jobs.AddEventJob(visit));
        // A name can be held by one job at a time, so the second "trader" is turned away and its
        // callback is not heard.
        Assert.False(jobs.AddEventJob(new EventJob("trader", (_, _) => told.Add("refused"))));
        // A moment that has not come keeps the job waiting; DateTime.MinValue below is long past
        // and lets it fire in the next run.
        visit.StartTimer(DateTime.MaxValue);
        jobs.ExecuteAllJob(1);
        visit.StartTimer(DateTime.MinValue);
        jobs.ExecuteAllJob(1);
        jobs.ExecuteAllJob(1);
        jobs.RemoveAllEventJob();
        // The start is told once although the timer was set twice, and the visit once although two
        // runs followed its moment.
        Assert.Equal(["trader START_EVENT_JOB", "trader VISIT_HIDDEN_SHOP_TRADER", "trader END_EVENT_JOB"], told);
        Assert.False(jobs.IsEventJob("trader"));
    }

    [Fact]
    public void A_trigger_notifies_in_time_although_the_game_is_paused()
    {
        Clock.TimeScale = 0;
        var trigger = new SceneObject().AddComponent<TimeEventTrigger>();
        trigger.NotifyTime = 0.1f;
        trigger.triggerType = TimeEventTrigger.TriggerType.Loop;
        var notified = 0;
        trigger.OnNotifyEvent.Add(() => notified++);
        // The counts fit frames of a sixtieth of a second: 13 frames are about 0.22 seconds,
        // enough for two periods of 0.1.
        Frames(13);
        Assert.Equal(2, notified);
        trigger.triggerType = TimeEventTrigger.TriggerType.Once;
        // Twenty frames would hold three periods, but Once adds a single notice.
        Frames(20);
        Assert.Equal(3, notified);
    }

    [Fact]
    public void What_was_noticed_is_remembered()
    {
        var schedule = new BlackmarketNotifySchedule();
        schedule.Initialize();
        Assert.Empty(schedule.LoadData());
        schedule.SaveData([3, 7]);
        Assert.Equal("""[{"id":3},{"id":7}]""", Preferences.GetString(schedule.ResultKey(schedule.KEY)));
        // Entries without a numeric id are skipped one by one and the good ones around them are
        // kept; broken JSON, further down, gives an empty list instead of an exception.
        Preferences.SetString(schedule.ResultKey(schedule.KEY), """[{"id":3},{"id":"x"},5,{"id":7}]""");
        Assert.Equal([3, 7], schedule.LoadData());
        Preferences.SetString(schedule.ResultKey(schedule.KEY), "[{");
        Assert.Empty(schedule.LoadData());
    }
}
