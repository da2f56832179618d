/*
 * Shows one task as a row whose colour tells whether it is done, current or still to come, judged
 * by its index against the quest's current one. The popup fills the row through SetData, recolours
 * it through UpdateQuestState when the quest changes, and marks it through SetSelect. A click only
 * invokes the popup's callback, which decides on the selection.
 */
using Engine.UI;
using TBL.Quest;
using UIExtension;

namespace Game;

/// <summary>A task in the list of a quest.</summary>
public sealed partial class UIQuestViewerTaskInfo : Component
{
    [Authored] private SceneObject imgSelected = null!;
    [Authored] private TextGraphic txtTaskName = null!;
    [Authored] private Button btnClick = null!;
    [Authored] private Color completeTaskColor = new(0.5f, 0.5f, 0.5f);
    [Authored] private Color progressTaskColor = new(1, 0.9215686f, 0.0156863f);
    [Authored] private Color nextTaskColor = Color.White;

    private QuestTaskState state;

    public enum QuestTaskState
    {
        /// <summary>It comes later.</summary>
        None = 0,
        Complete = 1,
        Progress = 2,
    }

    public Action? OnClickCallback { get; set; }

    public int taskIndex { get; set; }

    public void SetData(int task_index, QuestTask? tbl_quest_task, QuestInfo questInfo)
    {
        // Has to be set first, since UpdateQuestState compares it with the quest's index.
        taskIndex = task_index;
        UpdateQuestState(questInfo);
        txtTaskName.Text = TextExtension.GetMessageText(tbl_quest_task?.TaskDesc ?? 0);
    }

    public void UpdateQuestState(QuestInfo questInfo)
    {
        // With the quest at index 2, rows 0 and 1 are Complete, row 2 is Progress and row 3 is
        // None.
        state = taskIndex.CompareTo(questInfo.taskIndex) switch
        {
            < 0 => QuestTaskState.Complete,
            0 => QuestTaskState.Progress,
            _ => QuestTaskState.None,
        };
        txtTaskName.Color = GetTextColor();
    }

    public Color GetTextColor() => state switch
    {
        QuestTaskState.Complete => completeTaskColor,
        QuestTaskState.Progress => progressTaskColor,
        _ => nextTaskColor,
    };

    public void SetSelect(bool selected)
    {
        imgSelected.SetActive(selected);
        txtTaskName.Bold = selected;
    }

    public void OnClick_Task() => OnClickCallback?.Invoke();

    protected override void OnStarted() => btnClick.OnClick.Set(OnClick_Task);
}
