/*
 * Turns two server events into queued story events, notices and tracking reports. OnQuestCompleted
 * keeps the reward of a finished quest, while OnQuestInfoChange sorts changed rows into begun,
 * ended and advanced quests. Those handlers only fill the two queues; the OnEvent routine, started
 * after all rows are handled, plays them. The reward window needs both events: one stores the
 * reward, the other queues its marker.
 */
using DB;
using DB.game;
using OutGame;
using TBL.Quest;
using ZozivuVIR;

namespace Game;

// What the servers tell of quests.
public sealed partial class QXQuestManager
{
    public void OnQuestCompleted(object[] evt)
    {
        if (evt is not [int and > 0 and var quest, ..]) return;
        // ShowReward takes the entry out again; without a RewardInfo in the event nothing is
        // stored and no window opens for the quest.
        if (evt is [_, RewardInfo reward, ..]) _rewards[quest] = reward;
        if (TokenOf(quest) is { } token) Global.AdjustManager.SendTrackEvent(token);
    }

    public void OnQuestInfoChange(object[] evt)
    {
        if (!Global.IsInGame || evt is not [List<t_quest> changed, List<t_quest> before, ..]) return;
        foreach (var quest in changed)
            switch (quest.eflag)
            {
                // A row deleted without being completed queues nothing and is not reported as an
                // end.
                case eDirtyFlag.DELETE when quest.completed: End(quest); break;
                case eDirtyFlag.INSERT: Begin(quest); break;
                // An update needs its earlier row to tell a new task from mere progress; without
                // one it is ignored.
                case eDirtyFlag.UPDATE when before.Find(old => old.id == quest.id) is { } old: GoOn(old, quest); break;
            }
        // The next change writes into the same list.
        Global.StartRoutine(OnEvent(changed, [.. before]));
    }

    private void Begin(t_quest quest)
    {
        Global.AnalyticsManager.QuestStart(quest.id);
        Add(_preEventList, quest.tbl_questTask?.PreEventID, quest);
        AppsFlyerController.Ins.Live()?.SendCompareIDEventLog(AppsFlyerController.TUTORIAL_02, quest.id, 120);
    }

    private void End(t_quest quest)
    {
        // The last task's closing event goes in before the Completion marker, so its conversation
        // or film plays before the reward window.
        Add(_postEventList, quest.tbl_questTask?.PostEventID, quest);
        _postEventList.Enqueue((Completion, quest.id));
        Global.AnalyticsManager.QuestEnd(quest.id);
    }

    private void GoOn(t_quest old, t_quest quest)
    {
        // The same task index means progress within a task, so no story event is queued.
        if (old.task_index == quest.task_index)
        {
            ReportProgress(quest);
            // That the player has looked at the quest is no progress.
            if (quest.quantity != old.quantity && quest.tbl_questTask is { ActionType: eObjectActionType.Clear or eObjectActionType.Operate or eObjectActionType.Arrive })
                Global.UIManager.FindChildHUD<UIQuestNotice>(eHUDName.QuestNotice).Live()?.OnNotice(quest);
            return;
        }
        // The closing event belongs to the old task and the opening one to the new. OnEvent
        // empties the closing queue first, so they play in that order.
        Add(_postEventList, old.tbl_questTask?.PostEventID, quest);
        Add(_preEventList, quest.tbl_questTask?.PreEventID, quest);
        if (old.tbl_questTask is { TaskID: 400 }) AppsFlyerController.Ins.Live()?.SendCompareIDEventLog(AppsFlyerController.TUTORIAL_00_07, quest.id, 40);
    }

    private static void Add(Queue<(int, int)> events, int? id, t_quest quest)
    {
        // A missing id fails this test, as null > 0 is false. Zero must stay out as well, because
        // DirectEvent would read it as Completion and look for a reward.
        if (id > 0) events.Enqueue((id.Value, quest.id));
    }

    private static void ReportProgress(t_quest quest)
    {
        // Only a task whose goal is met is reported; the checks below then pick out particular
        // tasks.
        if (!quest.IsTaskComplete || AppsFlyerController.Ins.Live() is not { } reports) return;
        if (quest is { id: AppsFlyerController.TUTORIAL_01_QUEST_ID, task_index: AppsFlyerController.TUTORIAL_01_TASK_INDEX }) reports.SendEventLog(AppsFlyerController.TUTORIAL_01);
        if (quest.tbl_questTask is { TaskID: 1100 }) reports.SendEventLog(AppsFlyerController.TUTORIAL_01_02);
        if (quest.tbl_questTask is { TaskID: 2210 }) reports.SendEventLog(AppsFlyerController.TUTORIAL_07);
    }

    /// <summary>Whoever completes one of these quests is reported, for the service that tells where players come from.</summary>
    private static string? TokenOf(int quest) => quest switch
    {
        10 => AdjustManagerSetting.QUEST_001_TOKEN,
        20 => AdjustManagerSetting.QUEST_002_TOKEN,
        30 => AdjustManagerSetting.QUEST_003_TOKEN,
        40 => AdjustManagerSetting.QUEST_004_TOKEN,
        100 => AdjustManagerSetting.QUEST_005_TOKEN,
        120 => AdjustManagerSetting.QUEST_006_TOKEN,
        140 => AdjustManagerSetting.QUEST_007_TOKEN,
        300 => AdjustManagerSetting.QUEST_008_TOKEN,
        330 => AdjustManagerSetting.QUEST_009_TOKEN,
        340 => AdjustManagerSetting.QUEST_010_TOKEN,
        420 => AdjustManagerSetting.QUEST_011_TOKEN,
        630 => AdjustManagerSetting.QUEST_012_TOKEN,
        1030 => AdjustManagerSetting.QUEST_013_TOKEN,
        _ => null,
    };
}
