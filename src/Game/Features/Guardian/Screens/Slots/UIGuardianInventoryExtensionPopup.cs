/*
 * Supplies RoomPopup with the steps from the GuardianInventory table, the room bought so far and
 * the kind of discount, and hands a purchase to the guardian scene.
 */
using DB;
using TBL.Guardian;

namespace Game;

/// <summary>Buys room for more guardians.</summary>
public sealed partial class UIGuardianInventoryExtensionPopup : RoomPopup
{
    protected override IReadOnlyList<Step> Steps => Array.ConvertAll(GuardianInventory.Array_, static row => new Step(row.InventoryCount, row.UseCostType, row.UseCostValue));

    protected override int Bought => RecordHost.Player.guardianInfo.InventoryAddCount;

    protected override eCostValueDiscountContentsType Discount => eCostValueDiscountContentsType.GuardianInventoryExpandCost;

    protected override bool LeadsToShop => true;

    /// <summary>
    /// With any other current scene the cast gives null and nothing is requested.
    /// </summary>
    protected override void Buy(int step) => (Global.UIManager.GetCurScene() as UIGuardianScene)?.TryGuardianInvenExtention(step);
}
