using System.Numerics;
using DB.game;
using LevelDesign;
using MultiGame;
using TBL.ConstTable;
using TBL.Quest;

namespace Service;

internal sealed partial class FieldSession
{
    /// <summary>Who comes so near to where a quest leads has arrived.</summary>
    private const float Arrival = 6;

    /// <summary>Clients show nothing of quests before they have opened the world.</summary>
    private static readonly TimeSpan s_opening = TimeSpan.FromSeconds(2);

    private DateTime? _arrivalsFrom;
    private bool _isOpen;

    /// <summary>Not in a battle, nor in a story, which another one would interrupt.</summary>
    public bool HasTimeForQuests => !IsInMatch && !IsInStory;

    public override void QuestGroupAccept(int questID, Vector3 playerPosition, Delegate_QuestGroupAccept__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var tables = deed.Mine.Tables;
            var row = Need(QuestGroup.Map_.GetValueOrDefault(questID), eSERVER_ERROR.NOT_EXIST_QUEST_DATA);
            Need(!tables.quest.Exists(quest => quest.id == questID), eSERVER_ERROR.ALREADY_ACCEPTED);
            Need(!tables.ClearQuest(questID), eSERVER_ERROR.QUEST_ALREADY_COMPLETED);
            Need(row.RequireLevel <= tables.character.level && (row.RequireClearQuest <= 0 || tables.ClearQuest(row.RequireClearQuest)));
            var most = Const.Map_.GetValueOrDefault(eConstValue.SUBQUEST_MAXQUANTITY)?.Value ?? int.MaxValue;
            Need(tables.quest.Count(quest => quest.tbl_quest?.QuestType == eQuestType.Sub) < most, eSERVER_ERROR.NO_MORE_ACCEPT_SUBQUEST_MAXQUANTITY);
            return deed.Mine.BeginQuest(questID).Sent();
        }, return_action__.Invoke);

    /// <summary>Nobody could take up any but a side quest again.</summary>
    public override void QuestGroupAbandon(int questID, Delegate_QuestGroupAbandon__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var quest = FindQuest(deed, questID);
            Need(quest.tbl_quest is not { QuestType: not eQuestType.Sub });
            deed.Mine.Tables.quest.Remove(quest);
        }, return_action__.Invoke);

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
        // Whoever still loads the place means a thing in the last one.
        if (Client == null && action_type is (eObjectActionType.PropInteract or eObjectActionType.ColliderTrigger))
        {
            return_action__(eSERVER_ERROR.FAILURE_IGNORE);
            return;
        }
        if (action_type == eObjectActionType.PropInteract && !_channel.Things.Use(Hero, network_scene_id))
        {
            return_action__(eSERVER_ERROR.NO_EXIST_TARGET);
            return;
        }
        if (action_type == eObjectActionType.ColliderTrigger && _channel.Things.IsAt(this, network_scene_id))
            _channel.Script.Raise<LDConditionTrigger>(trigger => trigger._triggerObject == network_scene_id, this);
        _player.Do(deed =>
        {
            if (action_type == eObjectActionType.PropInteract) deed.Mine.Advance(eQuestObjectiveTargetType.Operate, _channel.Things.RowOf(network_scene_id));
            else if (network_scene_id < 0) deed.Mine.Advance(task => task.IsContentsUIOpenQuestComplete() && task.ActionType == action_type && task.ScreenTarget() == network_scene_id);
            // Of all that leads to a person, one thing is talked about at a time. Hunts and ways are not the client's to tell.
            else if (deed.Mine.Tables.FindQuestOf(network_scene_id)?.tbl_questTask is { ObjectiveType: eQuestObjectiveTargetType.NPC_Conversation } talk
                && talk.ActionType == action_type) deed.Mine.Advance(task => task == talk);
        }, return_action__.Invoke);
    }

    /// <summary>Ends the current task of a quest, and the quest with its last one.</summary>
    public override void RequestQuestTaskCompleteAsync(int questID, Delegate_RequestQuestTaskCompleteAsync__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var quest = FindQuest(deed, questID);
            var row = Need(quest.tbl_quest);
            Need(quest.IsTaskComplete);
            var ending = quest.tbl_questTask?.PostEventID ?? 0;
            deed.Then(() => ExpectFilms(ending, deed.Now));
            if (row.TaskID.ElementAtOrDefault(quest.task_index + 1) > 0) deed.Mine.GoOn(quest);
            else Complete(deed, quest, row);
        }, return_action__.Invoke);

    /// <summary>Notices when the character stands where a quest leads.</summary>
    public void CheckArrivals(DateTime now)
    {
        if (now < (_arrivalsFrom ??= now + s_opening)) return;
        if (!_isOpen && HasTimeForQuests)
        {
            // What was written since the character was last played opens with a talk, which nobody would hear before.
            _isOpen = true;
            _player.Do(static deed => deed.Mine.BeginDueQuests());
        }
        foreach (var quest in Tables.quest)
        {
            if (quest is not { IsTaskComplete: false, tbl_questTask: { ObjectiveType: eQuestObjectiveTargetType.Arrive } task } || task.TargetZoneID != Zone?.ZoneID) continue;
            if (Service.World.Levels.PlaceOf(_channel.Stage, task.TargetPos) is not { } place || Vector3.Distance(place, Position) > Arrival) continue;
            _player.Do(deed => deed.Mine.Advance(arrived => arrived == task));
            return;
        }
    }

    /// <summary>The character has broken something.</summary>
    public void OnUsed(int row) => _player.Do(deed => deed.Mine.Advance(eQuestObjectiveTargetType.Operate, row));

    /// <param name="ending">What is shown of the task that is over.</param>
    /// <param name="begin">Of tasks that began then, their beginning is shown, too.</param>
    private void ExpectFilms(int ending, DateTime begin)
    {
        var beginnings = Tables.quest.Where(quest => quest.update_date == begin).Select(static quest => quest.tbl_questTask?.PreEventID ?? 0);
        foreach (var id in beginnings.Prepend(ending))
            if (QuestEvent.Map_.TryGetValue(id, out var shown)) Hero.Spectator.Expect(shown);
    }

    private static t_quest FindQuest(Deed deed, int id) => Need(deed.Mine.Tables.quest.Find(quest => quest.id == id), eSERVER_ERROR.NOT_EXIST_QUEST_DATA);

    private void Complete(Deed deed, t_quest quest, QuestGroup row)
    {
        var (tables, reward) = (deed.Mine.Tables, deed.Mine.Reward(eRewardReasonType.QuestClear));
        reward.AddFixed(row.RewardID);
        // The client reads from the quest that goes whether it was done or given up.
        quest.completed = true;
        deed.Mine.TableChanges.Remove(tables.quest, quest);
        deed.Mine.MarkCleared(quest.id);
        deed.Mine.Tally(eAchievementType.Quest_Group_Complete_Count);
        deed.Mine.BeginDueQuests();
        // The window with the reward opens when the quest goes, so it has to know by then.
        deed.First(() => Client?.OnQuestCompleted(quest.id, reward.Shown));
    }
}
