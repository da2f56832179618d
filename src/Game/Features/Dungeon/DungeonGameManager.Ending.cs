/*
 * Ends a run: stops the player's character, takes the rewards, passes the result to the in-game
 * page and reports a win to analytics. In a hunting field ShowEnd only passes the result on, since
 * play continues there.
 */
using MultiGame;
using OutGame;
using TBL.DungeonTable;

namespace Game;

// How a run ends.
public partial class DungeonGameManager
{
    protected override void ShowEnd(List<RewardInfo> rewards, List<GameResultStat> stats, DateTime resetTime)
    {
        var isRun = Ingame.WorldType != eWorldType.HuntingField;
        if (isRun)
        {
            // A boss may still be seen to come. His film would close the result, without which nobody finds out.
            if (CutSceneTimeline.CurrentCutSceneBossMonsterId != 0) CutSceneTimeline.EndFilm();
            // The character is halted and the alarms are cleared before the result page appears.
            Rest();
            rewards.ForEach(TakeReward);
        }
        Ingame.IngamePage.Live()?.MultiGameEnd(rewards, stats, resetTime);
        if (!isRun) return;
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.BossDictionaryRewardUpdate);
        if (Ingame.GameResult == eGameResult.GameResult_Win) AppsFlyerController.Ins.Live()?.SendEventLog(SuccessEvent());
    }

    private void Rest()
    {
        ClearAllAlarmTexts();
        LocalPlayer?.AiController.Live()?.SetBehavior(false);
        PlayerController.Live()?.OnGameOver();
    }

    private static string SuccessEvent()
    {
        if (Ingame.WorldType == eWorldType.Raid) return "af_contents_raid_success";
        // A world argument other than 1, an unknown dungeon or a missing level row is reported as
        // solo. Otherwise level 0 gives dungeon01, and any other level dungeon02.
        if (Ingame.WorldTypeArg != 1 || DungeonInfo.Find(Ingame.IngameID) is not { } dungeon
            || !DungeonLevelInfo.Map_.ContainsKey(dungeon.LevelInfoID.ElementAtOrDefault(Ingame.IngameLevelType))) return "af_contents_dungeon_solo_success";
        return Ingame.IngameLevelType == 0 ? "af_contents_dungeon01_success" : "af_contents_dungeon02_success";
    }
}
