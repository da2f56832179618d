using MultiGame;
using TBL.ConstTable;
using WaitingRoomChannel;
using ClientCallbackPrx = WaitingRoomChannel.ClientCallbackPrx;

namespace Service;

/// <summary>
/// The room of a party: who is in which of its places, who leads, and what they are going to play. It closes when the last player
/// has left and nobody is on his way; the hired and the absent do not keep it open.
/// </summary>
internal sealed class PartyRoom
{
    private const int DungeonPlaces = 4, RaidPlaces = 8;

    private readonly PartyRooms _rooms;
    private readonly NetCharacter?[] _places;
    private readonly List<PartySession> _players = [], _awaited = [];
    private readonly TaskCompletionSource _closed = new();

    public PartyRoom(PartyRooms rooms, ChannelUid uid, eWorldType world, int content, short level)
    {
        _rooms = rooms;
        Info = new WaitingRoomChannelBase { channelUid = uid, world_type = world, tblIDX = content, level = level };
        _places = new NetCharacter?[PlacesFor(world)];
    }

    public WaitingRoomChannelBase Info { get; private set; }

    public IReadOnlyList<PartySession> Players => _players;

    public IEnumerable<NetCharacter> Members => _places.OfType<NetCharacter>();

    /// <summary>Who was let in finds a place when he comes.</summary>
    public bool IsFull => _places.Count(static place => place == null) <= _awaited.Count;

    /// <summary>He was let in, and is on his way.</summary>
    public bool Awaits(Player player) => _awaited.Exists(one => one.Player == player);

    /// <summary>Ends with the party.</summary>
    public Task Closed => _closed.Task;

    public bool IsVoting { get; set; }

    /// <summary>The party plays, and nobody is back yet.</summary>
    public bool IsOut { get; set; }

    public PartySession? Leader => _players.Find(player => player.Player.Character.Uid == Info.owner_character_uid);

    public static int PlacesFor(eWorldType world) => world switch
    {
        eWorldType.Dungeon => ConstantOr(eConstValue.MAX_DUNGEON_WAITINGROOM_USERS, DungeonPlaces),
        eWorldType.Raid => ConstantOr(eConstValue.MAX_RAID_WAITINGROOM_USERS, RaidPlaces),
        _ => 0,
    };

    /// <summary>Stays open for a player who was let in. Who asks twice still comes only once.</summary>
    public void Await(PartySession player)
    {
        var earlier = _awaited.Find(other => other.Player == player.Player);
        _awaited.Add(player);
        earlier?.Leave();
    }

    /// <summary>Gives a player a place and tells the others; the first one leads.</summary>
    public void Enter(PartySession player)
    {
        _awaited.Remove(player);
        Seat(player.Member);
        _players.Add(player);
        if (_players.Count == 1) Lead(player);
    }

    /// <summary>Puts somebody into the first free place. The place is the number by which the party names him.</summary>
    public void Seat(NetCharacter member)
    {
        var place = Array.IndexOf(_places, null);
        (_places[place], member.networkSceneID) = (member, place);
        Tell(client => client.OnJoin(eChatType.Party, member));
    }

    /// <summary>Takes somebody out of his place.</summary>
    public void Free(NetCharacter member)
    {
        _places[member.networkSceneID.Value] = null;
        Tell(client => client.OnLeave(eChatType.Party, member.networkSceneID));
    }

    public void Leave(PartySession player)
    {
        _awaited.Remove(player);
        if (_players.Remove(player)) Free(player.Member);
        if (_players.Count + _awaited.Count == 0)
        {
            _rooms.Close(this);
            _closed.TrySetResult();
        }
        else if (_players.Count > 0 && Leader == null)
        {
            Lead(_players[0]);
            TellInfo();
        }
    }

    /// <summary>
    /// Other content for the same party. Everybody has agreed to it, so nobody has to get ready again. Hired help prepares for it; who does
    /// not serve there, or is too weak and has no player there, stays behind.
    /// </summary>
    public void Change(int content, short level)
    {
        (Info.tblIDX, Info.level) = (content, level);
        foreach (var member in Members.Where(member => !DungeonRules.GoesAlong(this, member)).ToArray())
        {
            Free(member);
            if (member is NetMercenary hired && DungeonRules.FindPrepared(this, hired) is { } prepared) Seat(PartySession.Hire(prepared));
        }
        TellInfo();
    }

    public void Tell(Action<ClientCallbackPrx> push)
    {
        foreach (var player in _players) push(player.Client!);
    }

    private void Lead(PartySession player)
    {
        Info.owner_network_scene_id = player.Member.networkSceneID;
        (Info.owner_character_uid, Info.owner_character_name) = (player.Player.Character.Uid, player.Player.Character.Name);
    }

    private void TellInfo() => Tell(client => client.OnChangeWaitingRoomChannelInfo(Info));

    private static int ConstantOr(eConstValue constant, int otherwise) => Const.Map_.TryGetValue(constant, out var row) ? (int)row.Value : otherwise;
}
