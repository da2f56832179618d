using System.Numerics;
using Engine.Text;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>What one can do with somebody who has said something.</summary>
public sealed partial class UIUserInformationPopup : ChatSheet
{
    private const int Unblock = 61300011, Block = 61400003;

    [Authored] private Button linkBackGroundClose = null!;
    [Authored] private Button linkUserInfoButtonClose = null!;
    [Authored] private TextGraphic linkUserName = null!;
    [Authored] private TextGraphic linkGuildName = null!;
    [Authored] private Image linkClassMark = null!;
    [Authored] private Button linkFriendButton = null!;
    [Authored] private Button linkWhisperButton = null!;
    [Authored] private Button linkBannedButton = null!;
    [Authored] private TextGraphic linkBannedButtonText = null!;
    [Authored] private Button linkProfileViewButton = null!;
    [Authored] private UIPositionAnchor _place = null!;
    private ChatUser _userInfo = new();

    private static UIChattingWidget? Window => Global.UIManager.GetUI<UIChattingWidget>();

    public void OpenUserInfo(ChatUser user, Vector3 position)
    {
        _userInfo = user;
        Show();
        _place.SetPosition(position);
        linkFriendButton.Interactable = FriendManager.GetFriend(user.playerUID) == null;
        linkBannedButtonText.SetText(Global.ChatManager.IsBanned(user.playerUID) ? Unblock : Block);
        linkUserName.Text = Markup.Plain(user.playerName);
        linkGuildName.Text = Markup.Plain(user.guildName);
        linkGuildName.Show(user.guildName.Length > 0);
        linkClassMark.ShowSprite(Global.GameManager.IngameSetting.GetClassMarkSprite(user.playerClass, isBig: false));
    }

    protected override void OnCreated()
    {
        linkBackGroundClose.OnClick.Set(Close);
        linkUserInfoButtonClose.OnClick.Set(Close);
        linkFriendButton.OnClick.Set(FriendButton);
        linkWhisperButton.OnClick.Set(WhisperButton);
        linkBannedButton.OnClick.Set(BannedButton);
        linkProfileViewButton.OnClick.Set(ProfileViewButton);
    }

    private void FriendButton()
    {
        linkFriendButton.Interactable = false;
        FriendManager.RequestFriend(_userInfo.playerName, isDone =>
        {
            if (!isDone && this != null) linkFriendButton.Interactable = true;
        });
        Close();
    }

    private void WhisperButton()
    {
        Close();
        Window?.OpenWhisperUser(_userInfo);
    }

    private void BannedButton()
    {
        Global.ChatManager.UserBanned(_userInfo, !Global.ChatManager.IsBanned(_userInfo.playerUID));
        Window?.RefreshSelectedChattingArea();
        Close();
    }

    private void ProfileViewButton()
    {
        Close();
        OtherCharacterProfileManager.ShowOtherCharacterProfile(_userInfo.playerUID, null, null);
    }
}
