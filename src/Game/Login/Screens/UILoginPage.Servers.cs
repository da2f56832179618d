/*
 * Leads a player from the choice of a server to the character pages. ShowServerStep opens the
 * panel for the last region, or the popup with all servers if there is none, and each can lead to
 * the other. Both end in OnEnterGame, whose work is done by Enter: it checks the client's version,
 * signs in to the region, asks for the character data and opens the next page. HidePanels runs
 * before either choice is shown.
 */
using Engine.Text;
using Engine.UI;
using OutGame;
using TBL.ServerList;
using UIExtension;

namespace Game;

public sealed partial class UILoginPage
{
    private const int NoService = 1006;

    [Authored] private SceneObject _serverPanel = null!;
    [Authored] private Button _serverSelect_btn = null!;
    [Authored] private RichText _serverName_Text = null!;
    [Authored] private Image _serverStatusIcon_Image = null!;
    [Authored] private RichText _serverStatus_Text = null!;
    [Authored] private Button _enterGame_Btn = null!;
    [Authored] private Button _accountChange_Btn = null!;

    public void OnServerSelectedCanceled(bool forceLogin)
    {
        // The panel can only be shown for a remembered region. Without one, or when the player
        // must sign in anew, the login starts over.
        if (!forceLogin && GetLastConnectedRegionIndex() >= 0) ShowServerPanel().LeaveRunning();
        else BeginAnew();
    }

    /// <summary>Goes to the account's characters in a region; who has none makes one.</summary>
    /// <param name="characterUid">The character that comes first; 0 for the one played last.</param>
    public void OnEnterGame(AuthBase? auth, Region region, ulong characterUid) => Enter(auth, region, characterUid).LeaveRunning();

    private int GetLastConnectedRegionIndex() => Login.GetLastRegionIndex(_loginAuth);

    private void ShowServerStep()
    {
        // A negative index means that no region is remembered for this sign-in.
        if (GetLastConnectedRegionIndex() < 0) ShowServerSelectPopup();
        else ShowServerPanel().LeaveRunning();
    }

    private void ShowServerSelectPopup()
    {
        HidePanels();
        // The handler reads _loginAuth when the player connects, not when the popup opens.
        Global.UIManager.OpenUI<UIServerSelectPopup>(false)?.Init(
            _loginAccountId, GetLastConnectedRegionIndex(), (region, character) => OnEnterGame(_loginAuth, region, character), OnServerSelectedCanceled);
    }

    private async Task ShowServerPanel()
    {
        HidePanels();
        var regions = await Login.AskForRegions();
        // The page may be gone when the answer arrives.
        if (this == null) return;
        if (regions is [])
        {
            AppVerifying.ShowErrorPopup(NoService, TryShowLoginView);
            return;
        }
        var last = GetLastConnectedRegionIndex();
        // The remembered region may no longer be offered, and then the player has to choose
        // another.
        if (regions.Find(region => region.region_index == last) is { } lastRegion) ShowServer(lastRegion);
        else ShowServerSelectPopup();
    }

    private void ShowServer(Region region)
    {
        _serverPanel.Show(true);
        Global.UIManager.GetServerStatusTextColor(region.status, out var color, out var status);
        _serverName_Text.Text = NameOf(region);
        _serverStatusIcon_Image.Color = color;
        if (_serverStatus_Text) (_serverStatus_Text.Text, _serverStatus_Text.Color) = (status, color);
        _serverSelect_btn.OnClick.Set(ShowServerSelectPopup);
        // The 0 names no character, since the panel offers a region only.
        _enterGame_Btn.OnClick.Set(() => OnEnterGame(_loginAuth, region, 0));
        _accountChange_Btn.OnClick.Set(_AccountChange);
    }

    /// <summary>
    /// A region that the tables do not know goes by its number, so region 12 reads "12".
    /// </summary>
    private static string NameOf(Region region) =>
        ServerList.Map_.TryGetValue((short)region.region_index, out var row) ? TextExtension.GetText(row.NameDesc) : $"{region.region_index}";

    private async Task Enter(AuthBase? auth, Region region, ulong characterUid)
    {
        var failure = await Global.AppVerifying.CheckClientVersionAsync();
        // False ends the attempt here. The handler given along decides whether signing in again is
        // offered.
        if (!AppVerifying.ProcessException_ClientVersion(failure, OfferSignInAgain)) return;
        if (!await Login.GameServerLoginAsync(auth, Global.Instance.LocalServer, region) && Session.authResult is var refusal and not eAuthResult.None)
        {
            // The refusal has been copied already. It is cleared before the message, so that a
            // later attempt does not find it and take it for its own.
            Session.SetAccountResult(eAuthResult.None);
            TellRefusal(refusal);
            return;
        }
        // Without the character data NextPage could not tell which page to open.
        if (await Login.RequestCharacterInfo(characterUid) != eLoginResult.Success) return;
        // The first stage needs the room of what the program's start has left behind.
        using (new NetworkCommunicationWidgetHelper(true, null)) await Assets.FreeUnused();
        NextPage();
    }

    /// <summary>Whoever chose in the list of servers has closed it by now, and would have no button left.</summary>
    private void OfferSignInAgain(Exception failure)
    {
        // While the panel is in view its enter button allows another try, so nothing more is
        // offered.
        if (!_serverPanel.Active) OnCallback_ClientInfo(failure);
    }

    private void TellRefusal(eAuthResult refusal)
    {
        // The two refusals differ in what follows the message: the first signs the player out, the
        // second hands over to the callback that Main provides.
        if (refusal == eAuthResult.NeedReSignIn) Global.UIManager.OpenMsgPopup(SignInFailed, SignOutAndShowLogin);
        else if (refusal == eAuthResult.Fail_AuthTime) Global.UIManager.OpenMsgPopup(SignInTooLate, Main.Instance.ExceptionTransitionScenePopupCallBack);
    }

    private static void NextPage()
    {
        // The pattern fails for a missing list as well as for an empty one, and both lead to the
        // making of a character.
        var hasCharacter = Global.DataManager.CharacterList is { characterList.Count: > 0 };
        Global.UIManager.OpenUIScene(hasCharacter ? nameof(UICharacterSelectPage) : nameof(UICharacterCreateScene), false, null);
    }
}
