/*
 * Builds the list for the tab in front and passes it to the grid. RefreshInventory picks the
 * player's collection by MainTabType, filters it with Lists by sub tab and selling mode, sorts it
 * with GetSort and lets Turn reverse it. The chosen orders lie in _sorts by main tab, so the sub
 * tabs of one share an order; they are loaded when the page opens and saved when it is disabled.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.ClientOnlyTable;
using static eInvenTabType;
using static Game.InventorySortData;

namespace Game;

// What the tab in front lists, and in which order.
public sealed partial class UIInventoryEquipPage
{
    [Authored] private UIInventorySortingPopup inventorySortingPopup = null!;
    [Authored] private Button inventorySortingButton = null!;
    [Authored] private SceneObject ascendingImage = null!;
    [Authored] private SceneObject descendingImage = null!;
    private readonly BagSorts _sorts = new();
    /// <summary>
    /// This and _stacks hold what is listed now, for the tray to select from. Each refresh empties
    /// both and fills at most one.
    /// </summary>
    private List<t_equip_item> _pieces = [];
    private List<t_consume_item> _stacks = [];

    /// <summary>The order of the tab in front; 0 is its own.</summary>
    public (int Key, bool IsDescending) SortOfTab => _sorts[MainTabType];

    /// <summary>What the orders of the tab in front are called.</summary>
    public int[] SortTexts => MainTabType switch
    {
        EquipAll => [100340, 100240, 100250, 100260, 100270, 100280, 100290],
        CostumeAll => [100340, 100260, 100300],
        Gem => [100340, 100310, 100250],
        ConsumeAll => [100340, 100320, 100330],
        _ => [],
    };

    public void SortTab(int key, bool isDescending)
    {
        // Stored before the refresh, which reads the order back through SortOfTab.
        _sorts[MainTabType] = (key, isDescending);
        RefreshInventory(false);
        if (key > 0) OnItemDetailPopupClose();
    }

    /// <summary>Lists anew what the character carries.</summary>
    /// <param name="resetPos">Scrolls back to the start.</param>
    public void RefreshInventory(bool resetPos)
    {
        _isStale = false;
        (_pieces, _stacks) = ([], []);
        var (player, key) = (RecordHost.Player, SortOfTab.Key);
        switch (MainTabType)
        {
            case EquipAll:
                // FindAll makes a new list, so the sorting below leaves the player's inventory in
                // its own order.
                var pieces = player.inventory.FindAll(Lists);
                // Gives the tab's own order, which stays for key 0 and otherwise decides between
                // pieces that GetSort finds equal.
                ItemMananger.SetInventorySort(pieces, true, true);
                _pieces = Turn(GetSort(pieces, (EquipType)key));
                invenItemSlot.OnRefreshList(_pieces, resetPos);
                ShowEmpty(_pieces.Count == 0);
                break;
            case CostumeAll:
                var costumes = Turn(GetSort(player.costume_inventory.FindAll(Lists), (CostumeType)key));
                invenItemSlot.OnRefreshList(costumes, resetPos);
                ShowEmpty(costumes.Count == 0);
                break;
            case Gem or ConsumeAll:
                var stacks = player.consume_inventory.FindAll(Lists);
                // Both tabs draw on one inventory, but a key means something else on each: 2 is
                // _GRADE for gems and _SELL for consumables.
                _stacks = Turn(MainTabType == Gem ? GetSort(stacks, (GemType)key) : GetSort(stacks, (ConsumeType)key));
                invenItemSlot.OnRefreshList(_stacks, resetPos);
                ShowEmpty(_stacks.Count == 0);
                break;
        }
        ShowRoom();
        // OnFrame does either the list or the dot, so the search for better equipment falls into a
        // later frame than a refresh made there.
        _isDotStale = true;
    }

    private void OnOpenSortingPopup()
    {
        if (inventorySortingPopup.IsOpen) inventorySortingPopup.Close();
        else inventorySortingPopup.Open(this);
    }

    /// <summary>While things are chosen for sale, only those that may be sold are listed.</summary>
    private bool Lists(t_item item)
    {
        // The && binds first: a record without a valid row is always left out, one that cannot be
        // sold only while selling.
        if (!item.IsValidTbl() || _bOpenSellPopup && !item.GetIsSell()) return false;
        // An inventory type without a row counts as Etc.
        var kind = InventorySortType.Map_.GetValueOrDefault(item.GetInventoryType())?.SubCategory ?? Etc;
        // ConsumeAll has to leave out gems, which lie in the same inventory. Narrower tabs, and
        // Gem itself, take only their own kind.
        return _subTabType switch
        {
            EquipAll or CostumeAll => true,
            ConsumeAll => kind != Gem,
            _ => kind == _subTabType,
        };
    }

    /// <summary>The order of a tab itself has no other direction.</summary>
    private List<T> Turn<T>(List<T> sorted)
    {
        // Reverses in place, which is fine on the copy from GetSort. Ties turn round too: a1, b1,
        // c2 becomes c2, b1, a1.
        if (SortOfTab is { Key: > 0, IsDescending: true }) sorted.Reverse();
        return sorted;
    }

    /// <summary>
    /// Also sets the arrows of the sort button, so every case of RefreshInventory calls it, with an
    /// empty list or not.
    /// </summary>
    private void ShowEmpty(bool isEmpty)
    {
        objEmptyListReason.Show(isEmpty);
        var isDescending = SortOfTab is { Key: > 0, IsDescending: true };
        ascendingImage.Show(!isDescending);
        descendingImage.Show(isDescending);
    }
}
