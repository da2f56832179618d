using DB;
using DB.game;
using Engine.UI;
using ZozivuVIR;

namespace Game;

/// <summary>
/// The quests at the edge of the world's page: those that the player pursues, and those that people here offer. A press on one does what it
/// asks for next.
/// </summary>
public sealed partial class UIQuestQuickWidget : UIHUD
{
    /// <summary>Not while its quests are handed in.</summary>
    [Authored] private CanvasGroup _panel = null!;

    /// <summary>Where there is nothing to pursue, and where nobody offers anything.</summary>
    [Authored] private SceneObject? _emptyMainQuestDesc;
    [Authored] private SceneObject? _emptySubQuestDesc;

    [Authored] private UIQuestQuickContainer _widgetContainer = null!;
    [Authored] private Rect _scrollContent = null!;

    /// <summary>Somebody offers a quest that the player can take.</summary>
    [Authored] private UINotifyDot? acceptableQuestNotify;

    /// <summary>By group.</summary>
    [Authored] private Toggle[] toggleQuestGroups = [];

    /// <summary>Does what a press on the first quest does.</summary>
    [Authored] private Key _key;

    private readonly VostrelTypeToggleGroup _group = new();
    private UIUpdateFlag updateFlag;

    /// <summary>What is done once at the end of a frame, however often it was asked for.</summary>
    [Flags]
    private enum UIUpdateFlag
    {
        None = 0,
        CollectSubQuest = 1,
        ChangeQuestList = 2,
        QuestContainerSorting = 4,
    }

    /// <summary>The quests of both groups, in the order in which they came.</summary>
    public List<QuestInfo> questList { get; } = [];

    public VostrelTypeToggleGroup ToggleGroup => _group;

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    public List<QuestInfo> GetQuestInfos() => questList;

    public bool HasQuestInfo(int questID) => questList.Exists(info => info.quest is { } quest && quest.id == questID);

    /// <summary>The entry of a quest, for lessons that point at it.</summary>
    public Rect? GetContainerRectTrans(int questID) => _questContainer.GetValueOrDefault(questID).Live()?.GetRectTransform();

    /// <summary>Makes room for the menu.</summary>
    public void OnChangeVisibleQuickMenu(bool visible) => _panel.Owner.SetActive(!visible);

    /// <summary>The character pursues no quest by itself any more.</summary>
    public void AutoQuestModeOff()
    {
        if (_group.ActiveToggle is { } active) _group.OnTap(active);
    }

    /// <summary>The player has given a quest up.</summary>
    public void OnGiveUpSubQuest(int questTaskId)
    {
        if (IsWalkingTo(questTaskId)) Global.AutoMoveManager.StopAutoMove();
        updateFlag |= UIUpdateFlag.CollectSubQuest;
    }

    /// <summary>Shows what became of the quests, once the player has seen what their end brought.</summary>
    public void OnQuestInfoChange(List<t_quest> quests, List<t_quest> prevQuestList)
    {
        foreach (var quest in quests)
            switch (quest.eflag)
            {
                case eDirtyFlag.DELETE:
                    RemoveQuest(quest.id);
                    updateFlag |= UIUpdateFlag.CollectSubQuest;
                    break;
                case eDirtyFlag.INSERT when RecordHost.Player.quest.Find(held => held.id == quest.id) is { } held:
                    AddQuest(held);
                    updateFlag |= UIUpdateFlag.CollectSubQuest;
                    TellTutorial(eTutorialConditionType.QuestActive, quest.id);
                    break;
                case eDirtyFlag.UPDATE:
                    _questContainer.GetValueOrDefault(quest.id).Live()?.UpdateUI(isUpdate: true);
                    if (FindQuest(quest.id) is { quest: { } listed }) Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.MinimapQuestAreaChanged, listed);
                    if (prevQuestList.Find(old => old.id == quest.id) is { } old && old.task_index != quest.task_index) TellTutorial(eTutorialConditionType.QuestActive, quest.id);
                    break;
            }
    }

    internal static void TellTutorial(eTutorialConditionType what, int value) => Global.TutorialManager.CheckTutorialCondition(what, value, "");

    protected override void OnStarted()
    {
        base.OnStarted();
        foreach (var (index, toggle) in toggleQuestGroups.Index())
            toggle.OnValueChanged.Add(isOn =>
            {
                if (isOn) SelectQuestGroup((QuestWidgetGroup)index);
            });
        updateFlag = UIUpdateFlag.CollectSubQuest | UIUpdateFlag.ChangeQuestList | UIUpdateFlag.QuestContainerSorting;
        questList.Clear();
        foreach (var quest in RecordHost.Player.quest)
            if (quest.tbl_quest is { } group && !questList.Exists(info => info.tblQuestGroup == group)) AddQuest(quest);
        BuildSubQuestContainers();
        SelectQuestGroup(QuestWidgetGroup.Progress);
    }

    protected override void OnEnabled() => Listen(true);

    protected override void OnDisabled() => Listen(false);

    protected override void OnFrame()
    {
        if (_key != Key.None && Input.WentDown(_key) && Global.UIManager.IsWorldInFront && _panel.Interactable && !Global.TutorialManager.HasPageToTurn) TapFirst();
    }

    protected override void OnLateFrame()
    {
        if (updateFlag == UIUpdateFlag.None) return;
        if (updateFlag.HasFlag(UIUpdateFlag.CollectSubQuest)) BuildSubQuestContainers();
        if (updateFlag.HasFlag(UIUpdateFlag.QuestContainerSorting)) SortContainers();
        if (updateFlag.HasFlag(UIUpdateFlag.ChangeQuestList))
        {
            ShowEmptyHints();
            ShowNotifyDot();
        }
        updateFlag = UIUpdateFlag.None;
    }

    private void Listen(bool on)
    {
        if (Global.EventTriggerManager is not { } bus) return;
        bus.Hear(on, QXEventTriggerType.QuestInfoChange, OnQuestRowsChange);
        bus.Hear(on, QXEventTriggerType.PlayerLevelup, OnPlayerLevelup);
        bus.Hear(on, QXEventTriggerType.PlayerAutoChanged, OnPlayerAutoChanged);
        bus.Hear(on, QXEventTriggerType.StoryModeBegin, OnStoryModeBegin);
        bus.Hear(on, QXEventTriggerType.StoryModeLeave, OnStoryModeLeave);
    }

    /// <summary>A quest that is done looks so at once, while its last words are still being said.</summary>
    private void OnQuestRowsChange(object[] evt)
    {
        if (evt is not [List<t_quest> quests, ..]) return;
        foreach (var quest in quests)
            if (quest is { eflag: eDirtyFlag.DELETE, completed: true })
                _questContainer.GetValueOrDefault(quest.id).Live()?.SetQuestTaskComplete(isQuestCompleted: true, isTaskCompleted: true, isUpdate: true);
    }

    private void OnPlayerLevelup(object[] evt)
    {
        foreach (var entry in _questContainer.Values) entry.UpdateQuestColor();
        ShowNotifyDot();
    }

    private void OnPlayerAutoChanged(object[] evt)
    {
        if (evt is [eAutoModeType.AutoQuest, ..]) return;
        foreach (var entry in _questContainer.Values)
            if (entry.IsOnToggle) _group.OnTap(entry);
    }

    private void OnStoryModeBegin(object[] evt)
    {
        foreach (var entry in _questContainer.Values) entry.CloseIfOpen();
    }

    private void OnStoryModeLeave(object[] evt) => updateFlag |= UIUpdateFlag.CollectSubQuest;
}
