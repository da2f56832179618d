using DB;
using DB.game;
using Engine.UI;

namespace Game;

public sealed partial class ItemDetailPopup
{
    [Authored] private QXToggle equipItemLockToggle = null!;

    /// <summary>Only the player's own pieces can be locked, and none while the player trades.</summary>
    private void ShowLock(t_equip_item piece)
    {
        var canLock = piece.character_uid == RecordHost.Player.character_uid && !Global.UIManager.HasUISceneHistory("UITradeScene");
        equipItemLockToggle.Show(canLock);
        if (canLock) equipItemLockToggle.SetSilently(piece.is_lock);
    }

    /// <summary>Asks the server. The toggle follows what it says, not the click.</summary>
    private bool OnClick_EquipItemLock(Toggle toggle)
    {
        if (_itemuID != 0) ItemMananger.TryEquipItemLock(_itemuID, !toggle.IsOn);
        return false;
    }

    private void OnChangeEquipItemLock(ItemUid uid, bool isLock)
    {
        if (uid == _itemuID && equipItemLockToggle.Owner.ActiveSelf) equipItemLockToggle.SetSilently(isLock);
    }
}
