using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Tells how many players wait for the lobby before this one, who may give up.</summary>
public sealed partial class UIServerWaitingPopup : UIPopup
{
    private const int PlayersBefore = 11100006;

    [Authored] private TextGraphic _remainUserMessage_Text = null!;
    [Authored] private Button _exit_Btn = null!;
    [Authored] private Button _cancel_Btn = null!;

    /// <summary>From now on the lobby is asked without end.</summary>
    public void SetRemainUser(int remainUser)
    {
        if (Lobby is { } lobby) lobby.IsConnectionWaiting = true;
        Global.UIManager.EndNetworkCommunicationProgress();
        _remainUserMessage_Text.Text = TextExtension.GetMessageText(PlayersBefore, remainUser);
    }

    /// <summary>Gives up, and begins with the version check again.</summary>
    public void OnBackButton()
    {
        OnClose(true);
        Global.ChatManager.FinalizePublicChannelSession();
        Global.NetworkDevice.CloseAllServer();
        Global.LoginManager.Logout();
        Main.Instance.OnChangeScene(EUIScene.AppVerifying);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _exit_Btn.OnClick.Set(OnBackButton);
        _cancel_Btn.OnClick.Set(OnBackButton);
    }

    /// <summary>The turn has come when the lobby lets the player in.</summary>
    protected override void OnFrame()
    {
        if (OpenState == EUIOpenState.Opened && Lobby?.GetOutGameServerPrx().Value is not null) OnClose(true);
    }

    private static OutGameServer? Lobby => Global.NetworkDevice.GetOutGameServer().Value;
}
