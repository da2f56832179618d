using DB;
using Engine.UI;
using OutGame;
using ZozivuVIR;

namespace Game;

public sealed partial class UICharacterCreateCustomizingScene
{
    private const string NewCharacterEvent = "af_new_character";
    private const string FirstStepEvent = "af_tutorial_00_02";

    [Authored] private Button _createCharacterBtn = null!;
    [Authored] private Button _backBtn = null!;

    public void OnClick_CreateCharacter() => _RequestUsableCharacterNameList().LeaveRunning();

    /// <summary>Makes the character as it is shown and enters the world with it. What the lobby refuses is told, and the player may go on.</summary>
    /// <param name="writeOn">Called once the player has read why the name cannot be had.</param>
    public async Task CreateCharacter(string nickName, Action? writeOn = null)
    {
        if (_playerCreateTblData is null) return;
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        if (!await Requests.AskLobby(lobby => lobby.FindCharacterNameAsync(nickName), refused: Explain)) return;

        var looks = CreateCharacterCustomizingInfo();
        (looks.scale_x, looks.scale_y, looks.eflag) = (1, 1, eDirtyFlag.INSERT);
        CharacterUid uid = default;
        if (!await Requests.AskLobby(
            lobby => lobby.CreateCharacter(_playerCreateTblData.ClassType, nickName, looks), reply => uid = reply.out_character_uid)) return;
        // The known list lacks it. Should the connection be lost before it plays, the player finds it in a new one.
        Global.DataManager.SetCharacterList(null);

        QXFollowCamera.DeleteCameraSetting(uid.Value);
        AppsFlyerController.Ins.Live()?.SendEventLog(NewCharacterEvent);
        AppsFlyerController.Ins.Live()?.SendEventLog(FirstStepEvent);
        if (await Global.LoginManager.OnSelectCharacterAsync(uid)) await Begin();
        Global.AdjustManager.SendTrackEvent(AdjustManagerSetting.NEW_CHARACTER_TOKEN);
        BgmSound.FadeOutBGM();

        bool Explain(GameServerPrx.TwowayResponseObject_FindCharacterNameAsync__ reply)
        {
            Global.UIManager.OpenMsgPopup(reply.ret__, writeOn);
            return true;
        }
    }

    /// <summary>A character that has taken no step yet sees its introduction, which leads into the world; any other goes there at once.</summary>
    private static async Task Begin()
    {
        var login = Global.LoginManager;
        var step = RecordHost.Player.contents_info.FirstOrDefault(row => row.type == eContentsInfoType.TutorialStep);
        if (step is { value: 0 } && (!await login.SendNextTutorialStep(0) || Global.UIManager.OpenUIScene<UIIntroScene>())) return;
        login.ReceivedLoginCharacter(true);
    }

    private static async Task _RequestUsableCharacterNameList()
    {
        if (await Requests.AskLobby(lobby => lobby.UsableCharacterNameListAsync()))
            Global.UIManager.OpenUI<UICreateNickNamePopup>(false)?.SetUsableNickNameList(null);
    }
}
