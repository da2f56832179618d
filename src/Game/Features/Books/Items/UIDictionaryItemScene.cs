/*
 * Keeps the collections for the player's class, groups them by tab and draws the chosen group.
 * InitDataList builds the data at opening; UpdateGamedataTalbe attaches the player's records, then
 * and on each UpdateGoods. Main tabs lead through SetMainType to the sub tabs, and those through
 * SetSubType to the list. Changes do not draw by themselves: RefreshList and the methods that fill
 * the tabs raise flags, and OnUpdate does the drawing. Claims and fitting share the same selection
 * and flags.
 */
using DB;
using Engine.UI;
using TBL.ItemDictionary;
using static Game.QXEventTriggerType;

namespace Game;

/// <summary>
/// The book of finds: collections of things that the character has held at some time, what they pay, and the character, which tries them on.
/// </summary>
public sealed partial class UIDictionaryItemScene : UIScene
{
    [Authored] private Transform _mainTabScrollView = null!;
    [Authored] private Transform _subTabScrollView = null!;
    [Authored] private ListView _itemScrollView = null!;
    [Authored] private SceneObject _empty = null!;
    [Authored] private Button _btnItemDictionaryRewardAll = null!;

    private readonly Dictionary<int, DictionaryItemData> _totalItemDict = [];

    /// <summary>Those of a main tab as a whole stand under <see cref="eItemDictionarySubType.None"/>, too.</summary>
    private readonly Dictionary<(eItemDictionaryMainType, eItemDictionarySubType), List<DictionaryItemData>> _categoryDict = [];
    private readonly List<(ItemDictionayTab Row, DictionaryTab Tab)> _mainTabList = [], _subTabList = [];
    private List<DictionaryItemData> _currentViewItemDataList = [];
    private eItemDictionaryMainType _selectMainType;
    private eItemDictionarySubType _selectSubType;
    /// <summary>
    /// The first two ask OnUpdate for a redraw; the third says whether that redraw of the list
    /// begins at the top.
    /// </summary>
    private bool _updateFlag_ListItem, _updateFlag_TabProgress, _itemScrollViewResetPosition;

    public int selectedtblItemDictionaryId { get; private set; }

    public int selectedItemId { get; private set; }

    /// <summary>Several changes of a frame are shown once.</summary>
    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        if (_updateFlag_ListItem)
        {
            // Taken down before the work, so that a refresh asked for during the drawing is kept
            // for the next frame.
            _updateFlag_ListItem = false;
            UpdateList();
        }
        if (!_updateFlag_TabProgress) return;
        _updateFlag_TabProgress = false;
        ShowNews();
    }

    /// <summary>The costumes' style has a page of its own.</summary>
    public void SetMainType(eItemDictionaryMainType mainType)
    {
        if (mainType == _selectMainType) return;
        if (mainType == eItemDictionaryMainType.CostumeStyle)
        {
            // The press has already moved the toggle, so the tab still in view is switched on
            // again; its handler ends at the check above, since the type is the same.
            Choose(_mainTabList, tab => tab.MainType == _selectMainType);
            Global.UIManager.OpenUIScene<UIDictionaryCostumeScene>();
            return;
        }
        (_selectMainType, _selectSubType) = (mainType, eItemDictionarySubType.None);
        // FillSubTabs reads _selectMainType, and Choose needs the filled list, so this order must
        // stay.
        FillSubTabs();
        OnChangeMainCategory();
        Choose(_subTabList, tab => IsCategory_RemainReward(mainType, tab.SubType));
    }

    public void SetSubType(eItemDictionarySubType subType)
    {
        if (subType == _selectSubType) return;
        _selectSubType = subType;
        _itemDetailPopup.Show(false);
        RefreshList(isFromTop: true);
    }

    public bool IsCategory_RemainReward(eItemDictionaryMainType mainType, eItemDictionarySubType subType) => Category(mainType, subType).Exists(static data => data.HasReward);

    /// <summary>From 0 to 1.</summary>
    public float GetCategoryProgress(eItemDictionaryMainType mainType, eItemDictionarySubType subType) =>
        Category(mainType, subType) is { Count: > 0 } list ? list.Average(static data => data.progessValue) : 0;

    public void SetSelectedItem(int tblItemDictionary, int itemId)
    {
        if ((tblItemDictionary, itemId) == (selectedtblItemDictionaryId, selectedItemId)) return;
        (selectedtblItemDictionaryId, selectedItemId) = (tblItemDictionary, itemId);
        RefreshList(isFromTop: false);
    }

    public void OnEvent_BackButton()
    {
        if (_itemDetailPopup.Owner.ActiveSelf) _itemDetailPopup.Show(false);
        else Global.UIManager.CloseScene(false, true);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Header?.SetSceneBackEvent(OnEvent_BackButton);
        _btnItemDictionaryRewardAll.OnClick.Set(() => TryItemDictionaryRewardAll().LeaveRunning());
        // InitDataList comes first, because records are looked up in its dictionary; the records
        // must be in place before Choose asks where a reward waits. The figure is dressed before
        // the tabs, whose handlers can restore its things. OnUpdate(0) then draws at once instead
        // of with the next frame.
        InitDataList();
        UpdateGamedataTalbe();
        ImplChangeCharacter();
        FillMainTabs();
        Choose(_mainTabList, tab => tab.MainType != eItemDictionaryMainType.CostumeStyle && IsCategory_RemainReward(tab.MainType, eItemDictionarySubType.None));
        OnUpdate(0);
        Listen(true);
    }

    protected override void OnDestroyed()
    {
        Listen(false);
        base.OnDestroyed();
    }

    /// <summary>Switches on the first tab for which it is so, else the first one.</summary>
    private static void Choose(List<(ItemDictionayTab Row, DictionaryTab Tab)> tabs, Predicate<ItemDictionayTab> isWanted)
    {
        // FindIndex gives -1 where nothing fits, and Max makes it 0. If the third tab is the first
        // with a reward, index 2 is taken.
        if (tabs.Count > 0) tabs[Math.Max(0, tabs.FindIndex(tab => isWanted(tab.Row)))].Tab.Choose();
    }

    private static string IconOf(eItemDictionaryMainType mainType) => mainType switch
    {
        eItemDictionaryMainType.Costume => "Icon_Menu_Costume",
        eItemDictionaryMainType.CostumeStyle => "Icon_Menu_Achievement",
        _ => "Icon_Menu_Collection",
    };

    private void Listen(bool on) => Global.EventTriggerManager?.Hear(on, UpdateGoods, OnUpdateGoods);

    private void OnUpdateGoods(object[] args)
    {
        UpdateGamedataTalbe();
        RefreshList(isFromTop: false);
    }

    private void InitDataList()
    {
        foreach (var row in ItemDictionary.Array_)
        {
            // Collections for other classes are left out altogether, and UpdateGamedataTalbe then
            // passes over their records.
            if (!row.IsFor(RecordHost.Player.class_type)) continue;
            var data = new DictionaryItemData();
            data.SetData(row);
            _totalItemDict[row.ID] = data;
            // Both lists hold the same object, so a record attached once shows under the sub tab
            // and in the whole.
            foreach (var category in new[] { (row.MainType, row.SubType), (row.MainType, eItemDictionarySubType.None) })
            {
                if (!_categoryDict.TryGetValue(category, out var list)) _categoryDict[category] = list = [];
                list.Add(data);
            }
        }
    }

    /// <summary>Finds the records that belong to the collections.</summary>
    private void UpdateGamedataTalbe()
    {
        // A collection without a record keeps null and counts as empty: no thing held, progress 0.
        foreach (var held in RecordHost.Player.item_dictionary)
            if (_totalItemDict.TryGetValue(held.id, out var data)) data.itemDictionary = held;
        _btnItemDictionaryRewardAll.Interactable = GameNotificationManager.ShowItemCostumeDictionaryNotification();
    }

    /// <summary>
    /// An unknown pair gives a fresh empty list that is not stored, so callers need no null check.
    /// </summary>
    private List<DictionaryItemData> Category(eItemDictionaryMainType mainType, eItemDictionarySubType subType) => _categoryDict.GetValueOrDefault((mainType, subType)) ?? [];

    private void FillMainTabs()
    {
        using var tabs = new PooledRows<DictionaryTab>(_mainTabScrollView);
        // Several rows can share a main type, one for each sub tab; the first of them stands for
        // the main tab.
        foreach (var row in ItemDictionayTab.Array_.DistinctBy(static row => row.MainType).OrderBy(static row => row.MainType))
        {
            var tab = tabs.Next();
            tab.Fill(row.MainTypeDesc, () => SetMainType(row.MainType), IconOf(row.MainType));
            _mainTabList.Add((row, tab));
        }
        _updateFlag_TabProgress = true;
    }

    private void FillSubTabs()
    {
        // The pooled tabs now serve other rows, so the old pairs no longer hold.
        _subTabList.Clear();
        using (var tabs = new PooledRows<DictionaryTab>(_subTabScrollView))
            foreach (var row in ItemDictionayTab.Array_)
            {
                if (row.MainType != _selectMainType) continue;
                var tab = tabs.Next();
                tab.Fill(row.SubTypeDesc, () => SetSubType(row.SubType));
                _subTabList.Add((row, tab));
            }
        _updateFlag_TabProgress = true;
    }

    private void ShowNews()
    {
        foreach (var (row, tab) in _mainTabList)
        {
            // Style takes its mark from its own notification, and -1 hides its progress bar.
            var isStyle = row.MainType == eItemDictionaryMainType.CostumeStyle;
            tab.ShowState(isStyle ? GameNotificationManager.ShowStyleNotification() : IsCategory_RemainReward(row.MainType, eItemDictionarySubType.None), isStyle ? -1 : GetCategoryProgress(row.MainType, eItemDictionarySubType.None));
        }
        foreach (var (row, tab) in _subTabList) tab.ShowState(IsCategory_RemainReward(row.MainType, row.SubType), GetCategoryProgress(row.MainType, row.SubType));
    }

    /// <summary>With the next frame.</summary>
    private void RefreshList(bool isFromTop)
    {
        // In one frame, a refresh from the top followed by one that keeps the place still ends at
        // the top. Once the list is drawn its flag is down, and the old wish no longer counts.
        _itemScrollViewResetPosition = isFromTop || _updateFlag_ListItem && _itemScrollViewResetPosition;
        _updateFlag_ListItem = _updateFlag_TabProgress = true;
    }

    private void UpdateList()
    {
        _currentViewItemDataList = Category(_selectMainType, _selectSubType);
        _empty.Show(_currentViewItemDataList.Count == 0);
        _itemScrollView.Show<UIDictionaryItemCollection>(_currentViewItemDataList.Count, (row, index) => row.SetData(_currentViewItemDataList[index], this), _itemScrollViewResetPosition);
        // Moves only on a redraw from the top, so a claim does not make the list jump. -1 means
        // that no reward waits, and index 0 is already in view.
        if (_itemScrollViewResetPosition && _currentViewItemDataList.FindIndex(static data => data.HasReward) is > 0 and var waiting) _itemScrollView.MoveTo(waiting);
    }
}
