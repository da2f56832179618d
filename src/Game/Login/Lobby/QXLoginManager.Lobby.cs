using System.Net.Sockets;
using DB;
using OutGame;
using TBL.Shop;
using ZozivuVIR;

namespace Game;

public sealed partial class QXLoginManager
{
    private const int ConnectionLost = 1001;

    /// <summary>The region of the present session in the lobby; none before it and after a logout.</summary>
    private Region? _region;

    /// <summary>Connects to the lobby of a region. False when it refuses the account; what else may go wrong shows at the first request.</summary>
    public async Task<bool> GameServerLoginAsync(AuthBase? auth, bool LocalServer, Region region)
    {
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        NetworkDevice.ResetDateTime();
        _region = LocalServer ? new Region() : region;
        // The account may be another one than that of the last session, which a lost connection has ended.
        Global.DataManager.SetCharacterList(null);
        if (!LocalServer) SaveLastRegionIndex(auth, region.region_index);
        try
        {
            var lobby = await Global.NetworkDevice.OutGameServerConnect(_region, auth!, LocalServer);
            if (lobby is null && Global.FirebaseManager.authResult != eAuthResult.None) return false;
            Level.Instance.Live()?.GetNetworkMgr<BaseNetworkManager>().Live()?.Init(Global.NetworkDevice.GetOutGameServer(), default);
            return true;
        }
        catch (Exception exception)
        {
            NetworkException.PacketErrCheck(exception, eSERVER_ERROR.SUCCESS);
            return false;
        }
    }

    public void SaveLastRegionIndex(AuthBase? auth, int regionIndex)
    {
        Preferences.SetInt(LastRegionKey(auth), regionIndex);
        Preferences.Flush();
    }

    /// <summary>The region in which the account played last, or −1.</summary>
    public int GetLastRegionIndex(AuthBase? auth) => auth is null ? -1 : Preferences.GetInt(LastRegionKey(auth), -1);

    /// <summary>Fetches the account's characters, unless they are known. Without a connection the player is led back to the sign-in.</summary>
    /// <param name="characterUid">Comes first in the list; 0 stands for the one played last.</param>
    public async Task<eLoginResult> RequestCharacterInfo(ulong characterUid)
    {
        if (Global.NetworkDevice.GetOutGameServerPrx().Value is not { } lobby)
        {
            LeadBackToSignIn();
            return eLoginResult.RequestCharacterInfoFailed;
        }
        // A second click meanwhile would sign in again and cut this session off.
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        if (RecordHost.Player.character is not { } playing || playing.character_uid != 0) await LeaveCharacter(lobby);
        if (Global.DataManager.CharacterList is not null) return eLoginResult.Success;
        if (await Requests.AskLobby(lobby => lobby.GetCharacterListAsync(), reply => TakeCharacters(reply, characterUid))) return eLoginResult.Success;
        Global.NetworkDevice.CloseAllServer();
        return eLoginResult.RequestCharacterInfoFailed;
    }

    /// <summary>Takes a character into the game. What the client knew of the one before is forgotten.</summary>
    public async Task<bool> OnSelectCharacterAsync(CharacterUid character_uid)
    {
        // The lobby sends the character's records before it answers.
        InPlay.ForgetAll();
        if (!await Requests.AskLobby(lobby => lobby.SelectCharacterAsync(character_uid, OutGameServer.AndroidPlatform, LocalAddress()))) return false;
        ClearLoginInfo();
        ClearExcelCache();
        ContentsTutorialManager.Initialize();
        Global.TimeManager.Initialize();
        Global.GameManager.IngameSetting.Initialize();
        GameNotificationManager.UpdateShopNotification();
        _hasEnteredWorld = false;
        return true;
    }

    public void ClearLoginInfo()
    {
        _region = null;
        Global.TimeManager.Clear();
        Global.GuideNotificationManager.Clear();
        Global.DataManager.SetCharacterList(null);
        Global.DataManager.SetLastSelectedCharacterUid(0);
    }

    public void Logout() => ClearLoginInfo();

    /// <summary>Lets the shops work out their rewards anew, since these depend on the character.</summary>
    public void ClearExcelCache()
    {
        foreach (var sheet in (IEnumerable<IShopProduct>[])
        [
            CostShop.Array_, ConsumeItemShop.Array_, GachaShop.Array_, HonorPointShop.Array_, HotAndNew.Array_, MileageShop.Array_,
            MonthlyAmountShop.Array_, PackageShop.Array_,
        ])
            foreach (var product in sheet) product.ClearRewardInfos();
    }

    private static void LeadBackToSignIn()
    {
        // Whoever ended the connection has told the player why.
        if (!Global.UIManager.HasMsgPopup) Main.Instance.ExceptionTransitionScene(ConnectionLost, true);
    }

    /// <summary>The lobby may not know of the character any more, which does no harm.</summary>
    private static async Task LeaveCharacter(GameServerPrx lobby)
    {
        try
        {
            await lobby.LogoutCharacterAsync();
        }
        catch (Exception exception)
        {
            Log.Info($"Leaving the character failed: {exception.Message}");
        }
        // Who was taken into a guild until now would ask for its channel, and has none without a character.
        Global.NetworkDevice.CloseChatGameServer();
    }

    private static void TakeCharacters(GameServerPrx.TwowayResponseObject_GetCharacterListAsync__ reply, ulong characterUid)
    {
        CharacterUid selected = characterUid != 0 ? characterUid : reply.out_last_selected_character_uid.Value;
        var characters = (reply.out_character_list ??= new CharacterList()).characterList;
        if (characters.FindIndex(character => character.character_uid == selected) is var index and > 0)
        {
            var first = characters[index];
            characters.RemoveAt(index);
            characters.Insert(0, first);
        }
        Global.DataManager.SetCharacterList(reply.out_character_list);
        Global.DataManager.SetLastSelectedCharacterUid(selected);
    }

    private string LastRegionKey(AuthBase? auth) => auth switch
    {
        DevelopAuth => $"_{LoadDevelopId()}_LastPlayedServer_",
        FirebaseAuth => $"_{Global.FirebaseManager.GetAccountUID()}_LastPlayedServer_",
        _ => "",
    };

    private static string LocalAddress()
    {
        try
        {
            return Transceiver.GetLocalIP(AddressFamily.InterNetworkV6) is { Length: > 0 } address
                ? address
                : Transceiver.GetLocalIP(AddressFamily.InterNetwork);
        }
        catch (SocketException)
        {
            return "";
        }
    }
}
