/*
 * Shows a share button for the player's own items in game modes where chat is usable; a press
 * closes the panel, then hands the item to the chat widget.
 */
using DB;
using DB.game;
using Engine.UI;

namespace Game;

public sealed partial class ItemDetailPopup
{
    [Authored] private Button _shareButton = null!;

    /// <summary>What the player has, he can show to others.</summary>
    private void OfferSharing(t_item item)
    {
        var isOwn = item.item_uid != 0 && item.character_uid == RecordHost.Player.character_uid;
        _shareButton.Show(isOwn && Global.GameManager.IngameSetting.TblGameMode is { UsableChat: true });
        _shareButton.OnClick.Set(() =>
        {
            OnClose();
            UIChattingWidget.ShowItem(item);
        });
    }
}
