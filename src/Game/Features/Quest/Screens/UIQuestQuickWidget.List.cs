using DB;
using DB.game;
using Engine.UI;
using MultiGame;
using TBL.Quest;

namespace Game;

// Which quests there are, and the entries of the group that is shown.
public sealed partial class UIQuestQuickWidget
{
    /// <summary>Between two entries.</summary>
    private const float Spacing = 4;

    /// <summary>By quest.</summary>
    private readonly Dictionary<int, UIQuestQuickContainer> _questContainer = [];
    private readonly Queue<UIQuestQuickContainer> containerPoolQueue = new();
    private readonly List<QuestGroup> _offered = [];
    private readonly List<UIQuestQuickContainer> _sorted = [];
    private QuestWidgetGroup currentQuestWidgetGroup = QuestWidgetGroup.None;

    /// <summary>There is so much room.</summary>
    private float? _listHeight;
    private int _firstShown;

    public QuestWidgetGroup GetQuestWidgetGroup() => currentQuestWidgetGroup;

    public void SelectQuestGroup(QuestWidgetGroup group)
    {
        if (group == currentQuestWidgetGroup) return;
        var hasSeenOffers = group == QuestWidgetGroup.NotProgress || currentQuestWidgetGroup == QuestWidgetGroup.NotProgress;
        currentQuestWidgetGroup = group;
        for (var i = 0; i < toggleQuestGroups.Length; i++) toggleQuestGroups[i].SetSilently(i == (int)group);

        _group.Clear();
        foreach (var entry in _questContainer.Values) Pool(entry);
        _questContainer.Clear();
        foreach (var info in questList) AddContainer(info);
        // Who is on the way to a quest still is.
        foreach (var entry in _questContainer.Values)
            if (entry.questInfo?.tbl_questTask is { } task && IsWalkingTo(task.TaskID))
            {
                _group.OnTap(entry);
                break;
            }
        ShowEmptyHints();
        if (hasSeenOffers) NoteOffers();
    }

    private QuestInfo? FindQuest(int questId) => questList.Find(info => info.tblQuestGroup.QuestID == questId);

    /// <summary>Lists what the people of the zone offer, whatever the player's level, and what the story will go on with.</summary>
    private void BuildSubQuestContainers()
    {
        _offered.Clear();
        foreach (var person in Global.DataManager.LevelDesignData.GetSpawnerList(Ingame.WorldType, Ingame.IngameID, Ingame.IngameLevelType, eObjectType.NPC))
            Global.QuestManager.CollectAcceptableSubQuests(person._networkSceneID, checkPlayerLevel: false, _offered);
        if (Story.Waiting is { } next) _offered.Add(next);
        for (var i = questList.Count - 1; i >= 0; i--)
            if (!questList[i].IsAccepted && !_offered.Contains(questList[i].tblQuestGroup)) RemoveQuest(questList[i].tblQuestGroup.QuestID);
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
            if (info.IsAccepted) Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.MinimapQuestAreaRemove, questId);
        }
        if (_questContainer.Remove(questId, out var entry)) Pool(entry);
    }

    private void AddContainer(QuestInfo info)
    {
        if (currentQuestWidgetGroup != (info.IsAccepted || info.IsNextOfStory ? QuestWidgetGroup.Progress : QuestWidgetGroup.NotProgress)) return;
        if (!containerPoolQueue.TryDequeue(out var entry)) entry = _widgetContainer.Copy(_scrollContent);
        entry.Owner.SetActive(true);
        entry.Transform.SetAsLastSibling();
        _questContainer[info.tblQuestGroup.QuestID] = entry;
        entry.Init(this, info);
        updateFlag |= UIUpdateFlag.QuestContainerSorting;
    }

    private void Pool(UIQuestQuickContainer entry)
    {
        if (_group.ActiveToggle == entry) _group.Clear();
        entry.Clear();
        containerPoolQueue.Enqueue(entry);
    }

    private void SortContainers()
    {
        _sorted.Clear();
        _sorted.AddRange(_questContainer.Values);
        _sorted.SortStably(static (a, b) => Rank(a).CompareTo(Rank(b)));
        // Where the story's quest stood until it was told.
        _storyTold.Transform.SetAsLastSibling();
        foreach (var entry in _sorted) entry.Transform.SetAsLastSibling();

        // Of what people offer the greatest comes first that the character is up to, and last what it is not.
        static (eQuestType, bool, int, int) Rank(UIQuestQuickContainer entry) => entry.questInfo switch
        {
            null => default,
            // Beside the story one sees what one has just taken on.
            { IsAccepted: true, tblQuestGroup: { QuestType: not eQuestType.Main } group } when group.QuestID == InPlay.Of<PursuedQuest>().Id => (eQuestType.Main, true, -1, group.QuestID),
            // What only waits to be handed in is found at once.
            { IsAccepted: true, taskCompleted: true, tblQuestGroup: { QuestType: not eQuestType.Main } group } => (eQuestType.Main, true, 0, group.QuestID),
            { IsNextOfStory: true, IsAboveLevel: true } => (eQuestType.None, true, default, default),
            { IsAccepted: false, IsAboveLevel: false, tblQuestGroup: var group } => (group.QuestType, false, -group.RequireLevel, group.QuestID),
            { tblQuestGroup: var group } info => (group.QuestType, !info.IsAccepted, group.RequireLevel, group.QuestID),
        };
    }

    /// <summary>
    /// Whoever goes on with a quest finds it where he looks, also after a step has led him elsewhere. Beside it stand as many others as
    /// can be seen whole.
    /// </summary>
    private void RevealPursued()
    {
        if (_scrollContent.GetComponentInParent<ScrollView>().Live() is not { } view) return;
        _listHeight ??= view.Rect.Height;
        var pursued = _sorted.IndexOf(_questContainer.GetValueOrDefault(InPlay.Of<PursuedQuest>().Id)!);
        if (pursued < 0 && (_storyTold.Owner.Active || _sorted.Count == 0))
        {
            view.Rect.SetHeight(_listHeight.Value);
            return;
        }
        pursued = Math.Max(0, pursued);
        // As little as possible moves.
        var first = Math.Min(_firstShown, pursued);
        var last = first;
        var height = _sorted[first].Rect.Height;
        while (last < _sorted.Count - 1 && Fits(last + 1)) height += HeightWith(++last);
        if (last < pursued) (first, last, height) = (pursued, pursued, _sorted[pursued].Rect.Height);
        while (first > 0 && Fits(first - 1)) height += HeightWith(--first);
        _firstShown = first;
        view.Rect.SetHeight(height);
        view.Reveal(_sorted[last].Rect);
        view.Reveal(_sorted[first].Rect);

        bool Fits(int index) => height + HeightWith(index) <= _listHeight;
        float HeightWith(int index) => _sorted[index].Rect.Height + Spacing;
    }

    private void ShowEmptyHints()
    {
        var hasNothingToDo = _questContainer.Count == 0 && currentQuestWidgetGroup == QuestWidgetGroup.Progress;
        var isTold = currentQuestWidgetGroup == QuestWidgetGroup.Progress && Story.IsTold;
        _emptyMainQuestDesc.Show(hasNothingToDo && !isTold);
        _storyTold.Show(isTold);
        _emptySubQuestDesc.Show(_questContainer.Count == 0 && currentQuestWidgetGroup == QuestWidgetGroup.NotProgress);
    }

    /// <summary>Something can be taken on that the player has not seen yet.</summary>
    private void ShowNotifyDot()
    {
        var seen = InPlay.Of<SeenOffers>().Quests;
        acceptableQuestNotify.Live()?.SetActive(questList.Exists(info => CanTakeOn(info) && !seen.Contains(info.tblQuestGroup.QuestID)));
    }

    private static bool CanTakeOn(QuestInfo info) => info is { IsAccepted: false, IsNextOfStory: false, IsAboveLevel: false };

    /// <summary>Whoever opens or leaves the list of offers has seen them.</summary>
    private void NoteOffers()
    {
        foreach (var info in questList)
            if (CanTakeOn(info)) InPlay.Of<SeenOffers>().Quests.Add(info.tblQuestGroup.QuestID);
        ShowNotifyDot();
    }

    private sealed class SeenOffers
    {
        public HashSet<int> Quests { get; } = [];
    }

    /// <summary>The quest that was taken on or pressed last.</summary>
    private sealed class PursuedQuest
    {
        public int Id;
    }
}
