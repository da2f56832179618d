using DB;
using DB.game;

namespace Game;

// A press tells of an item and what can be done with it. Resting on one tells of it in passing; the right button and a second press do what is
// mostly done with it.
public sealed partial class UIInventoryEquipPage
{
    private const double RestTime = 0.35, SecondPressTime = 0.35;

    private double _restsSince;
    private ulong _under;

    /// <summary>The item that is told of in passing.</summary>
    private ulong _inPassing;
    private (ulong Uid, double Time) _lastPress;

    public void OnItemDetailPopupClose()
    {
        _inPassing = 0;
        ReleaseSlot();
        Global.UIManager.GetUI<UIItemDetailWidget>().Live()?.CloseItemDetailPopup();
    }

    private void OnClick_ItemSlot(ItemSlot slot, bool isOn)
    {
        if (_bOpenSellPopup)
        {
            TurnForSale(slot);
            return;
        }
        ulong uid = slot.GetItemUid();
        var isSecond = _lastPress.Uid == uid && Clock.UnscaledTime - _lastPress.Time < SecondPressTime;
        _lastPress = isSecond ? default : (uid, Clock.UnscaledTime);
        Choose(slot, uid);
        if (isSecond) Global.UIManager.GetUI<UIItemDetailWidget>().Live()?.DoMainDeed(UIItemDetailWidget.ItemAnchor.Right);
    }

    private void Choose(ItemSlot slot, ulong uid)
    {
        Tell(slot, canAct: true);
        (_inPassing, _restsSince) = (0, double.MaxValue);
        invenItemSlot.ClaerSelectItemSlot();
        invenItemSlot.AddSelectItemSlot(uid);
        GameNotificationManager.RemoveNewItemInfo(GetOpenTabType(), uid);
        slot.SetNewMark(false);
    }

    /// <summary>Shows an item, and what is worn in its place beside it, where the tray for sales does not stand.</summary>
    private void Tell(ItemSlot slot, bool canAct)
    {
        const UIItemDetailWidget.ItemAnchor Side = UIItemDetailWidget.ItemAnchor.Right;
        if (Global.UIManager.GetOrOpenWidget<UIItemDetailWidget>() is not { } details) return;
        var player = RecordHost.Player;
        // It may have told of somebody else's piece.
        details.SetPCTables(player);
        switch (slot)
        {
            case { Item: { } piece }:
                var place = piece.GetEquipSlot();
                details.OpenDetailInfo(piece, false, place, canAct, ReleaseSlot, Side, true);
                if (!_bOpenSellPopup && player.equipment.Find(worn => worn.GetEquipSlot() == place) is { } worn) details.OpenDetailInfo(worn, true, place, false, null, Side, false);
                break;
            case { costumeItem: { } costume }:
                var part = costume.GetEquipSlot();
                details.OpenDetailInfo(costume, false, part, canAct, ReleaseSlot, Side);
                if (player.costume_equipment.Find(worn => worn.GetEquipSlot() == part) is { } wornCostume)
                    details.OpenDetailInfo(wornCostume, true, part, false, null, Side);
                break;
            case { consumeItem: { } stack }: details.OpenDetailInfo(stack, canAct, ReleaseSlot, null, Side); break;
        }
    }

    /// <summary>What the player has closed stays closed until the pointer comes to another item.</summary>
    private void ReleaseSlot()
    {
        _restsSince = double.MaxValue;
        invenItemSlot.ClaerSelectItemSlot();
    }

    private void FollowPointer()
    {
        var slot = invenItemSlot.Hovered.Live();
        ulong uid = slot?.GetItemUid() ?? 0;
        if (uid != _under) (_under, _restsSince) = (uid, Clock.UnscaledTime);
        if (slot is not null && Input.WentDown(MouseButton.Right))
        {
            _lastPress = (uid, Clock.UnscaledTime);
            OnClick_ItemSlot(slot, true);
        }
        // Once one item is told of, the next ones follow at once.
        else if (uid != _inPassing && (_inPassing != 0 || Clock.UnscaledTime - _restsSince > RestTime)) TellInPassing(slot, uid);
    }

    private void TellInPassing(ItemSlot? slot, ulong uid)
    {
        if (_inPassing == 0 && Global.UIManager.GetOpenedWidget<UIItemDetailWidget>()) return;
        if (slot == null) OnItemDetailPopupClose();
        else Tell(slot, canAct: false);
        _inPassing = uid;
    }
}
