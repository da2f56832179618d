/*
 * Turns what the room pushes into changes of the party's state and of the lobby screen. Hear
 * attaches or detaches the handlers as one set, on behalf of InitEvent and UnRegisterCallback.
 * Joins, departures and changed room info go into State first and then to Lobby, which is null
 * while another kind of screen is current. The longest path is OnGameStart, which waits, checks
 * that party and session still hold, and only then asks for the dungeon.
 */
using MultiGame;
using WaitingRoomChannel;
using ZozivuVIR;

namespace Game;

// What the room tells. The screen in which the party gathers shows it.
public sealed partial class QXPartyManager
{
    private const int Banned = 2000140, OtherDungeon = 2000180;

    /// <summary>The party is seen to set out.</summary>
    private static readonly TimeSpan s_settingOut = TimeSpan.FromSeconds(4);

    /// <summary>
    /// A handler added here is also taken off on leaving, since the same lines run for both values
    /// of on. OnNoneNotifyNetworkClosed is not in the set, because it must outlast the detaching.
    /// </summary>
    private void Hear(WaitingRoomChannel.ClientCallbackOverride_ room, bool on)
    {
        Pushes.Hear(on, ref room.OnBanFromOwner_Callback__, OnNetBan);
        Pushes.Hear(on, ref room.OnJoin_Callback__, OnNetJoin);
        Pushes.Hear(on, ref room.OnLeave_Callback__, OnNetLeave);
        Pushes.Hear(on, ref room.OnCreateGameRoom_Callback__, OnNetCreateGameRoom);
        Pushes.Hear(on, ref room.OnChangeWaitingRoomChannelInfo_Callback__, OnNetChangeWaitingRoomChannelInfo);
        Pushes.Hear(on, ref room.OnChangeWaitingRoomCanceled_Callback__, OnChangeWaitingRoomCanceled);
        Pushes.Hear(on, ref room.IsAcceptChangeWaitingRoomInfo_Callback__, OnNetWaitingRoomChannelInfoVote);
    }

    private void OnNoneNotifyNetworkClosed(Current _) => Server?.UnsetCallback();

    /// <summary>
    /// Leaves at once, so State.Info is already null while the message is open; the way home waits
    /// until the player closes it.
    /// </summary>
    private void OnNetBan(Current _)
    {
        RequestPartyLeave();
        var message = Global.UIManager.OpenMsgPopup(Banned, static () =>
        {
            Global.UIManager.CloseAllMsgPopups(true);
            GoHome();
        });
        if (Global.UIManager.GetCurScene() is UIDungeonResultPage result) result.SetNetBanPopupId(message);
    }

    private void OnNetJoin(eChatType chatType, NetCharacter member, Current _)
    {
        AddPlayerSlot(member);
        Lobby?.OnJoin(member);
    }

    /// <summary>
    /// The scene id doubles as the index into State.Slots: id 2 empties the third place. An id
    /// outside the array changes no slot, yet the lobby is still told.
    /// </summary>
    private void OnNetLeave(eChatType chatType, NetworkSceneId id, Current _)
    {
        RemovePlayerSlot(id.Value);
        Lobby?.OnLeave(id.Value);
    }

    private void OnNetChangeWaitingRoomChannelInfo(WaitingRoomChannelBase party_channel_info, Current _)
    {
        var before = State.Info;
        State.Info = party_channel_info;
        if (Lobby is not { } lobby) return;
        // With no earlier info the left side is null, so a first info counts as a new leader too.
        if (before?.owner_character_uid != party_channel_info.owner_character_uid) lobby.OnChangeLeader();
        // IsMeLeader already reads the new info, so whoever leads now gets no message.
        if (!IsMeLeader()) TellWhereTo(before, party_channel_info);
        lobby.OnUpdateUI();
    }

    private static void TellWhereTo(WaitingRoomChannelBase? before, WaitingRoomChannelBase? now)
    {
        // A change of level alone, say from 0 to 1 with the same tblIDX, opens no message.
        if (before is not null && now is not null && before.tblIDX != now.tblIDX) Global.UIManager.OpenMsgPopup(OtherDungeon, null, null, TitleOf(before), TitleOf(now));
    }

    private void OnNetCreateGameRoom(WaitingRoomChannelBase party, ChannelUid room, int players, MultiGame.ServerPrx field, Current _) => OnGameStart(party, field).LeaveRunning();

    private async Task OnGameStart(WaitingRoomChannelBase party, MultiGame.ServerPrx field)
    {
        // Taken before the wait, so that HasEnded can judge the session in which the call came.
        var session = Main.Lobby;
        // Must be set before the lobby closes, or OnLobbyClosed would leave the room. OnLevelStart
        // and RequestPartyLeave clear it.
        State.IsSettingOut = true;
        // Nobody can stay behind any more, whatever he was about to answer.
        Global.UIManager.CloseAllMsgPopups(true);
        if (Lobby is { } lobby)
        {
            lobby.OnGameStart();
            await Task.Delay(s_settingOut);
        }
        // Whoever has followed another party's call meanwhile stays with it, and whoever has lost the connection may be signing in again.
        if (State.Info?.channelUid != party.channelUid || Global.IsTransitionScene || Main.HasEnded(session)) return;
        Global.GameManager.IngameSetting.WorldTypeArg = 1;
        if (await Main.Instance.RequestDungeonAsync(field) is null) Main.Instance.Live()?.ExceptionTransitionScene(ConnectionLost, true);
        else Main.Instance.OnTransitionIngameBattleScene(party.world_type, party.tblIDX, party.level, 0);
    }

    private static void GoHome() => Level.Instance.Live()?.GetGameMgr<BaseGameManager>()?.ReturnFromRoom();
}
