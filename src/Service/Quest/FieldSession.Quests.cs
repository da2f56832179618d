using System.Numerics;
using DB.game;
using MultiGame;
using TBL.Quest;

namespace Service;

internal sealed partial class FieldSession
{
    public override void QuestGroupAccept(int questID, Vector3 playerPosition, Delegate_QuestGroupAccept__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var tables = deed.Mine.Tables;
            var row = Need(QuestGroup.Map_.GetValueOrDefault(questID), eSERVER_ERROR.NOT_EXIST_QUEST_DATA);
            Need(!tables.quest.Exists(quest => quest.id == questID), eSERVER_ERROR.ALREADY_ACCEPTED);
            Need(!tables.ClearQuest(questID), eSERVER_ERROR.QUEST_ALREADY_COMPLETED);
            Need(row.RequireLevel <= tables.character.level && (row.RequireClearQuest <= 0 || tables.ClearQuest(row.RequireClearQuest)));
            return Begin(deed, questID).Sent();
        }, return_action__.Invoke);

    public override void QuestGroupAbandon(int questID, Delegate_QuestGroupAbandon__out__ return_action__, Current current__) =>
        _player.Do(deed => { deed.Mine.Tables.quest.Remove(FindQuest(deed, questID)); }, return_action__.Invoke);

    public override void QuestGroupAlarmOff(int questID, Delegate_QuestGroupAlarmOff__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var quest = FindQuest(deed, questID);
            Need(quest.is_new);
            quest.is_new = false;
            return quest.Sent();
        }, return_action__.Invoke);

    public override void RequestActionAsync(NetworkSceneId network_scene_id, eObjectActionType action_type, Vector3 position,
        Delegate_RequestActionAsync__out__ return_action__, Current current__)
    {
        if (action_type == eObjectActionType.PropInteract && !_channel.Things.Use(this, network_scene_id))
        {
            return_action__(eSERVER_ERROR.NO_EXIST_TARGET);
            return;
        }
        if (action_type == eObjectActionType.ColliderTrigger) _channel.Things.Enter(this, network_scene_id);
        _player.Do(deed => Count(deed, task => task.TargetID == network_scene_id && task.ActionType == action_type), return_action__.Invoke);
    }

    /// <summary>Ends the current task of a quest, and the quest with its last one.</summary>
    public override void RequestQuestTaskCompleteAsync(int questID, Delegate_RequestQuestTaskCompleteAsync__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var quest = FindQuest(deed, questID);
            var (row, task) = (Need(quest.tbl_quest), Need(quest.tbl_questTask));
            // Hunted monsters and used objects are counted here; all else happens at the client.
            Need(task.ObjectiveType is not (eQuestObjectiveTargetType.Clear or eQuestObjectiveTargetType.Operate) || quest.IsTaskComplete);
            if (row.TaskID.ElementAtOrDefault(quest.task_index + 1) > 0) (quest.task_index, quest.quantity, quest.update_date) = (quest.task_index + 1, 0, deed.Now);
            else Complete(deed, quest, row);
        }, return_action__.Invoke);

    public override void GetForceTutorial(Delegate_GetForceTutorial__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, Tables.tutorial_force.tutorial_id, Tables.tutorial_force.is_completed);

    public override void SetForceTutorial(int tutorialID, bool isCompleted, Delegate_SetForceTutorial__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var tutorial = deed.Mine.Tables.tutorial_force;
            (tutorial.tutorial_id, tutorial.is_completed) = (tutorialID, isCompleted);
        }, return_action__.Invoke);

    private static t_quest FindQuest(Deed deed, int id) => Need(deed.Mine.Tables.quest.Find(quest => quest.id == id), eSERVER_ERROR.NOT_EXIST_QUEST_DATA);

    private static t_quest Begin(Deed deed, int id)
    {
        var quest = new t_quest { id = id, is_new = true, update_date = deed.Now };
        deed.Mine.Tables.quest.Add(quest);
        return quest;
    }

    /// <summary>Counts something that happened for all quests whose task it is.</summary>
    private static void Count(Deed deed, Predicate<QuestTask> isMeant)
    {
        foreach (var quest in deed.Mine.Tables.quest)
            if (!quest.IsTaskComplete && quest.tbl_questTask is { } task && isMeant(task)) (quest.quantity, quest.update_date) = (quest.quantity + 1, deed.Now);
    }

    private void Complete(Deed deed, t_quest quest, QuestGroup row)
    {
        var (tables, reward) = (deed.Mine.Tables, deed.Mine.Reward(eRewardReasonType.QuestClear));
        reward.AddFixed(row.RewardID);
        // The client reads from the quest that goes whether it was done or given up.
        quest.completed = true;
        deed.Mine.TableChanges.Remove(tables.quest, quest);
        AddToCleared(tables.quest_clear, quest.id, deed.Now);
        if (QuestGroup.Map_.ContainsKey(row.NextGroupID) && !tables.ClearQuest(row.NextGroupID) && !tables.quest.Exists(quest => quest.id == row.NextGroupID))
            Begin(deed, row.NextGroupID);
        deed.Then(() => Client?.OnQuestCompleted(quest.id, reward.Shown));
    }

    private static void AddToCleared(List<t_quest_clear> blocks, int quest, DateTime now)
    {
        var block = blocks.Find(block => Array.IndexOf(block.quest_id, 0) >= 0);
        if (block == null) blocks.Add(block = new t_quest_clear { pos = blocks.Count });
        block.quest_id[Array.IndexOf(block.quest_id, 0)] = quest;
        block.update_date = now;
    }
}
