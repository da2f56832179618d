using DB.game;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>The player's equipment beside a workshop: what can be used there stands first, and the rest is dim or left out.</summary>
public sealed partial class ForgeEquipmentList : UIComponent
{
    private const int HighestFirst = 201620, LowestFirst = 201630;

    [Authored] private UIEquipmentItemList _list = null!;
    [Authored] private Button _btnSort = null!;
    [Authored] private TextGraphic _txtSort = null!;

    /// <summary>Leaves out what cannot be used.</summary>
    [Authored] private Toggle _usableOnly = null!;
    [Authored] private SceneObject _usableOnlyLine = null!;

    private UIPInvenItemSlot? _grid;
    private Func<t_equip_item, bool> _isUsable = static _ => true;
    private ItemUid _marked;

    public IReadOnlyList<t_equip_item> Shown => _list._equipItemList;

    public UIEquipmentItemList List => _list;

    /// <summary>Begins to show the equipment in the page's grid.</summary>
    /// <param name="onTap">Not called while the player only wants to look at things.</param>
    /// <param name="emptyText">A message that says why nothing is there.</param>
    /// <param name="appears">What may be listed at all; none for everything, with a switch for what can be used.</param>
    public void Bind(
        ForgeContentWidget workshop, UIPInvenItemSlot grid, Func<t_equip_item, bool> isUsable, Action<ItemSlot, t_equip_item> onTap, int emptyText, Func<t_equip_item, bool>? appears = null)
    {
        (_grid, _isUsable) = (grid, isUsable);
        _usableOnlyLine.Show(appears is null);
        _list.PreCompare = (a, b) => isUsable(b).CompareTo(isUsable(a));
        _list.CheckAppendItemCallback = appears ?? (piece => !_usableOnly.IsOn || isUsable(piece));
        _list.OnRefreshItemListCallback = () => workshop.SetVisibleEmptyListReason(_list.showItemCount == 0, emptyText);
        _list.OnClickItemCallback = (slot, piece) =>
        {
            if (workshop.isItemInfoMode) workshop.ShowItemDetailPopup(piece);
            else onTap(slot, piece);
        };
        _usableOnly.OnValueChanged.Set(_ => _list.RefreshList());
        _btnSort.OnClick.Set(() => Sort(!_list.sortingLevelDescending));
        Sort(highestFirst: true);
        Show();
    }

    /// <summary>Takes the grid, or takes it back from another list.</summary>
    public void Show()
    {
        this.Show(true);
        if (_grid.Live() is not { } grid) return;
        grid.CheckDimmedCallback = slot => slot.Item is not { } piece || !_isUsable(piece);
        _list.invenItemSlot = grid;
        _list.RefreshList();
    }

    /// <summary>Leaves the grid to another list.</summary>
    public void Hide()
    {
        _list.invenItemSlot = null;
        if (_grid.Live() is { } grid) grid.CheckDimmedCallback = null;
        this.Show(false);
    }

    public void Refresh() => _list.RefreshList();

    /// <summary>Marks the piece that all is about, and shows its kind once: the player may look at others meanwhile. None takes the mark away.</summary>
    public void Mark(t_equip_item? piece)
    {
        var before = _marked;
        _marked = piece?.item_uid ?? 0;
        if (piece is not null && _marked != before) _list.SetCategory(piece.GetInventoryType());
        if (_grid.Live() is { } grid) grid.SetMaindItemUID(_marked, null);
    }

    private void Sort(bool highestFirst)
    {
        _list.sortingLevelDescending = highestFirst;
        _txtSort.SetText(highestFirst ? HighestFirst : LowestFirst);
        _list.RefreshList();
    }
}
