/*
 * Lists the recipes whose products the character's class can use, by category and subcategory,
 * with filters and a choice of order. OnCreated builds _recipes once; after that tabs, toggles and
 * the sort button all lead to Refresh, which derives _shown from _recipes and fills the scroll
 * view. The recipes share _held, so the owner calls UpdateMaterialTotalCountDict when the player's
 * items change, and all counts follow. A tap passes through OnClick_Slot to
 * onClickMakeItemCallback.
 */
using DB;
using Engine.UI;
using TBL.ItemMake;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>All recipes of the character's class, by what they make.</summary>
public sealed partial class UIItemMakeList : UIComponent
{
    private const int HighestFirst = 201620, LowestFirst = 201630, ByGrade = 100250, ByKind = 100350;

    [Authored] private QXToggle[] _tabCategory = [];
    [Authored] private QXToggle[] _tabSubCategory = [];
    [Authored] private SceneObject _objSubTabRoot = null!;
    [Authored] private Toggle _toggleShowOnlyItemCanMake = null!;

    /// <summary>All, single pieces, pieces of sets.</summary>
    [Authored] private Toggle[] _filters = [];
    [Authored] private SceneObject _filterLine = null!;
    [Authored] private Button _btnSort = null!;
    [Authored] private TextGraphic _txtSort = null!;
    [Authored] private ListView _scrollView = null!;
    [Authored] private SceneObject _empty = null!;

    /// <summary>
    /// Every ItemMakeData holds this same object and reads it live, so one Update renews
    /// canMakeCount for all recipes.
    /// </summary>
    private readonly ItemTotalCounts _held = new(countsWorn: true);
    private readonly List<ItemMakeData> _recipes = [];
    private List<ItemMakeData> _shown = [];
    private MakeCategoryInfo? _category;
    private eMakeItemSubType _subCategory = eMakeItemSubType.None;
    private ItemMakeData? _selected;
    /// <summary>
    /// Used for all categories but Etc, which goes by _byGrade; each keeps its value while the
    /// other kind of category is open.
    /// </summary>
    private bool _highestFirst = true;
    private bool _byGrade;

    /// <summary>
    /// The values are the places of the toggles in _filters, so the authored order there must
    /// match.
    /// </summary>
    private enum Filter
    {
        All = 0,
        Single = 1,
        Set = 2,
    }

    /// <summary>Hears which recipe the player wants.</summary>
    public Action<ItemMakeData>? onClickMakeItemCallback { get; set; }

    /// <summary>While something is made, the recipe stays.</summary>
    public bool IsHeld { get; set; }

    private bool IsEtc => _category?.MakeItemType == eMakeItemType.Etc;

    /// <summary>
    /// Asks for materials for at least one and the level of the recipe itself; the level for
    /// wearing the piece does not count here. False for null.
    /// </summary>
    public static bool IsCanMake(ItemMakeData? recipe) => recipe is { canMakeCount: > 0 } && RecordHost.Player.character.level >= recipe.tblMakeInfo.RequireLevel;

    public ItemMakeData? FindItemMakeData(int itemMakeId) => _recipes.Find(recipe => recipe.tblMakeInfo.ID == itemMakeId);

    public void SetCategory(eMakeItemType type)
    {
        // Nothing happens for the category that is already open or for a type without a row.
        if (_category?.MakeItemType == type || !MakeCategoryInfo.Map_.TryGetValue(type, out var category)) return;
        _category = category;
        Choose(_tabCategory, Array.IndexOf(MakeCategoryInfo.Array_, category));
        ShowSubCategories(category);
        _filterLine.Show(!IsEtc);
        // Needs the new _category, because IsEtc decides which pair of labels applies.
        WriteOrder();
        // Reset first, or SetSubCategory would return early when both categories begin with the
        // same subcategory, and the list would keep showing the old one.
        _subCategory = eMakeItemSubType.None;
        SetSubCategory(category.SubCategoryType.FirstOrDefault(eMakeItemSubType.None));
        if (IsEtc) Global.TutorialManager.CheckTutorialCondition(eTutorialConditionType.SelectEtcMakeCategory, 0, "");
    }

    public void SetSubCategory(eMakeItemSubType type)
    {
        if (_subCategory == type) return;
        _subCategory = type;
        // Needs a category, so SetCategory must have run before. A type without a tab still
        // filters the list, but no tab is marked.
        if (Array.IndexOf(_category!.SubCategoryType, type) is >= 0 and var index && index < _tabSubCategory.Length) Choose(_tabSubCategory, index);
        Refresh(fromTop: true);
    }

    /// <summary>Their group only knows them once they are seen.</summary>
    private static void Choose(QXToggle[] tabs, int index)
    {
        // Set silently, so that marking a tab does not lead back into SetCategory or
        // SetSubCategory. The others are switched off by hand, as the group may not know them yet.
        tabs[index].SetSilently(true);
        foreach (var tab in tabs)
            if (tab != tabs[index]) tab.SetSilently(false);
    }

    /// <summary>What the player holds has changed.</summary>
    public void UpdateMaterialTotalCountDict()
    {
        // Comes first, since both the marks and the list read these counts. The list then keeps
        // its scroll position.
        _held.Update();
        UpdateNotify();
        Refresh(fromTop: false);
    }

    protected override void OnCreated()
    {
        _held.Update();
        // Recipes without an item row or for another class are left out here, once, so later
        // filters need not test for them.
        foreach (var row in MakeInfo.Array_)
            if (Item.Map_.TryGetValue(row.CompleteItemID, out var item) && Check_ValidTblMakeInfo(item)) _recipes.Add(new ItemMakeData(row, item, _held));
        PrepareTabs();
        _toggleShowOnlyItemCanMake.OnValueChanged.Set(_ => Refresh(fromTop: true));
        foreach (var filter in _filters) filter.OnValueChanged.Set(_ => Refresh(fromTop: true));
        _btnSort.OnClick.Set(() =>
        {
            if (IsEtc) _byGrade = !_byGrade;
            else _highestFirst = !_highestFirst;
            WriteOrder();
            Refresh(fromTop: true);
        });
        // Opens the first category, which also fills the list for the first time; the tabs need
        // their handlers by then.
        SetCategory(MakeCategoryInfo.Array_.FirstOrDefault()?.MakeItemType ?? eMakeItemType.None);
        UpdateNotify();
    }

    /// <summary>Whether the character can use what comes out.</summary>
    private static bool Check_ValidTblMakeInfo(Item item) => item.ItemGroupType != eItemGroupType.Equipment
        || EquipItem.Map_.GetValueOrDefault(item.ID) is { } equipment && (equipment.EquipClassType == eCharacterClassType.None || equipment.EquipClassType == RecordHost.Player.class_type);

    private void PrepareTabs()
    {
        for (var i = 0; i < _tabCategory.Length; i++)
        {
            var category = MakeCategoryInfo.Array_.ElementAtOrDefault(i);
            _tabCategory[i].Show(category is not null);
            if (category is null) continue;
            _tabCategory[i].SetIcon(Global.UIManager.GetIconSprite(category.MainCategoryImage, true));
            _tabCategory[i].OnValueChanged.Set(isOn =>
            {
                // The tab that goes off reports a change, too, and is ignored.
                if (isOn) SetCategory(category.MakeItemType);
            });
        }
    }

    private void ShowSubCategories(MakeCategoryInfo category)
    {
        // A single subcategory leaves nothing to choose, so the row of tabs is hidden.
        _objSubTabRoot.Show(category.SubCategoryType.Length > 1);
        for (var i = 0; i < _tabSubCategory.Length; i++)
        {
            // Tabs beyond the last subcategory get None and are hidden: with three subcategories
            // and five tabs, the last two. The variable belongs to one pass of the loop, so each
            // handler below keeps its own type.
            var type = i < category.SubCategoryType.Length ? category.SubCategoryType[i] : eMakeItemSubType.None;
            _tabSubCategory[i].Show(type != eMakeItemSubType.None);
            if (type == eMakeItemSubType.None) continue;
            _tabSubCategory[i].SetIcon(Global.UIManager.GetIconSprite(category.Image.ElementAtOrDefault(i), true));
            // The same tabs serve every category, so each change of category replaces their
            // handlers.
            _tabSubCategory[i].OnValueChanged.Set(isOn =>
            {
                if (isOn) SetSubCategory(type);
            });
        }
        UpdateNotify();
    }

    /// <summary>Marks the tabs in which something can be made now.</summary>
    private void UpdateNotify()
    {
        var possible = _recipes.FindAll(IsCanMake);
        // Tabs and categories are paired by place, so the loop ends with the shorter of the two.
        for (var i = 0; i < Math.Min(_tabCategory.Length, MakeCategoryInfo.Array_.Length); i++)
            _tabCategory[i].SetNotify(possible.Exists(recipe => recipe.tblMakeInfo.MakeItemType == MakeCategoryInfo.Array_[i].MakeItemType));
        for (var i = 0; i < Math.Min(_tabSubCategory.Length, _category?.SubCategoryType.Length ?? 0); i++)
            _tabSubCategory[i].SetNotify(possible.Exists(recipe => recipe.tblMakeInfo.SubCategoryType == _category!.SubCategoryType[i]));
    }

    private void WriteOrder() => _txtSort.SetText(IsEtc ? _byGrade ? ByGrade : ByKind : _highestFirst ? HighestFirst : LowestFirst);

    private void Refresh(bool fromTop)
    {
        _shown = [.. Ordered(_recipes.Where(IsWanted))];
        // The callback reads the field _shown, so a later RefreshShown draws from the current list
        // and marks the current _selected.
        _scrollView.Show<ItemMakeSlot>(_shown.Count, (slot, index) => slot.Show(_shown[index], _shown[index] == _selected, IsCanMake(_shown[index]), OnClick_Slot), fromTop);
        _empty.Show(_shown.Count == 0);
    }

    private bool IsWanted(ItemMakeData recipe)
    {
        var row = recipe.tblMakeInfo;
        // A recipe with isShow off appears only once the character reaches its level. The filters
        // concern equipment alone, everything else passes; with no filter on, FindIndex gives -1,
        // which counts like All.
        return row.SubCategoryType == _subCategory && (row.isShow || RecordHost.Player.character.level >= row.RequireLevel)
            && (!_toggleShowOnlyItemCanMake.IsOn || IsCanMake(recipe)) && (recipe.tblEquipItem is not { } piece || Array.FindIndex(_filters, static filter => filter.IsOn) switch
            {
                (int)Filter.Single => piece.SetID < 1,
                (int)Filter.Set => piece.SetID > 0,
                _ => true,
            });
    }

    private IEnumerable<ItemMakeData> Ordered(IEnumerable<ItemMakeData> recipes)
    {
        // By kind, the first key is 0 for all, so the ID alone decides; by grade, the highest
        // grade comes first and the ID settles ties.
        if (IsEtc) return recipes.OrderByDescending(recipe => _byGrade ? recipe.tblItem.Grade : 0).ThenBy(static recipe => recipe.tblMakeInfo.ID);
        // The sign turns the order round: with the highest first, levels 10 and 30 become -10 and
        // -30, so 30 leads. The ID is left without it and rises in both orders.
        var sign = _highestFirst ? -1 : 1;
        return recipes.OrderBy(recipe => sign * recipe.tblItem.ItemLevel).ThenBy(recipe => sign * recipe.tblItem.Grade).ThenBy(static recipe => recipe.tblMakeInfo.ID);
    }

    private void OnClick_Slot(ItemMakeData recipe)
    {
        if (IsHeld) return;
        _selected = recipe;
        onClickMakeItemCallback?.Invoke(recipe);
        // Redraws only the slots on view to move the mark; filter and order stay as they are.
        _scrollView.RefreshShown();
        // Only a tap on the topmost recipe meets the tutorial's condition.
        if (recipe == _shown[0]) Global.TutorialManager.CheckTutorialCondition(eTutorialConditionType.SelectMakeItem, 0, "");
    }
}
