/*
 * Drives one timed errand from the start of the level to its result. OnGameStartFinal prepares
 * DailyDungeonManager for the chosen errand, and OnDailyDungeonStart later fills in the goal and
 * the start time. From then on OnFrame renews the time that is left and looks for the nearest
 * target until OnGameResult stops the run and hands the result to the page. Warnings may overlap,
 * so they share one counter and one saved auto mode.
 */
using System.Collections;
using MultiGame;
using TBL.PveDailyDungeon;
using ZozivuVIR;

namespace Game;

/// <summary>Runs an errand: a task for one player, against time.</summary>
public partial class DailyDungeonGameManager : BattleGameManager
{
    private int _warnings;
    private eAutoModeType _autoBefore;

    /// <summary>The result follows.</summary>
    public bool IsOver { get; private set; }

    private static UIDailyDungeonHUD? Page => Ingame.IngamePage.Live() as UIDailyDungeonHUD;

    public override IEnumerator OnGameStartFinal()
    {
        // Goes first because the page's Init works out its time from the ID that is kept here.
        DailyDungeonManager.Prepare(Ingame.IngameID);
        yield return base.OnGameStartFinal();
        yield return StartPage();
    }

    public void OnDailyDungeonStart(eDailyDungeonType type, int id, int maxObjectiveQuantity, DateTime startTime)
    {
        // With an unknown type or ID the prepared state stays as it is, and the page is not told
        // of a start.
        if (!DailyDungeonTotalInfo.Map_.TryGetValue(type, out var kind) || !DungeonPlayInfo.Map_.TryGetValue(id, out var play)) return;
        DailyDungeonManager.Set(maxObjectiveQuantity, kind, play, startTime, default);
        Page?.Set();
    }

    public void OnDailyDungeonUpdate(int remainObjectiveQuantity) => DailyDungeonManager.SetObjCurCount(remainObjectiveQuantity);

    /// <summary>Done, fallen or too late.</summary>
    public void OnGameResult(PVEDailyDungeonGameEnd resultData)
    {
        DailyDungeonManager.SetServerEndTime(resultData.EndTime);
        // Ends a waiting HoldTheLens too, which would otherwise bring back the controls and the
        // auto mode over the result. Its counter is therefore reset by hand below.
        StopAllRoutines();
        (_warnings, IsOver, _nearest) = (0, true, null);
        RemoveAllNaviTransform();
        SetActiveIngameControl(false);
        Ingame.AutoBattleMode = eAutoModeType.None;
        LocalPlayer?.AiController.Live()?.SetBehavior(false);
        resultData.RewardInfoList.ForEach(TakeReward);
        Page?.RewardResult(resultData);
        if (resultData.result == eGameResult.GameResult_Win) AppsFlyerController.Ins.Live()?.SendEventLog("af_contents_weeklydungeon_success");
    }

    /// <summary>For a while the character has its hands full.</summary>
    public void OnWarningMagicLabNotify(int popupMessageIdx, int durationSeconds)
    {
        StartRoutine(HoldTheLens(durationSeconds));
        Page?.OnWarningNotifyMessage(popupMessageIdx);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        DailyDungeonManager.UpdateTimeCount();
        if (!IsOver) LookAround();
    }

    /// <summary>With several warnings at once the last one lets go, of what was before the first.</summary>
    private IEnumerator HoldTheLens(int seconds)
    {
        // A later warning would save the None that the first one has set.
        if (_warnings++ == 0) _autoBefore = Ingame.AutoBattleMode;
        // Only controls that are shown hear of the mode.
        Ingame.AutoBattleMode = eAutoModeType.None;
        SetActiveIngameControl(false);
        yield return Wait.Seconds(seconds);
        if (--_warnings > 0) yield break;
        SetActiveIngameControl(true);
        yield return null;
        Ingame.AutoBattleMode = _autoBefore;
    }
}
