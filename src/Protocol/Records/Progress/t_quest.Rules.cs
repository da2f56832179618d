/*
 * Finds the table rows of a quest from id and task_index and keeps them, so that repeated reads
 * skip the lookup. The progress properties go through tbl_questTask, and that goes through
 * tbl_quest first, which drops the kept task when id changes.
 */
using TBL;
using TBL.Quest;

namespace DB.game;

public partial class t_quest
{
    private QuestGroup? _tbl_quest;
    private QuestTask? _tbl_quest_task;

    public QuestGroup? tbl_quest
    {
        get
        {
            if (_tbl_quest?.QuestID == id) return _tbl_quest;
            (_tbl_quest, _tbl_quest_task) = (QuestGroup.Map_.GetValueOrDefault(id), null);
            if (_tbl_quest == null) TableHost.WarnOnce($"quest_id:{id} TBL.Quest.QuestGroup not exist");
            return _tbl_quest;
        }
    }

    /// <summary>The current task. Where it has no row, the last task found stands for it.</summary>
    public QuestTask? tbl_questTask
    {
        get
        {
            // The cast makes a negative index huge, so -1 becomes 4294967295 and fails the same
            // check as an index past the end.
            if (tbl_quest?.TaskID is not { } tasks || (uint)task_index >= tasks.Length) return _tbl_quest_task;
            var task = tasks[task_index];
            if (_tbl_quest_task?.TaskID == task) return _tbl_quest_task;
            _tbl_quest_task = QuestTask.Map_.GetValueOrDefault(task) ?? _tbl_quest_task;
            if (_tbl_quest_task == null) TableHost.WarnOnce($"quest_id:{id} TaskID:{task} TBL.Quest.QuestTask not exist");
            return _tbl_quest_task;
        }
    }

    public IReadOnlyList<int> ObjectiveID => tbl_questTask?.ObjectiveID ?? [];
    public int MaxQuantity => tbl_questTask?.ObjectiveQuantity ?? 0;
    /// <summary>
    /// Without a task this is false, although MaxQuantity is then 0.
    /// </summary>
    public bool IsTaskComplete => tbl_questTask is { } task && quantity >= task.ObjectiveQuantity;
}
