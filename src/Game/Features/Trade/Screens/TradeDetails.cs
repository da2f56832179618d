/*
 * Opens the details for a pressed slot and sets them to close on a click outside. For equipment
 * and guardians, what the character wears or has equipped is shown too, if there is any; stacks
 * are shown alone. Close shuts the item details, and the sale page calls it before acting on an
 * offer and when it is disabled.
 */
using System.Numerics;
using DB;

namespace Game;

/// <summary>Tells all of something on the market, beside what the character has in its place.</summary>
internal static class TradeDetails
{
    private static UIManager UI => Global.UIManager;

    public static void Show(ItemSlot slot, bool isOn)
    {
        if (!slot.IsValidItem() || UI.GetOrOpenWidget<UIItemDetailWidget>() is not { } details) return;
        if (slot.Item is { } piece)
        {
            const UIItemDetailWidget.ItemAnchor Side = UIItemDetailWidget.ItemAnchor.Right;
            var place = piece.GetEquipSlot();
            details.OpenDetailInfo(piece, slot.isEquipItem, place, false, Close, Side, false);
            // The worn piece is found by its equip slot; with nothing worn there, the pressed
            // piece stands alone.
            if (RecordHost.Player.equipment.Find(worn => worn.GetEquipSlot() == place) is { } worn) details.OpenDetailInfo(worn, true, place, false, Close, Side, false);
        }
        else if (slot.consumeItem is { } stack) details.OpenDetailInfo(stack, false, null, null, UIItemDetailWidget.ItemAnchor.Left);
        details.SetCloseOutSideClick(true);
    }

    public static void Show(UIGuardianSlot slot)
    {
        // Comes before the check for data, so that a press on an empty slot closes open item
        // details as well.
        Close();
        if (slot.guardianData is not { } guardian) return;
        var details = RecordHost.Player.FindEquipGuardian() is { } own ? UI.OpenGuardianDetailInfo(own, guardian) : UI.OpenGuardianDetailInfo(guardian);
        if (details == null) return;
        // Places the details at the middle of the slot's right edge, in world coordinates.
        details.SetTooltipPosition(slot.Rect.ToWorld(new Vector3(slot.Rect.Max.X, slot.Rect.Center.Y, 0)));
        details.SetCloseOutSideClick(true);
    }

    public static void Close() => UI.CloseUI<UIItemDetailWidget>(false);
}
