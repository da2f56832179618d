/*
 * Leads a character's quests from acceptance through their tasks to the reward. A quest row holds
 * the index of its current task and the quantity reached in it; RequestActionAsync and
 * CountForQuests raise the quantity through Count, and RequestQuestTaskCompleteAsync moves on to
 * the next task or calls Complete. Rows are changed in Tables first, then noted in a PCTables and
 * pushed to the player. The forced tutorial's state is kept here as well.
 */
using System.Numerics;
using DB.game;
using MultiGame;
using TBL.Quest;

namespace Service;

internal sealed partial class FieldSession
{
    public override void QuestGroupAccept(int questID, Vector3 playerPosition, Delegate_QuestGroupAccept__out__ return_action__, Current current__)
    {
        // The first refusal that fits is the answer, and the later tests may use the row because
        // the first has made sure of it. A RequireLevel of 10 admits level 10, and a
        // RequireClearQuest of 0 asks for no earlier quest.
        var refusal = !QuestGroup.Map_.TryGetValue(questID, out var row) ? eSERVER_ERROR.NOT_EXIST_QUEST_DATA
            : Tables.quest.Exists(quest => quest.id == questID) ? eSERVER_ERROR.ALREADY_ACCEPTED
            : Tables.ClearQuest(questID) ? eSERVER_ERROR.QUEST_ALREADY_COMPLETED
            : row.RequireLevel > Tables.character.level || row.RequireClearQuest > 0 && !Tables.ClearQuest(row.RequireClearQuest) ? eSERVER_ERROR.FAILURE
            : eSERVER_ERROR.SUCCESS;
        if (refusal != eSERVER_ERROR.SUCCESS)
        {
            return_action__(refusal, new t_quest());
            return;
        }
        var quest = new t_quest { character_uid = Tables.character_uid, id = questID, is_new = true, update_date = DateTime.UtcNow };
        Tables.quest.Add(quest);
        PushQuest(quest);
        return_action__(eSERVER_ERROR.SUCCESS, quest.Sent());
    }

    public override void QuestGroupAbandon(int questID, Delegate_QuestGroupAbandon__out__ return_action__, Current current__)
    {
        if (FindQuest(questID) is not { } quest)
        {
            return_action__(eSERVER_ERROR.NOT_EXIST_QUEST_DATA);
            return;
        }
        var changes = PCTables.Create();
        // The quest is not entered among the cleared ones, so it can be accepted again.
        changes.quest.NoteRemoval(Tables.quest, quest);
        _player.Push(changes);
        return_action__(eSERVER_ERROR.SUCCESS);
    }

    public override void QuestGroupAlarmOff(int questID, Delegate_QuestGroupAlarmOff__out__ return_action__, Current current__)
    {
        // The pattern fails for a missing quest as well as for one whose alarm is already off; the
        // second search tells the two apart.
        if (FindQuest(questID) is not { is_new: true } quest)
        {
            return_action__(FindQuest(questID) == null ? eSERVER_ERROR.NOT_EXIST_QUEST_DATA : eSERVER_ERROR.FAILURE, new t_quest());
            return;
        }
        quest.is_new = false;
        PushQuest(quest);
        return_action__(eSERVER_ERROR.SUCCESS, quest.Sent());
    }

    public override void RequestActionAsync(NetworkSceneId network_scene_id, eObjectActionType action_type, Vector3 position,
        Delegate_RequestActionAsync__out__ return_action__, Current current__)
    {
        // An object that can't be used ends the request before any quest counts it.
        if (action_type == eObjectActionType.PropInteract && !_channel.Things.Use(this, network_scene_id))
        {
            return_action__(eSERVER_ERROR.NO_EXIST_TARGET);
            return;
        }
        if (action_type == eObjectActionType.ColliderTrigger) _channel.Things.Enter(this, network_scene_id);
        var changes = PCTables.Create();
        // A quest counts only if its current task names both this object and this kind of action.
        // Count changes rows but not the list, so the search may run on meanwhile.
        foreach (var quest in Tables.quest.Where(quest => quest.tbl_questTask is { } task && task.TargetID == network_scene_id && task.ActionType == action_type))
            Count(quest, changes);
        _player.Push(changes);
        return_action__(eSERVER_ERROR.SUCCESS);
    }

    /// <summary>Ends the current task of a quest, and the quest with its last one.</summary>
    public override void RequestQuestTaskCompleteAsync(int questID, Delegate_RequestQuestTaskCompleteAsync__out__ return_action__, Current current__)
    {
        // A quest whose own row or task row is missing from the game data is refused like one the
        // character doesn't have.
        if (FindQuest(questID) is not { tbl_quest: { } row, tbl_questTask: { } task } quest)
        {
            return_action__(eSERVER_ERROR.NOT_EXIST_QUEST_DATA);
            return;
        }
        // Hunted monsters and used objects are counted here; all else happens at the client.
        if (task.ObjectiveType is eQuestObjectiveTargetType.Clear or eQuestObjectiveTargetType.Operate && !quest.IsTaskComplete)
        {
            return_action__(eSERVER_ERROR.FAILURE);
            return;
        }
        // Past the end of the array the next task is 0, and a 0 within it ends the quest too. With
        // tasks 11, 12, 0 the index goes from 0 to 1, and the next call completes the quest. The
        // quantity starts again at 0, since it belongs to one task.
        if (row.TaskID.ElementAtOrDefault(quest.task_index + 1) > 0)
        {
            (quest.task_index, quest.quantity, quest.update_date) = (quest.task_index + 1, 0, DateTime.UtcNow);
            PushQuest(quest);
        }
        else
        {
            Complete(quest, row);
        }
        return_action__(eSERVER_ERROR.SUCCESS);
    }

    public override void GetForceTutorial(Delegate_GetForceTutorial__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, Tables.tutorial_force.tutorial_id, Tables.tutorial_force.is_completed);

    public override void SetForceTutorial(int tutorialID, bool isCompleted, Delegate_SetForceTutorial__out__ return_action__, Current current__)
    {
        (Tables.tutorial_force.tutorial_id, Tables.tutorial_force.is_completed) = (tutorialID, isCompleted);
        var changes = PCTables.Create();
        changes.tutorial_force.Note(Tables.tutorial_force);
        _player.Push(changes);
        return_action__(eSERVER_ERROR.SUCCESS);
    }

    private t_quest? FindQuest(int id) => Tables.quest.Find(quest => quest.id == id);

    /// <summary>
    /// Pushes nothing itself: the caller hands in the changes and has to push them.
    /// </summary>
    private void CountForQuests(int objective, eQuestObjectiveTargetType type, PCTables changes)
    {
        foreach (var quest in Tables.quest)
            if (quest.tbl_questTask is { } task && task.ObjectiveType == type && task.ObjectiveID.Contains(objective)) Count(quest, changes);
    }

    /// <summary>
    /// A finished task counts no further, and its row is then not noted either.
    /// </summary>
    private static void Count(t_quest quest, PCTables changes)
    {
        if (quest.IsTaskComplete) return;
        quest.quantity++;
        quest.update_date = DateTime.UtcNow;
        changes.quest.Note(quest);
    }

    /// <summary>
    /// Gathers the reward, the removed quest, the cleared entry and the following quest in one set
    /// of changes, so that the client gets them with one push before it is told of the completion.
    /// </summary>
    private void Complete(t_quest quest, QuestGroup row)
    {
        var reward = new Rewards(Service, Tables, eRewardReasonType.QuestClear);
        reward.AddFixed(row.RewardID);
        reward.Changes.quest.NoteRemoval(Tables.quest, quest);
        reward.Changes.quest_clear.Note(AddToCleared(quest.id));
        // The following quest starts by itself, but only if it exists and is neither cleared nor
        // already running; otherwise it would be listed twice. The level is not asked for here.
        if (QuestGroup.Map_.ContainsKey(row.NextGroupID) && !Tables.ClearQuest(row.NextGroupID) && FindQuest(row.NextGroupID) == null)
        {
            var next = new t_quest { character_uid = Tables.character_uid, id = row.NextGroupID, is_new = true, update_date = DateTime.UtcNow };
            Tables.quest.Add(next);
            reward.Changes.quest.Note(next);
        }
        _player.Push(reward.Changes);
        Client?.OnQuestCompleted(quest.id, reward.Shown);
        if (reward.Shown.levelUp > 0) TellLevel();
    }

    /// <summary>
    /// Cleared quests lie in blocks with a fixed number of places, where 0 marks a free one. In 5,
    /// 7, 0, 0 the new id takes the third place.
    /// </summary>
    private t_quest_clear AddToCleared(int quest)
    {
        var block = Tables.quest_clear.Find(block => Array.IndexOf(block.quest_id, 0) >= 0);
        // The position is the count before the block is added, so blocks are numbered from 0. A
        // new block must begin with a free place, because the next step writes to the one it
        // finds.
        if (block == null) Tables.quest_clear.Add(block = new t_quest_clear { character_uid = Tables.character_uid, pos = Tables.quest_clear.Count });
        block.quest_id[Array.IndexOf(block.quest_id, 0)] = quest;
        block.update_date = DateTime.UtcNow;
        return block;
    }

    private void PushQuest(t_quest quest)
    {
        var changes = PCTables.Create();
        changes.quest.Note(quest);
        _player.Push(changes);
    }
}
