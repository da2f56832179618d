using Engine.UI;

namespace Game;

/// <summary>Lists whom the player does not hear.</summary>
public sealed partial class UIBannedListPopup : ChatSheet
{
    [Authored] private Button linkBlockListButtonClose = null!;
    [Authored] private Transform linkBlockScrollContent = null!;
    [Authored] private SceneObject linkBlockEmptyListObject = null!;
    [Authored] private BannedUser bannedUser = null!;

    /// <param name="onBlockEvent">Gets who is to be blocked, or heard again.</param>
    public void OpenBlockList(List<ChatUser> blockList, Action<ChatUser, bool> onBlockEvent)
    {
        linkBlockListButtonClose.OnClick.Set(Close);
        linkBlockEmptyListObject.Show(blockList.Count == 0);
        Show();
        using var rows = new PooledRows<BannedUser>(linkBlockScrollContent, bannedUser);
        foreach (var user in blockList) rows.Next().SetBlockUser(user, onBlockEvent);
    }
}
