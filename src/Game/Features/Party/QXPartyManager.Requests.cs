using Engine.Text;
using MultiGame;
using TBL.DungeonTable;
using UIExtension;
using WaitingRoomChannel;
using ZozivuVIR;

namespace Game;

// What the members ask of their room.
public sealed partial class QXPartyManager
{
    private const int Vote = 2000160, Hard = 916000311, BanQuestion = 2000130;

    /// <summary>Asks who is in the room, and what it is.</summary>
    public async Task RequestWaitingRoomPlayers()
    {
        if (Network.GetPartyPrx().Value is null) Log.Error("_partyServer null");
        else await FetchMembers(quiet: false);
    }

    /// <summary>Learns who is ready, without a word to the player.</summary>
    internal Task RefreshMembers() => FetchMembers(quiet: true);

    /// <summary>Sends a member away; true when that was done.</summary>
    public Task<bool> RequestBanPlayer(int networkSceneID) => Requests.AskParty(room => room.BanPlayerAsync(networkSceneID), quiet: true);

    /// <summary>Asks the leader whether he means it. By the time he answers, somebody else may have the place.</summary>
    internal void AskToBan(int place)
    {
        var name = NameAt(place);
        Global.UIManager.OpenMsgPopup(BanQuestion, null, () =>
        {
            if (NameAt(place) == name) Ban(place).LeaveRunning();
        }, name);
    }

    /// <summary>Proposes another dungeon to the room.</summary>
    public Task<bool> RequestChangeChannelAsync(int DungeonID, int level) => Requests.AskParty(
        room => room.RequestChangeChannelAsync(new WaitingRoomChannelBase { tblIDX = DungeonID, level = (short)level }),
        quiet: true, refused: static reply => TellWhoIsNotFit(reply.ret__, reply.out_not_allow_character, isStart: false));

    /// <summary>Starts the game of the room; false when that is refused. A push then moves everybody.</summary>
    public Task<bool> RequestWaitingRoomGameStartAsync() => Requests.AskParty(
        static room => room.RequestWaitingRoomGameStartAsync(), static reply => Global.DataManager.GameDataTable = reply.out_pc_tables,
        quiet: true, refused: static reply => TellWhoIsNotFit(reply.ret__, reply.out_not_ready_character_name, isStart: true));

    /// <summary>Asks how well those in the room are connected.</summary>
    public async Task RequestWaitRoomConnectCondition()
    {
        if (State.Info is null || State.Slots.Length == 0) return;
        await Requests.AskParty(
            room => room.GetConnectCondition(Members()),
            static reply => reply.pingTimes.ForEach(static ping => NotePing(ping.characterUid, ping.elapsedMS)), quiet: true, refused: static _ => true);
    }

    /// <summary>Asks how well those in the channel are connected.</summary>
    public async Task RequestMultiGameConnectCondition()
    {
        if (State.Slots.Length == 0) return;
        await Requests.Ask(
            server => server.GetConnectCondition(Members()),
            static reply => reply.pingTimes.ForEach(static ping => NotePing(ping.characterUid, ping.elapsedMS)), quiet: true, refused: static _ => true);
    }

    /// <summary>Answers the leader who proposes another dungeon.</summary>
    private void OnNetWaitingRoomChannelInfoVote(
        WaitingRoomChannelBase proposed, WaitingRoomChannel.ClientCallbackDisp_.Delegate_IsAcceptChangeWaitingRoomInfo__out__? return_action, Current _) =>
        State.VoteMessage = Global.UIManager.OpenMsgPopup(
            Vote, () => OnChangeDungeonInfoVote(return_action, false), () => OnChangeDungeonInfoVote(return_action, true),
            TitleOf(State.Info), TitleOf(proposed));

    private static void OnChangeDungeonInfoVote(WaitingRoomChannel.ClientCallbackDisp_.Delegate_IsAcceptChangeWaitingRoomInfo__out__? return_action, bool confirm)
    {
        return_action?.Invoke(confirm);
        State.VoteMessage = -1;
    }

    private void OnChangeWaitingRoomCanceled(eSERVER_ERROR errorCode, Current _)
    {
        if (errorCode == eSERVER_ERROR.WAITINGROOM_CHANGE_INFO_FAILURE_REASON_TIMEOUT && State.VoteMessage > 0)
            Global.UIManager.CloseMsgPopup(State.VoteMessage, false);
        State.VoteMessage = -1;
    }

    private async Task Ban(int place)
    {
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        await RequestBanPlayer(place);
    }

    private async Task FetchMembers(bool quiet) => await Requests.AskParty(static room => room.RequestWaitingRoomPlayers(), reply =>
    {
        State.Info = reply.outWaitingRoomInfo;
        foreach (var member in reply.outNetCharacters) AddPlayerSlot(member);
    }, quiet);

    private static List<CharacterUid> Members() => [.. State.Slots.Select(static slot => slot.character_uid)];

    private static void NotePing(CharacterUid uid, long milliseconds)
    {
        if (Array.Find(State.Slots, slot => slot.character_uid == uid) is { } slot) slot.pingTime = milliseconds;
    }

    /// <summary>Names the member who keeps the party from going there.</summary>
    private static bool TellWhoIsNotFit(eSERVER_ERROR code, string? member, bool isStart)
    {
        if (code != eSERVER_ERROR.WAITINGROOM_CHANGE_INFO_FAILURE_REASON_REQUIRE_ITEM_LEVEL && !(isStart && code == eSERVER_ERROR.GAME_ROOM_NO_ALL_READY)) return false;
        Global.UIManager.OpenMsgPopup((int)code, null, null, member ?? "");
        return true;
    }

    private static string NameAt(int place) => State.Slots.ElementAtOrDefault(place)?.out_peers is { } member ? NameOf(member) : "";

    private static string NameOf(NetCharacter member) => member is NetMercenary mercenary ? TextExtension.GetNickName(mercenary.name_index) : Markup.Plain(member.name);

    private static string TitleOf(WaitingRoomChannelBase? room)
    {
        if (room is null || !DungeonInfo.Map_.TryGetValue(room.tblIDX, out var row)) return "";
        var title = TextExtension.GetText(row.Title);
        return room.level == 1 ? $"{title} ({TextExtension.GetText(Hard)})" : title;
    }
}
