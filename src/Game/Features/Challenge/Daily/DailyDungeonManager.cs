using DB;
using TBL.PveDailyDungeon;

namespace Game;

/// <summary>What is known of the errand that is run, and the ways into one.</summary>
public static class DailyDungeonManager
{
    /// <summary>The best grade.</summary>
    public const int MAX_GRADE = 3;

    /// <summary>So many seconds the result can be read.</summary>
    public const int RESULT_EXIT_TIME = 15;

    private static DailyRun Run => InPlay.Of<DailyRun>();

    /// <summary>How much of the task is done.</summary>
    public static int ObjCurCount => Run.Done;

    public static int ObjMaxCount => Run.Objective;

    /// <summary>What is left of the run.</summary>
    public static TimeSpan DailyDungeonTimeSpan => Run.Left;

    public static int SelectDungeonId => Run.ChosenId;

    /// <summary>By the servers' clock, as the servers told.</summary>
    public static DateTime ServerStartTime => Run.ServerStart;

    public static DateTime ServerEndTime => Run.ServerEnd;

    /// <summary>When the client heard of the start.</summary>
    public static DateTime GameStartTime => Run.Start;

    /// <summary>When the time is over.</summary>
    public static DateTime GameEndTime => Run.Limit;

    public static DailyDungeonTotalInfo? InfoData => Run.Kind;

    public static DungeonPlayInfo? PlayData => Run.Play;

    /// <summary>The character has come to an errand, which begins when the servers tell.</summary>
    public static void Prepare(int id)
    {
        Clear();
        (Run.ChosenId, Run.Play) = (id, DungeonPlayInfo.Map_.GetValueOrDefault(id));
    }

    public static void Set(int objMaxCount, DailyDungeonTotalInfo infoData, DungeonPlayInfo playData, DateTime serverStartTime, DateTime serverEndTime)
    {
        var run = Run;
        (run.Done, run.Objective, run.Kind, run.Play) = (0, objMaxCount, infoData, playData);
        (run.ServerStart, run.ServerEnd, run.Start) = (serverStartTime, serverEndTime, NetworkDevice.Now);
        run.Limit = serverStartTime + LimitOf(infoData);
        UpdateTimeCount();
    }

    public static void SetObjCurCount(int objCurCount) => Run.Done = objCurCount;

    public static void SetServerEndTime(DateTime serverEndTime) => Run.ServerEnd = serverEndTime;

    public static void SetSelectDungeonId(int dungeonId) => Run.ChosenId = dungeonId;

    public static void UpdateTimeCount()
    {
        if (Run.Limit != default) Run.Left = Run.Limit - NetworkDevice.Now;
    }

    public static int GetDailyDungeonUseCount() => RecordHost.Player.UsedCount(eResetDateType.PvePlayCount, (int)ePveType.DailyDungeon);

    /// <summary>How often entries were bought today.</summary>
    public static int GetDailyDungeonInitUseCount() => RecordHost.Player.UsedCount(eResetDateType.PvePlayResetCount, (int)ePveType.DailyDungeon);

    /// <summary>The whole time of the level that was chosen.</summary>
    public static TimeSpan GetPrepareTime() =>
        DungeonPlayInfo.Map_.TryGetValue(SelectDungeonId, out var play) && DailyDungeonTotalInfo.Map_.TryGetValue(play.DailyDungeonType, out var kind)
            ? LimitOf(kind) : TimeSpan.MinValue;

    /// <summary>The grade for a time: the sooner, the better.</summary>
    public static int GradeOf(DailyDungeonTotalInfo? kind, int seconds)
    {
        for (var i = 0; i < Math.Min(MAX_GRADE, kind?.CheckClearTime.Length ?? 0); i++)
            if (seconds <= kind!.CheckClearTime[i]) return MAX_GRADE - i;
        return 0;
    }

    public static void Clear()
    {
        var run = Run;
        (run.Done, run.Objective, run.Left, run.ChosenId) = (0, 0, TimeSpan.MinValue, 0);
        (run.ServerStart, run.ServerEnd, run.Start, run.Limit) = (default, default, default, default);
        (run.Kind, run.Play) = (null, null);
    }

    /// <summary>Buys new entries for today.</summary>
    public static async Task GetDailyReSetCount(Action? okAction)
    {
        if (await Requests.Ask(static server => server.PvEDailyDungeonRechargeEnterance())) okAction?.Invoke();
    }

    public static async Task GetDailyDungeonEnter(int selectDungeonId)
    {
        if (selectDungeonId == 0) return;
        if (await Main.Instance.RequestMatchAsync(eWorldType.DailyDungeon, false, selectDungeonId, -1, false, -1) is not null)
            Main.Instance.OnTransitionIngameBattleScene(eWorldType.DailyDungeon, selectDungeonId, 0, 0);
    }

    public static Task GetPlayerReady() => Requests.Ask(static server => server.PlayerReady(), quiet: true);

    private static TimeSpan LimitOf(DailyDungeonTotalInfo kind) => TimeSpan.FromSeconds(kind.CheckClearTime.ElementAtOrDefault(MAX_GRADE - 1));
}
