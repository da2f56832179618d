/*
 * Lists the player's gems in a grid that it borrows from the page. Bind must come first, since it
 * stores the workshop, grid and tap handler; Show then sets the two filters, takes the grid and
 * fills it. RefreshList rebuilds the list from the player's inventory, and the sort button changes
 * order and direction before calling it. Hide takes the dimming rule off the grid again.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.ItemGemSocket;
using UIExtension;

namespace Game;

/// <summary>The player's gems in the list that all workshops share.</summary>
public sealed partial class UIGemItemList : UIComponent
{
    private const int ItemsPerRow = 6;
    private const int ColourUp = 201640, ColourDown = 201650, GradeUp = 201690, GradeDown = 201700;

    [Authored] private Button? _btnSort;
    [Authored] private TextGraphic? _txtSort;

    private readonly List<t_consume_item> _gems = [];
    private ForgeContentWidget _workshop = null!;
    private UIPInvenItemSlot? _grid;
    private Func<GemInfo, bool> _appears = static _ => true;
    private Func<GemInfo, bool> _isUsable = static _ => true;
    private Action<t_consume_item> _onTap = static _ => { };
    private int _emptyText;
    private GemSortOrderType _order = GemSortOrderType.Grade;
    private bool _isAscending;

    public IReadOnlyList<t_consume_item> Shown => _gems;

    /// <param name="onTap">Not called while the player only wants to look at things.</param>
    /// <param name="isAscending">Begins with the plainest gems.</param>
    public void Bind(ForgeContentWidget workshop, UIPInvenItemSlot grid, Action<t_consume_item> onTap, int emptyText, bool isAscending = false)
    {
        (_workshop, _grid, _onTap, _emptyText, _isAscending) = (workshop, grid, onTap, emptyText, isAscending);
        if (_btnSort) _btnSort.OnClick.Set(() =>
        {
            // The order changes only when leaving a descending state, so presses run through all
            // four: grade down, colour up, colour down, grade up, and grade down again.
            if (!_isAscending) _order = _order == GemSortOrderType.Grade ? GemSortOrderType.SocketType : GemSortOrderType.Grade;
            _isAscending = !_isAscending;
            RefreshList();
        });
    }

    /// <summary>Takes the grid for these gems.</summary>
    /// <param name="isUsable">The others are dim and stand last.</param>
    public void Show(Func<GemInfo, bool> appears, Func<GemInfo, bool> isUsable)
    {
        (_appears, _isUsable) = (appears, isUsable);
        // This must come before the refresh, because RefreshList does nothing while the owner is
        // inactive.
        this.Show(true);
        if (_grid.Live() is not { } grid) return;
        grid.ClearAllSelected();
        // The rule reads the field at the time of the call, so it follows the filter of the latest
        // Show. The direct lookup relies on RefreshList having listed only gems with a GemInfo
        // row.
        grid.CheckDimmedCallback = slot => slot.consumeItem is not { } gem || !_isUsable(GemInfo.Map_[gem.item_id]);
        // The grid is set up once; if that has been done already, only its click handler is
        // replaced.
        if (grid.IsInitialised) grid.OnClickCallback = OnClick_ItemSlot;
        else grid.Init(ItemsPerRow, _gems, OnClick_ItemSlot, false, true);
        RefreshList(fromTop: true);
    }

    public void Hide()
    {
        if (_grid.Live() is { } grid) grid.CheckDimmedCallback = null;
        this.Show(false);
    }

    public void Mark(ItemUid gem)
    {
        if (_grid.Live() is not { } grid) return;
        // The former mark goes first, so at most one gem is marked; 0 just clears it.
        grid.ClaerSelectItemSlot();
        if (gem != 0) grid.AddSelectItemSlot(gem);
    }

    public void RefreshList(bool fromTop = false)
    {
        if (!Owner.ActiveSelf || _grid.Live() is not { } grid) return;
        _gems.Clear();
        // Stacks without a GemInfo row are dropped here, which lets Compare and the dimming rule
        // look rows up without a check.
        _gems.AddRange(RecordHost.Player.GetConsumeItemList(eInvenItemType.Gem).Where(stack => GemInfo.Map_.TryGetValue(stack.item_id, out var gem) && _appears(gem)));
        _gems.SortStably(Compare);
        grid.OnRefreshList(_gems, fromTop);
        _workshop.SetVisibleEmptyListReason(_gems.Count == 0, _emptyText);
        _txtSort.SetText((_order, _isAscending) switch
        {
            (GemSortOrderType.SocketType, true) => ColourUp,
            (GemSortOrderType.SocketType, false) => ColourDown,
            (_, true) => GradeUp,
            _ => GradeDown,
        });
    }

    private int Compare(t_consume_item a, t_consume_item b)
    {
        var (left, right, sign) = (GemInfo.Map_[a.item_id], GemInfo.Map_[b.item_id], _isAscending ? 1 : -1);
        // Usable gems lead in both directions, so the sign is not applied here.
        if (_isUsable(left) != _isUsable(right)) return _isUsable(left) ? -1 : 1;
        // The sign reverses both keys: descending, grade 3 against grade 2 gives -1 and stands
        // first.
        var (grade, id) = (sign * left.GemGrade.CompareTo(right.GemGrade), sign * left.ID.CompareTo(right.ID));
        var (first, second) = _order == GemSortOrderType.SocketType ? (id, grade) : (grade, id);
        // The uid settles ties between stacks of one gem, and ignores the direction.
        return first != 0 ? first : second != 0 ? second : a.item_uid.Value.CompareTo(b.item_uid.Value);
    }

    private void OnClick_ItemSlot(ItemSlot slot, bool isOn)
    {
        if (slot.consumeItem is not { } gem) return;
        if (_workshop.isItemInfoMode) _workshop.ShowConsumeItemDetailPopup(gem.item_uid);
        else _onTap(gem);
    }
}
