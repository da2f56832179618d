using MultiGame;
using WaitingRoomChannel;
using ClientCallbackPrx = WaitingRoomChannel.ClientCallbackPrx;
using ServerOverride_ = WaitingRoomChannel.ServerOverride_;
using ServerPrx = WaitingRoomChannel.ServerPrx;
using ServerPrxHelper = WaitingRoomChannel.ServerPrxHelper;

namespace Service;

/// <summary>A party's room as one player in it sees it. Each feature has its operations in a file of its own.</summary>
internal sealed partial class PartySession : ServerOverride_, ISession
{
    private readonly ObjectPrxHelperBase _offered;

    /// <summary>The game to which the party was last sent.</summary>
    private FieldSession? _game;

    public PartySession(Player player, PartyRoom room)
    {
        (Player, Room, Member) = (player, room, CharacterRecords.Describe(player.Character, player.IsGameMaster));
        room.Await(this);
        _offered = player.OfferSession(this);
        Proxy = ServerPrxHelper.Cast(_offered)!;
        player.Field?.SetOut();
    }

    public Player Player { get; }

    public PartyRoom Room { get; }

    public NetPlayer Member { get; }

    public ServerPrx Proxy { get; }

    /// <summary>The client, once it listens.</summary>
    public ClientCallbackPrx? Client { get; private set; }

    public bool IsLeader => Room.Leader == this;

    public override void RegistClientCallbackAsync(ClientCallbackPrx room_client_callback, Delegate_RegistClientCallbackAsync__out__ return_action__, Current current__)
    {
        var isNew = Client == null;
        Client = room_client_callback;
        if (isNew)
        {
            Player.Party?.Leave();
            Player.Party = this;
            Player.Enter(this);
            Room.Enter(this);
        }
        return_action__(eSERVER_ERROR.SUCCESS, Room.Info, eChatType.Party);
    }

    public override void RequestWaitingRoomPlayers(Delegate_RequestWaitingRoomPlayers__out__ return_action__, Current current__)
    {
        foreach (var member in Room.Players) member.Renew();
        return_action__(eSERVER_ERROR.SUCCESS, [.. Room.Members], Room.Info);
    }

    public override void Chat(string msg, Delegate_Chat__out__ return_action__, Current current__)
    {
        var (text, speaker) = (Player.Say(msg), Player.Character.Tables);
        // The client shows the own line itself.
        foreach (var listener in Room.Players.Where(listener => listener != this && text.Length > 0))
        {
            listener.Client!.OnChat(
                eChatType.Party, Room.Info.channelUid, speaker.character_uid, speaker.name, speaker.class_type, speaker.character.level, text);
        }
        return_action__(text.Length > 0 ? eSERVER_ERROR.SUCCESS : eSERVER_ERROR.FAILURE_IGNORE);
    }

    /// <summary>How long a message to each player takes, and back.</summary>
    public override async void GetConnectCondition(List<CharacterUid> characterUids, Delegate_GetConnectCondition__out__ return_action__, Current current__)
    {
        var asked = Room.Players.Where(player => characterUids.Contains(player.Member.CharacterUID));
        return_action__(eSERVER_ERROR.SUCCESS, [.. await Task.WhenAll(asked.Select(Measure))]);
    }

    public override void LeaveAsync(Delegate_LeaveAsync__out__ return_action__, Current current__)
    {
        Leave();
        return_action__(eSERVER_ERROR.SUCCESS);
    }

    /// <summary>Leads a client back that has gone out to play: a new scene hears nothing of the room.</summary>
    public void CallBack() => Player.Lobby.OnReJoinWaitingRoom(Room.Info, Proxy);

    public void Leave()
    {
        Room.Leave(this);
        // The others do not wait for who turns round on the way.
        if (_game is { Client: null }) _game.Leave();
        Player.Close(this, _offered);
        if (Player.Party == this) Player.Party = null;
    }

    protected override void Unwritten(string operation, Action answer, Current current) => Requests.Refuse(operation, answer, current);

    private static async Task<WaitingRoomPingTime> Measure(PartySession player) => new(player.Member.CharacterUID, await Pings.Measure(player.Client!));

    /// <summary>Who comes back from a dungeon is stronger, and may look otherwise.</summary>
    private void Renew()
    {
        var now = CharacterRecords.Describe(Player.Character, Player.IsGameMaster);
        (Member.level, Member.CharacterInfo, Member.equipment) = (now.level, now.CharacterInfo, now.equipment);
        (Member.name, Member.guild_info, Member.costumeEquipment) = (now.name, now.guild_info, now.costumeEquipment);
    }
}
