/*
 * Supplies the shared room popup with the bag's expansion rows, the number of expansions already
 * bought and the kind of discount, and turns a purchase into a request to the inventory manager.
 */
using DB;
using TBL.PlayerTable;

namespace Game;

/// <summary>Buys more room in the bag.</summary>
public sealed partial class UIInventoryExtensionPopup : RoomPopup
{
    /// <summary>Runs once more room was bought.</summary>
    public Action? OnExtensionFinish { get; set; }

    protected override IReadOnlyList<Step> Steps => Array.ConvertAll(InventoryExpand.Array_, row => new Step(row.InventoryCount, row.UseCostType, row.UseCostValue));

    protected override int Bought => RecordHost.Player.character.inventory_expansion_count;

    protected override eCostValueDiscountContentsType Discount => eCostValueDiscountContentsType.ItemInventoryExpandCost;

    /// <summary>
    /// The callback is read at the purchase, so it must be set before.
    /// </summary>
    protected override void Buy(int step) => InventoryManager.RequestInventoryExtention((byte)step, OnExtensionFinish).LeaveRunning();
}
