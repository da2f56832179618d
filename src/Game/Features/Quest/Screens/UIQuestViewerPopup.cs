/*
 * Shows the quest handed to SelectGroup, which stores it, rebuilds task rows, rewards and buttons,
 * and then selects the current task. While open, the popup hears quest and auto-mode events and
 * refreshes itself from that same QuestInfo. The player may look at another task than the one the
 * quest stands at, so the two indices are kept apart. Going on and claiming rewards are handed to
 * the quest tracker before the popup closes; giving up is asked of the server here, and the
 * tracker hears of it only on success.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.Quest;
using TBL.WorldMap;
using UIExtension;
using ZozivuVIR;

namespace Game;

/// <summary>One quest in detail: its tasks, what they ask for, and what it gives. It follows the quest while it is open.</summary>
public sealed partial class UIQuestViewerPopup : UIPopup
{
    private const int GiveUpQuestion = 101504, GoOn = 913000007, Stop = 913000012;

    [Authored] private TextGraphic? txtQuestTitle;
    [Authored] private TextGraphic? txtQuestDesc;
    [Authored] private TextGraphic? txtQuestType;
    [Authored] private TextGraphic? txtQuestZone;
    [Authored] private TextGraphic? txtQuestQuantity;
    [Authored] private Button? btnGiveUp;
    [Authored] private Button? btnProgress;
    [Authored] private TextGraphic? txtProgress;
    [Authored] private Button? btnGetRewards;
    [Authored] private Button? btnClose;
    [Authored] private ListView questTaskScrollView = null!;

    private readonly List<QuestTask> tblQuestTaskList = [];
    private QuestInfo? selectQuestInfo;
    /// <summary>
    /// Starts at -1, which matches no row.
    /// </summary>
    private int selectTaskIndex = -1;

    private static UIQuestQuickWidget? Tracker => Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick).Live();

    /// <summary>
    /// SelectTask has to come after UpdateTask, since it reads the list filled there and marks the
    /// rows built from it.
    /// </summary>
    public void SelectGroup(QuestInfo questInfo)
    {
        selectQuestInfo = questInfo;
        txtQuestTitle.SetText(TextExtension.GetMessageText(questInfo.tblQuestGroup.Title));
        txtQuestDesc.SetText(TextExtension.GetMessageText(questInfo.tblQuestGroup.Desc));
        UpdateTask();
        UpdateReward();
        UpdateQuestButtonState();
        SelectTask(questInfo.taskIndex);
    }

    public void SelectTask(int taskIndex)
    {
        selectTaskIndex = taskIndex;
        // The cast turns a negative index into a huge one, so one comparison rejects -1 as well as
        // an index past the end. The index is stored by then, but texts and marks stay as they
        // were.
        if (selectQuestInfo is not { } info || (uint)taskIndex >= tblQuestTaskList.Count) return;
        var task = tblQuestTaskList[taskIndex];
        if (Zone.Map_.TryGetValue(task.TargetZoneID, out var zone)) txtQuestZone.SetText(zone.Title);
        txtQuestType.SetText(task.GetObjectiveTypeName());
        // A task already passed counts as full, the current one shows the live quantity, a later
        // one 0. With the quest at index 2 and goals of 5, index 1 reads ( 5 / 5 ) and index 3
        // reads ( 0 / 5 ).
        ShowQuantity(taskIndex.CompareTo(info.taskIndex) switch
        {
            < 0 => task.ObjectiveQuantity,
            0 => info.quantity,
            _ => 0,
        }, task.ObjectiveQuantity);
        foreach (var row in ShownTasks) row.SetSelect(selectTaskIndex == row.taskIndex);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Listen(true);
        foreach (var goods in rewardGoodsList) goods.onClickCallBack = static target => target.ShowTooltip();
        if (btnGiveUp) btnGiveUp.OnClick.Set(() => TrySubQuestGiveUp(checkMsg: true));
        if (btnProgress) btnProgress.OnClick.Set(OnClick_ProgressQuest);
        if (btnGetRewards) btnGetRewards.OnClick.Set(OnClick_GetRewards);
        if (btnClose) btnClose.OnClick.Set(() => OnClose(false));
    }

    protected override void OnCloseComplete()
    {
        base.OnCloseComplete();
        Listen(false);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // Covers a popup that is destroyed without having finished closing; otherwise the event
        // manager would keep handlers of a dead popup.
        Listen(false);
    }

    private void Listen(bool on)
    {
        if (Global.EventTriggerManager is not { } events) return;
        events.Hear(on, QXEventTriggerType.QuestInfoChange, OnQuestInfoChange);
        events.Hear(on, QXEventTriggerType.PlayerAutoChanged, OnPlayerAutoChanged);
    }

    private IEnumerable<UIQuestViewerTaskInfo> ShownTasks => questTaskScrollView.Shown.Select(static row => row.GetComponent<UIQuestViewerTaskInfo>()!);

    private void UpdateTask()
    {
        tblQuestTaskList.Clear();
        foreach (var id in selectQuestInfo!.tblQuestGroup.TaskID)
            if (QuestTask.Map_.TryGetValue(id, out var task)) tblQuestTaskList.Add(task);
        // Each row's callback captures its own index, so a click leads back to SelectTask, which
        // marks that row and unmarks the others.
        questTaskScrollView.Show<UIQuestViewerTaskInfo>(tblQuestTaskList.Count, (row, index) =>
        {
            row.OnClickCallback = () => SelectTask(index);
            row.SetData(index, tblQuestTaskList[index], selectQuestInfo!);
            row.SetSelect(selectTaskIndex == index);
        }, fromTop: true);
    }

    private void ShowQuantity(int count, int goal) => txtQuestQuantity.SetText($"( {count} / {goal} )");

    /// <summary>Only a side quest can be given up, and only one that is not done.</summary>
    private void UpdateQuestButtonState()
    {
        if (selectQuestInfo is not { } info) return;
        btnProgress.Show(!info.completed);
        txtProgress.SetText(UIQuestQuickWidget.IsPursuing(info) ? Stop : GoOn);
        btnGetRewards.Show(info.completed);
        btnGiveUp.Show(info is { questType: eQuestType.Sub, completed: false, IsAccepted: true });
    }

    /// <summary>He may arrive while his player reads.</summary>
    private void OnPlayerAutoChanged(object[] evt) => UpdateQuestButtonState();

    private void OnQuestInfoChange(object[] evt)
    {
        if (selectQuestInfo is not { } info || evt is not [List<t_quest> quests, ..]) return;
        foreach (var quest in quests)
            if (quest.eflag == eDirtyFlag.UPDATE && quest.id == info.tblQuestGroup.QuestID) UpdateQuestInfo(quest.task_index);
    }

    /// <summary>
    /// Takes the index at which the quest now stands. The live quantity belongs to that task, so it
    /// is written only while that task is the selected one; row colours and buttons are refreshed
    /// either way.
    /// </summary>
    private void UpdateQuestInfo(int taskIndex)
    {
        if (taskIndex == selectTaskIndex) ShowQuantity(selectQuestInfo!.quantity, selectQuestInfo.maxQuantity);
        foreach (var row in ShownTasks) row.UpdateQuestState(selectQuestInfo!);
        UpdateQuestButtonState();
    }

    private void OnClick_ProgressQuest() => LeaveTo(static (tracker, info) => tracker.QuestAction(info));

    private void OnClick_GetRewards() => LeaveTo(static (tracker, info) => tracker.TryQuestTaskComplete(info));

    private void LeaveTo(Action<UIQuestQuickWidget, QuestInfo> action)
    {
        // Without a quest or a live tracker the press does nothing, and the popup stays open.
        if (selectQuestInfo is not { } info || Tracker is not { } tracker) return;
        action(tracker, info);
        OnClose(false);
    }

    /// <summary>
    /// Runs twice for one surrender: the button passes true, which only opens the question, and the
    /// answer calls back with false, which sends the request.
    /// </summary>
    private void TrySubQuestGiveUp(bool checkMsg)
    {
        if (selectQuestInfo is not { questType: eQuestType.Sub } info) return;
        if (checkMsg) Global.UIManager.OpenMsgPopup(GiveUpQuestion, null, () => TrySubQuestGiveUp(checkMsg: false));
        else RequestSubQuestGiveUp(info.tblQuestGroup.QuestID, info.tbl_questTask?.TaskID ?? 0).LeaveRunning();
    }

    /// <summary>
    /// Takes the task id before the request goes out, so the tracker can still compare it with the
    /// walk's target once the server has dropped the quest. A refusal leaves tracker and popup as
    /// they are.
    /// </summary>
    private async Task RequestSubQuestGiveUp(int questGroupId, int questTaskId)
    {
        if (!await Requests.Ask(server => server.QuestGroupAbandon(questGroupId))) return;
        Tracker?.OnGiveUpSubQuest(questTaskId);
        // The popup may have been destroyed during the wait; the tracker is told even then.
        if (this) OnClose(false);
    }
}
