/*
 * Keeps the accepted and offered quests in questList, and entries on screen just for those of the
 * selected group. A change goes to the list first and then to the entry, which is taken from a
 * pool and returned to it. Switching the group rebuilds the entries from the list, which stays as
 * it is. Sorting is a step of its own: adding an entry merely raises a bit in updateFlag.
 */
using DB;
using DB.game;
using Engine.UI;
using MultiGame;
using TBL.Quest;

namespace Game;

// Which quests there are, and the entries of the group that is shown.
public sealed partial class UIQuestQuickWidget
{
    /// <summary>By quest.</summary>
    private readonly Dictionary<int, UIQuestQuickContainer> _questContainer = [];
    private readonly Queue<UIQuestQuickContainer> containerPoolQueue = new();
    private readonly List<QuestGroup> _offered = [];
    private readonly List<UIQuestQuickContainer> _sorted = [];
    private QuestWidgetGroup currentQuestWidgetGroup = QuestWidgetGroup.None;

    public QuestWidgetGroup GetQuestWidgetGroup() => currentQuestWidgetGroup;

    public void SelectQuestGroup(QuestWidgetGroup group)
    {
        if (group == currentQuestWidgetGroup) return;
        // Must be set before the entries are rebuilt, since AddContainer filters by it.
        currentQuestWidgetGroup = group;
        for (var i = 0; i < toggleQuestGroups.Length; i++) toggleQuestGroups[i].SetSilently(i == (int)group);

        _group.Clear();
        foreach (var entry in _questContainer.Values) Pool(entry);
        _questContainer.Clear();
        foreach (var info in questList) AddContainer(info);
        // Who is on the way to a quest still is.
        foreach (var entry in _questContainer.Values)
            if (entry.questInfo is { } info && IsPursuing(info))
            {
                // Init has just switched the entry's automatic mode off, so the pursued quest has
                // to be picked again.
                _group.OnTap(entry);
                break;
            }
        ShowEmptyHints();
    }

    private QuestInfo? FindQuest(int questId) => questList.Find(info => info.tblQuestGroup.QuestID == questId);

    /// <summary>Lists what the people of the zone offer, whatever the player's level.</summary>
    private void BuildSubQuestContainers()
    {
        _offered.Clear();
        foreach (var person in Global.DataManager.LevelDesignData.GetSpawnerList(Ingame.WorldType, Ingame.IngameID, Ingame.IngameLevelType, eObjectType.NPC))
            Global.QuestManager.CollectAcceptableSubQuests(person._networkSceneID, checkPlayerLevel: false, _offered);
        // Runs backwards because RemoveQuest shortens the list; accepted quests stay even when
        // nobody offers them.
        for (var i = questList.Count - 1; i >= 0; i--)
            if (!questList[i].IsAccepted && !_offered.Contains(questList[i].tblQuestGroup)) RemoveQuest(questList[i].tblQuestGroup.QuestID);
        // A quest already listed keeps its QuestInfo and its entry.
        foreach (var group in _offered)
            if (FindQuest(group.QuestID) is null) Add(new QuestInfo { tblQuestGroup = group });
    }

    private void AddQuest(t_quest quest)
    {
        if (quest.tbl_quest is not { } group) return;
        var info = new QuestInfo { quest = quest, tblQuestGroup = group };
        Add(info);
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.MinimapQuestAreaCreated, info);
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.MinimapQuestAreaChanged, quest);
    }

    private void Add(QuestInfo info)
    {
        // Keeps one record per quest ID: an offered quest that is now accepted gives way to its
        // accepted record.
        RemoveQuest(info.tblQuestGroup.QuestID);
        questList.Add(info);
        AddContainer(info);
        updateFlag |= UIUpdateFlag.ChangeQuestList;
    }

    private void RemoveQuest(int questId)
    {
        if (FindQuest(questId) is { } info)
        {
            questList.Remove(info);
            updateFlag |= UIUpdateFlag.ChangeQuestList;
            // AddQuest announces an area for accepted quests alone, so offered ones have none to
            // take back.
            if (info.IsAccepted) Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.MinimapQuestAreaRemove, questId);
        }
        if (_questContainer.Remove(questId, out var entry)) Pool(entry);
    }

    private void AddContainer(QuestInfo info)
    {
        // While Progress is shown, an offered quest stays in questList without an entry until the
        // group is switched.
        if (currentQuestWidgetGroup != (info.IsAccepted ? QuestWidgetGroup.Progress : QuestWidgetGroup.NotProgress)) return;
        if (!containerPoolQueue.TryDequeue(out var entry)) entry = _widgetContainer.Copy(_scrollContent);
        entry.Owner.SetActive(true);
        entry.Transform.SetAsLastSibling();
        _questContainer[info.tblQuestGroup.QuestID] = entry;
        entry.Init(this, info);
        updateFlag |= UIUpdateFlag.QuestContainerSorting;
    }

    private void Pool(UIQuestQuickContainer entry)
    {
        // Leaves _questContainer alone, so SelectQuestGroup can call it while looping over that
        // dictionary; callers drop the key themselves.
        if (_group.ActiveToggle == entry) _group.Clear();
        entry.Clear();
        containerPoolQueue.Enqueue(entry);
    }

    private void SortContainers()
    {
        _sorted.Clear();
        _sorted.AddRange(_questContainer.Values);
        _sorted.SortStably(static (a, b) => Rank(a).CompareTo(Rank(b)));
        // Moving each entry to the end in turn leaves them in sorted order, behind the pooled
        // ones.
        foreach (var entry in _sorted) entry.Transform.SetAsLastSibling();

        // Compares type, then required level, then ID: within one type, level 5 comes before level
        // 12.
        static (eQuestType, int, int) Rank(UIQuestQuickContainer entry) =>
            entry.questInfo is { tblQuestGroup: var group } ? (group.QuestType, group.RequireLevel, group.QuestID) : default;
    }

    private void ShowEmptyHints()
    {
        _emptyMainQuestDesc.Show(_questContainer.Count == 0 && currentQuestWidgetGroup == QuestWidgetGroup.Progress);
        _emptySubQuestDesc.Show(_questContainer.Count == 0 && currentQuestWidgetGroup == QuestWidgetGroup.NotProgress);
    }

    /// <summary>
    /// Asks questList rather than the entries, so the dot also tells of offers while the accepted
    /// quests are shown.
    /// </summary>
    private void ShowNotifyDot() => acceptableQuestNotify.Live()?.SetActive(questList.Exists(static info => info is { IsAccepted: false, IsAboveLevel: false }));
}
