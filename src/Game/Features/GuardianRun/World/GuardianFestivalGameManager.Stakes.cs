/*
 * Sends the player's stakes to the server, holds the results of past races and tells whether the
 * last one brought a reward. Requests go through Ask, which passes the reply to a method that
 * updates the fields and then reports to the caller. _needResultUpdate decides whether an unforced
 * request reaches the server; a fetch or a collection of the rewards clears it. When runner
 * selection begins, UpdateFestivalChannelInfo forces a fetch and then calls TellWinner, which
 * relies on the fresh list.
 */
using DB.festival;
using MultiGame;
using MultiGame.GuardianRun;
using UIExtension;
using ZozivuVIR;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game;

// What the player puts on runners, and what comes of it.
public partial class GuardianFestivalGameManager
{
    private const int WinnerPopup = 20000010, NoLuckPopup = 20000011, ResultTab = 2;

    private readonly List<t_guardian_run_encouragement_result> _encourageResult = [];

    private bool _needResultUpdate = true;

    /// <summary>The latest race first.</summary>
    public IReadOnlyList<t_guardian_run_encouragement_result> EncourageResult => _encourageResult;

    /// <summary>None until the results were asked for.</summary>
    public t_guardian_run_pc_stat? ResultStat { get; private set; }

    public void SetGuardianRunEncouragement(Encouragement[] encouragements, Action<bool> onResult) => Ask(
        server => server.SetGuardianRunEncouragement(encouragements), reply =>
        {
            // Stakes are added as whole units: at a unit price of 100, an amount of 350 counts as
            // 3. A lane without a listed runner is skipped.
            foreach (var stake in reply.outGuardian_run_encouragements)
                _runnerInfos.Find(info => info.laneNumber == stake.lane_number)?.encourageTotalCount += UnitsOf(stake);
            // Must come before the flag is set, as it logs only the first stake since the flag was
            // last cleared.
            if (!HavingEncourage) AppsFlyerController.Ins.Live()?.SendEventLog(AppsFlyerController.CONTENTS_FESTIVAL_COUNT);
            HavingEncourage = true;
        }, onResult);

    /// <param name="force">False is content with what was asked for before.</param>
    public void GetGuardianRunEncouragementResults(bool force, Action<bool> onResult)
    {
        // Answers before the method returns, so a caller must be ready for its callback at once.
        if (!force && !_needResultUpdate)
        {
            onResult(true);
            return;
        }
        Ask(static server => server.GetGuardianRunEncouragementResults(), reply =>
        {
            // Merge adds to what is already held, so without this a second fetch would pile the
            // same amounts on top.
            _encourageResult.Clear();
            foreach (var result in reply.outResults) Merge(result);
            // Comparing b with a turns the order round: the latest day first, and within a day
            // race 9 before race 8.
            _encourageResult.SortStably(static (a, b) => (b.date, b.play_index).CompareTo((a.date, a.play_index)));
            (ResultStat, _needResultUpdate) = (reply.outStat, false);
        }, onResult);
    }

    public void ArrangementGuardianRunRewards(Action<bool> onResult) => Ask(static server => server.ArrangementGuardianRunRewards(), _ =>
    {
        _encourageResult.Clear();
        // The emptied list is now the true state, so there is nothing to fetch. ResultStat keeps
        // its last values.
        _needResultUpdate = false;
    }, onResult);

    /// <summary>Nobody is told of a connection that broke.</summary>
    private static void Ask<TReply>(Func<ServerPrx, ValueTask<TReply>> request, Action<TReply> apply, Action<bool> onResult)
        where TReply : Reply<TReply, eSERVER_ERROR>, new() => AskAndTell(request, apply, onResult).LeaveRunning();

    private static async Task AskAndTell<TReply>(Func<ServerPrx, ValueTask<TReply>> request, Action<TReply> apply, Action<bool> onResult)
        where TReply : Reply<TReply, eSERVER_ERROR>, new()
    {
        var isLost = false;
        var isDone = await Requests.Ask(request, apply, onFailure: () => isLost = true);
        // After a failure reported through onFailure the callback is not called at all, so callers
        // must not wait for it to clean up.
        if (!isLost) onResult(isDone);
    }

    /// <summary>What was put on one runner in several steps is one result.</summary>
    private void Merge(t_guardian_run_encouragement_result result)
    {
        // Day, race and lane together make one result: stakes of 200 and 300 on the same lane
        // become a single entry of 500. The first entry is the one that grows.
        if (_encourageResult.Find(held => (held.date, held.play_index, held.lane_number) == (result.date, result.play_index, result.lane_number)) is { } held)
        {
            held.amount += result.amount;
            held.reward_amount += result.reward_amount;
        }
        else _encourageResult.Add(result);
    }

    private void TellWinner(int race, DateTime time)
    {
        // Packs the day into one number to match result.date; month 3 and day 5 make it end in
        // 0305.
        var day = time.Year * 10000 + time.Month * 100 + time.Day;
        // Takes the first rewarded result of that race, so one popup appears even if several lanes
        // brought a reward.
        if (_encourageResult.Find(result => result.play_index == race && result.date == day && result.reward_amount > 0) is not { } won)
        {
            Global.UIManager.OpenMsgPopup(NoLuckPopup);
            return;
        }
        if (FindEntry(won.guardian_id) is { } entry && GuardianRow.Map_.TryGetValue(won.guardian_id, out var guardian))
            Global.UIManager.OpenMsgPopup(WinnerPopup, ShowResults, null, entry.EntryNumber, TextExtension.GetText(guardian.Name));
    }

    internal static void ShowResults()
    {
        var screens = Global.UIManager;
        // One may read it in the shop, or beside a runner.
        if (screens.GetCurScene() is not UIGuardianFestival) screens.MoveTopUI();
        screens.GetOrOpenUIScene<UIGuardianFestival>().Live()?.SetTab(ResultTab, true);
    }
}
