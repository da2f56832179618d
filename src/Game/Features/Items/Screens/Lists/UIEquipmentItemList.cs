using DB;
using DB.game;
using Engine.UI;

namespace Game;

/// <summary>The player's equipment of one kind, worn or not, from which a forge's screen has something chosen.</summary>
public sealed partial class UIEquipmentItemList : UIComponent
{
    [Authored] private QXToggle? _toggle1;
    [Authored] private QXToggle? _toggle2;
    [Authored] private QXToggle? _toggle3;
    [Authored] private QXToggle? _toggle4;
    [Authored] private UIPInvenItemSlot? _grid;
    [Authored] private int itemCountPerRow = 5;
    private Category _selectedCategory;
    private bool _refreshDirty;
    private bool _resetPosition;

    /// <summary>What is worn stands first.</summary>
    public bool sortingEquipmentFirstOrder { get; set; } = true;

    public bool sortingLevelDescending { get; set; }

    /// <summary>Decides the order first.</summary>
    public Comparison<t_equip_item>? PreCompare { get; set; }

    public Action? OnRefreshItemListCallback { get; set; }

    public Action? ChangeCategoryCallback { get; set; }

    public Action<ItemSlot, t_equip_item>? OnClickItemCallback { get; set; }

    /// <summary>Which pieces may appear; none for all.</summary>
    public Func<t_equip_item, bool>? CheckAppendItemCallback { get; set; }

    /// <summary>What is shown, in its order: the player's own records.</summary>
    public List<t_equip_item> _equipItemList { get; } = new(500);

    public int showItemCount => _equipItemList.Count;

    /// <summary>The next list begins with weapons, whatever was chosen last.</summary>
    public static void ForgetCategory() => InPlay.Of<LastCategory>().Category = Category.Weapon;

    public UIPInvenItemSlot? invenItemSlot
    {
        get => _grid.Live();
        set
        {
            if (_grid == value) return;
            _grid = value;
            Connect();
        }
    }

    private QXToggle?[] Toggles => [_toggle1, _toggle2, _toggle3, _toggle4];

    public void SetCategory(eInvenItemType Type) => SetCategory(GetCategory(Type));

    public void SetCategory(Category category)
    {
        if (category == _selectedCategory) return;
        InPlay.Of<LastCategory>().Category = category == Category.Jewel ? Category.Weapon : category;
        _selectedCategory = category;
        ChangeCategoryCallback?.Invoke();
        FindCategoryToggle(category)?.SetSilently(true);
        RefreshList();
    }

    public Toggle? FindCategoryToggle(Category category) => Toggles.ElementAtOrDefault((int)category - 1).Live();

    /// <summary>Gathers the list anew at the end of the frame.</summary>
    public void RefreshList() => _refreshDirty = true;

    /// <summary>Pieces of the category that nobody wears.</summary>
    public List<t_equip_item> GetInvenItemList() => RecordHost.Player.inventory.FindAll(IsOfCategory);

    protected override void OnStarted()
    {
        for (var i = 0; i < Toggles.Length; i++)
        {
            var category = (Category)(i + 1);
            if (Toggles[i].Live() is { } toggle)
                toggle.OnValueChanged.Add(isOn =>
                {
                    if (isOn) SetCategory(category);
                });
        }
        // Whoever has brought a grid may have marked a piece in it already.
        if (invenItemSlot is { IsInitialised: false }) Connect();
        if (_selectedCategory == Category.None) SetCategory(InPlay.Of<LastCategory>().Category);
        ItemMananger.onChangeEquipItemLockCallback += OnLockChanged;
    }

    /// <summary>Whoever comes back from the shop may have another piece.</summary>
    protected override void OnEnabled() => RefreshList();

    protected override void OnDestroyed() => ItemMananger.onChangeEquipItemLockCallback -= OnLockChanged;

    protected override void OnLateFrame()
    {
        if (!_refreshDirty) return;
        _refreshDirty = false;
        if (invenItemSlot is not { } grid) return;
        Gather();
        grid.OnRefreshList(_equipItemList, _resetPosition);
        _resetPosition = false;
        OnRefreshItemListCallback?.Invoke();
    }

    private void Gather()
    {
        _equipItemList.Clear();
        AddFrom(RecordHost.Player.equipment);
        AddFrom(RecordHost.Player.inventory);
        ItemMananger.SetInventorySort(_equipItemList, sortingEquipmentFirstOrder, sortingLevelDescending, PreCompare);
    }

    private void AddFrom(List<t_equip_item> owned)
    {
        foreach (var piece in owned)
            if (IsOfCategory(piece) && CheckAppendItemCallback?.Invoke(piece) != false) _equipItemList.Add(piece);
    }

    private bool IsOfCategory(t_equip_item piece) => _selectedCategory != Category.None && GetCategory(piece.GetInventoryType()) == _selectedCategory;

    private void Connect()
    {
        _resetPosition = true;
        RefreshList();
        if (invenItemSlot is not { } grid) return;
        if (!grid.IsInitialised)
        {
            grid.Init(itemCountPerRow, _equipItemList, [], OnClick_ItemSlot, false, true, false);
            grid.UpdateListView();
            return;
        }
        grid.ClearAllSelected();
        grid.OnClickCallback = OnClick_ItemSlot;
    }

    private void OnClick_ItemSlot(ItemSlot slot, bool isOn)
    {
        if (isOn && slot.Item is { } piece) OnClickItemCallback?.Invoke(slot, piece);
    }

    private void OnLockChanged(ItemUid uid, bool isLock) => RefreshList();

    /// <summary>The next list begins with the category that was chosen last.</summary>
    private sealed class LastCategory
    {
        public Category Category = Category.Weapon;
    }
}
