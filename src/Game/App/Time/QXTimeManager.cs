namespace Game;

/// <summary>
/// Knows where day, week and month begin and end on the servers' clock, tells when a new day has begun, and ticks once a second. It runs
/// while a character is chosen. Weeks begin on Mondays.
/// </summary>
public sealed partial class QXTimeManager : GlobalManager
{
    public const int WeakTotalDay = 7;

    private bool initialized;
    private int today;
    private int prevUpdateSecond = int.MinValue;
    private DirtyFlag refeshFlags;

    /// <summary>Hears each second, for countdowns.</summary>
    public event Action? OnUpdateEverySecond;

    public DateTime todayDateTime { get; private set; }

    /// <summary>The beginning of tomorrow.</summary>
    public DateTime midnightDateTime { get; private set; }

    /// <summary>The beginning of the next week.</summary>
    public DateTime firstMondayOfWeek { get; private set; }

    /// <summary>The beginning of this week.</summary>
    public DateTime prevMondayOfWeek { get; private set; }

    /// <summary>The beginning of this month.</summary>
    public DateTime prevDayOfMonth { get; private set; }

    /// <summary>The beginning of the next month.</summary>
    public DateTime firstDayOfMonth { get; private set; }

    public void Initialize()
    {
        if (initialized) return;
        initialized = true;
        RefreshTime(NetworkDevice.Now);
        refeshFlags.Clear();
    }

    /// <summary>Stops the clock until the next <see cref="Initialize"/>.</summary>
    public void Clear() => initialized = false;

    /// <summary>True once after each change of day, for those who refresh something then.</summary>
    public bool RemoveFlagsWhenNeedToRefresh(ContentsRefreshFlag flags)
    {
        var isPending = refeshFlags.Has((ulong)flags);
        if (isPending) refeshFlags.Remove((ulong)flags);
        return isPending;
    }

    /// <summary>A refresh had no answer, so it is still to be done.</summary>
    public void KeepFlags(ContentsRefreshFlag flags) => refeshFlags.Add((ulong)flags);

    public override void OnUpdate(float deltaTime)
    {
        if (!initialized) return;
        var second = (int)Clock.RealTime;
        if (second == prevUpdateSecond) return;
        prevUpdateSecond = second;
        OnUpdateEverySecond?.Invoke();
        if (NetworkDevice.Now.Day != today) OnChangeDay();
    }

    /// <summary>Works out all boundaries for a moment.</summary>
    public void RefreshTime(DateTime now)
    {
        todayDateTime = now.Date;
        today = now.Day;
        midnightDateTime = todayDateTime.AddDays(1);
        var daysSinceMonday = ((int)todayDateTime.DayOfWeek + WeakTotalDay - 1) % WeakTotalDay;
        prevMondayOfWeek = todayDateTime.AddDays(-daysSinceMonday);
        firstMondayOfWeek = prevMondayOfWeek.AddDays(WeakTotalDay);
        prevDayOfMonth = todayDateTime.AddDays(1 - today);
        firstDayOfMonth = prevDayOfMonth.AddMonths(1);
    }

    private void OnChangeDay()
    {
        RefreshTime(NetworkDevice.Now);
        refeshFlags.All();
        GameNotificationManager.UpdateMissionRefreshInfo(true);
        GameNotificationManager.UpdateShopNotification();
        Global.EventRewardManager.UpdateEventInfo();
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.DateChanged, null!);
    }
}
