/*
 * Shows how an errand ended, filled once by Show from the result data and the times and rows that
 * DailyDungeonManager holds. Show starts a countdown, OnLateUpdate runs it down, and both the end
 * of time and the player's buttons go through OnExit. They share _exitTime, where 0 means that no
 * countdown runs, either before the first one or after leaving was asked for.
 */
using Engine.UI;
using MultiGame;
using UIExtension;

namespace Game;

/// <summary>How an errand ended: its grade, its time and what it brought. After a while it leaves by itself.</summary>
public sealed partial class UIDailyDungeonResultPage : UIScene
{
    private const int ClearTime = 68300216, LeavingIn = 800010010;

    [Authored] private SceneObject objVictory = null!;
    [Authored] private TextGraphic textVictoryDungeonName = null!;
    [Authored] private TextGraphic textClearTime = null!;
    [Authored] private SceneObject[] objStarOnArray = [];
    [Authored] private SceneObject objDefeat = null!;
    [Authored] private TextGraphic textDefeatDungeonName = null!;
    [Authored] private TextGraphic textExitTime = null!;
    [Authored] private Button btnExit = null!;
    [Authored] private RewardItemSlot resItemSlot = null!;

    private double _exitTime;
    /// <summary>
    /// No countdown shows -1, so the first second is written.
    /// </summary>
    private int _shownSeconds = -1;

    public void Show(PVEDailyDungeonGameEnd? resultData)
    {
        if (resultData is null)
        {
            OnClose(true);
            return;
        }
        BeginCountdown();
        btnExit.OnClick.Set(OnExit);
        // Win and loss are compared separately: a result that is neither shows neither part.
        var isWon = resultData.result == eGameResult.GameResult_Win;
        objVictory.SetActive(isWon);
        objDefeat.SetActive(resultData.result == eGameResult.GameResult_Lose);
        var name = DailyDungeonManager.PlayData is { } play ? TextExtension.GetText(play.Title, play.NeedLevel) : "";
        (textVictoryDungeonName.Text, textDefeatDungeonName.Text) = (name, name);
        // Whole seconds, cut off and not rounded. The grade takes this number as it is; only the
        // shown time is raised to at least 1.
        var seconds = (int)(DailyDungeonManager.ServerEndTime - DailyDungeonManager.ServerStartTime).TotalSeconds;
        var grade = DailyDungeonManager.GradeOf(DailyDungeonManager.InfoData, seconds);
        // A grade of 2 lights stars 0 and 1. A lost errand lights none, whatever its time.
        foreach (var (i, star) in objStarOnArray.Index()) star.SetActive(isWon && i < grade);
        var shown = Math.Max(1, seconds);
        // Minutes do not turn into hours: 125 seconds give 02 and 05, 3725 give 62 and 05.
        textClearTime.SetText(ClearTime, (shown / 60).ToString("d2"), (shown % 60).ToString("d2"));
        ShowRewards(isWon ? resultData.RewardInfoList ?? [] : []);
    }

    /// <summary>Home. The page goes with the errand: who is refused can still leave.</summary>
    public void OnExit()
    {
        // One request for each countdown: a second press finds 0 and does nothing.
        if (_exitTime == 0) return;
        _exitTime = 0;
        Level.Instance.Live()?.BaseGameMgr.Live()?.OutgameTransition_RecentPlayZone();
    }

    public void OnBackButton() => OnExit();

    public override void OnLateUpdate(float deltaTime)
    {
        base.OnLateUpdate(deltaTime);
        if (_exitTime == 0)
        {
            // Leaving was asked for but is not under way, so a new countdown gives the button its
            // effect back.
            if (!BaseGameManager.IsLeaving) BeginCountdown();
            return;
        }
        var left = _exitTime - Clock.UnscaledTime;
        // Rounds up, so 4.2 seconds left read 5 and 0.3 read 1. The cap keeps the very first frame
        // from reading one more than the full time.
        var seconds = Math.Min(DailyDungeonManager.RESULT_EXIT_TIME, (int)left + 1);
        if (left < 0) OnExit();
        else if (seconds != _shownSeconds) textExitTime.Text = TextExtension.GetMessageText(LeavingIn, _shownSeconds = seconds);
    }

    private void BeginCountdown() => _exitTime = Clock.UnscaledTime + DailyDungeonManager.RESULT_EXIT_TIME;

    private void ShowRewards(List<OutGame.RewardInfo> rewards)
    {
        using var slots = new PooledRows<RewardItemSlot>(resItemSlot.Transform.Parent!);
        foreach (var cell in rewards.SelectMany(RewardCell.Of)) cell.ShowOn(slots.Next());
    }
}
