using Engine.Text;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Somebody whom the player has blocked. The row stays while the list is open, so that he can be blocked again.</summary>
public sealed partial class BannedUser : UIComponent
{
    private const int Unblock = 61300011, Block = 61300012;

    [Authored] private Image linkClassImage = null!;
    [Authored] private TextGraphic linkPlayerName = null!;
    [Authored] private TextGraphic linkBlockText = null!;
    [Authored] private Button linkBlockButton = null!;
    private bool _isBlock;

    public void SetBlockUser(ChatUser player, Action<ChatUser, bool> onBlockEvent)
    {
        linkClassImage.ShowSprite(Global.GameManager.IngameSetting.GetClassMarkSprite(player.playerClass, isBig: true));
        linkPlayerName.Text = Markup.Plain(player.playerName);
        linkBlockButton.OnClick.Set(() =>
        {
            onBlockEvent(player, !_isBlock);
            Tell(!_isBlock);
        });
        Tell(isBlock: true);
    }

    private void Tell(bool isBlock)
    {
        _isBlock = isBlock;
        linkBlockText.SetText(isBlock ? Unblock : Block);
    }
}
