/*
 * Fills the account part of the options page and handles its buttons. InitAccount runs from
 * InitializeWidget, after Options was made, and offers each button only where it has something to
 * do. Changing the language applies the edited options before the restart, whereas logging out and
 * changing the character do not. Deleting the account asks first, waits for the login service, and
 * for some results ends in the same logout as the button.
 */
using DB;
using Engine.Text;
using Engine.UI;

namespace Game;

// Who plays, in which language, and the ways out.
public sealed partial class UIEnvironmentScene
{
    private const int AskToDelete = 1200000, Deleted = 1200010, TooLong = 1202000, DidNotWork = 1204000, NoNewName = 1301030, NewName = 1301040, AskForLanguage = 1310000;

    [Authored] private TextGraphic mUserName = null!;
    [Authored] private TextGraphic mVersion = null!;
    [Authored] private DropDown mLanguage = null!;
    [Authored] private Button mChangeCharacter = null!;
    [Authored] private Button mLogout = null!;
    [Authored] private Button mLeaveGame = null!;
    [Authored] private Button mRequestNickname = null!;
    [Authored] private Button mRegistCoupon = null!;
    [Authored] private Button mHelp = null!;
    [Authored] private Button mCustomerCenter = null!;
    [Authored] private Button mCafe = null!;

    public void InitAccount()
    {
        mUserName.Text = Markup.Plain(OwnPlayer.Current ? RecordHost.Player.name : "");
        mVersion.Text = Global.DataManager.GetAppVersion();
        ShowLanguages();
        // May be null; then neither the coupon button nor the three web pages are offered.
        var info = Global.AppVerifying._client_info;
        mChangeCharacter.Offer(true, OnClick_ChangeCharacter);
        mLogout.Offer(true, OnClick_Logout);
        mLeaveGame.Offer(Global.FirebaseManager.IsAuthenticated(), OnClick_LeaveGame);
        mRequestNickname.Offer(true, OnClick_RequestNickname);
        // Needs both the switch in the client info and a popup that is drawn.
        mRegistCoupon.Offer(info is { enable_coupon_menu: true } && Global.UIManager.IsDrawn("UICouponRegistPopup"), static () => Global.UIManager.OpenUI("UICouponRegistPopup", false));
        OfferPage(mHelp, info?.help_url);
        OfferPage(mCustomerCenter, info?.support_url);
        OfferPage(mCafe, info?.sns_url);
    }

    /// <summary>In the middle of a fight the world says why not, which this page would hide.</summary>
    public void OnClick_ChangeCharacter()
    {
        // Leaving is refused here, so the page applies its options and closes to uncover the
        // message.
        if (!ZoneTravel.CheckLeaving())
        {
            Leave(isKey: false);
            return;
        }
        Main.Instance.InGameLogout(EUIScene.CharacterSelect);
    }

    public void OnClick_Logout()
    {
        Global.TutorialManager.UnInitialize();
        Global.EventRewardManager.ResetRankingInfo();
        var network = Global.NetworkDevice;
        // The connections are closed before the scene changes, and signing out comes last.
        network.CloseChatGameServer();
        network.ClosePartyServer();
        network.CloseMultiServerSafe();
        network.CloseOutGameServer();
        Main.Instance.OnChangeScene(EUIScene.AppVerifying);
        Global.FirebaseManager.SignOut(true);
    }

    public void OnClick_LeaveGame() => Global.UIManager.OpenMsgPopup(AskToDelete, null, () => _LeaveGameAsync().LeaveRunning());

    public void OnClick_RequestNickname() => _RequestUsableChangeNickname().LeaveRunning();

    /// <summary>Begins anew in another language.</summary>
    public void OnChangeLanguage(DeviceLanguage language) => Global.UIManager.OpenMsgPopup(AskForLanguage, ShowLanguages, () => Restart(language));

    /// <summary>
    /// The handler can rely on an address, because the button is only offered with one.
    /// </summary>
    private static void OfferPage(Button button, string? address) =>
        button.Offer(!string.IsNullOrEmpty(address), () => WebPage.Show(address!));

    /// <summary>The present one stands first.</summary>
    private void ShowLanguages()
    {
        // Also runs as an answer to the language question, when the page may already be gone.
        if (!this) return;
        var data = Global.DataManager;
        // With B present and A, B and C supported, the list is B, A, C. Index 0 is therefore the
        // present language, even if it is not among the supported ones.
        List<DeviceLanguage> languages = [data.Language, .. data.Setting.supportLanguage.Where(language => language != data.Language)];
        mLanguage.SetOptions(languages.Select(DataManager.NameOf));
        mLanguage.SetSilently(0);
        mLanguage.OnValueChanged.Set(chosen =>
        {
            // Choosing the present language asks nothing. Otherwise the dropdown already shows the
            // new one, which is why declining calls ShowLanguages to put it back.
            if (chosen > 0) OnChangeLanguage(languages[chosen]);
        });
    }

    private void Restart(DeviceLanguage language)
    {
        // The edits live only in this page, so they have to be written before the restart.
        Options.Apply();
        Global.DataManager.Language = language;
        Main.Instance.Restart();
    }

    private async Task _LeaveGameAsync()
    {
        eAuthResult result;
        // The block ends before the result is shown, so the waiting display is disposed of by the
        // time the message opens.
        using (new NetworkCommunicationWidgetHelper(true, null))
        {
            try
            {
                result = await Global.LoginManager.AccountSignOutAsync();
            }
            catch (Exception exception)
            {
                Log.Exception(exception, "The account was not deleted.");
                // An exception is treated like a refusal: the player reads DidNotWork and stays
                // logged in.
                result = eAuthResult.Fail;
            }
        }
        // The second value tells whether logout follows the message. NeedReSignIn shares the text
        // DidNotWork with the other failures, but unlike them it logs out.
        var (message, isOver) = result switch
        {
            eAuthResult.Success => (Deleted, true),
            eAuthResult.Fail_AuthTime => (TooLong, true),
            _ => (DidNotWork, result == eAuthResult.NeedReSignIn),
        };
        Global.UIManager.OpenMsgPopup(message, isOver ? OnClick_Logout : null);
    }

    private static Task _RequestUsableChangeNickname() => Requests.AskLobby(
        static lobby => lobby.NickNameChangeRequestInfo(RecordHost.Player.character_uid),
        static reply => Global.UIManager.OpenMsgPopup(NewName, null, null, reply.outAfterName),
        refused: static _ =>
        {
            // Every refusal gives this same message, as the reason is not looked at.
            Global.UIManager.OpenMsgPopup(NoNewName);
            return true;
        });
}
