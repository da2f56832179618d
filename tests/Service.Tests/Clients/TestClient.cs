/*
 * Signs in to a running service over HTTP and TCP and then acts as one player in the tests. SignIn
 * makes the connection and gets the lobby, Play adds a character, and the Enter overloads go on
 * into a field or a party's room. Handlers merge the tables that the service pushes into the
 * client's own copies, so a test that has just had an answer may still have to wait before Records
 * or Mails show the effect. Field, Me and Objects mean nothing until a field has been entered.
 */
using System.Runtime.CompilerServices;
using System.Text.Json.Nodes;
using DB.game;
using DB.game.friend;
using DB.game.guild;
using DB.game.mail;
using DB.game.pc.guild;
using DB.game.pc.shared;
using MultiGame;
using OutGame;
using Shared;
using ZozivuVIR;

namespace Service.Tests;

/// <summary>A client without a game: the generated proxies, and servants that note what they are told.</summary>
internal sealed class TestClient : IDisposable
{
    private const int SendPeriod = 10;

    /// <summary>
    /// Shared by the clients of the whole test run, so Dispose leaves it alone.
    /// </summary>
    private static readonly HttpClient s_web = new();

    private readonly Communicator _communicator = new(SendPeriod, false, "client");
    private readonly ObjectAdapter _adapter;

    /// <summary>
    /// Private, so that SignIn is the way to a client and nobody gets one that is not connected.
    /// </summary>
    private TestClient() => _adapter = _communicator.CreateObjectAdapter("tcp: 1");

    public OutGame.ClientCallbackOverride_ LobbyPushes { get; } = new();

    /// <summary>
    /// Replaced on entering a field. Handlers that a test adds belong after Enter, since those on
    /// the former servant do not carry over.
    /// </summary>
    public MultiGame.ClientCallbackOverride_ FieldPushes { get; private set; } = new();

    public GameServerPrx Lobby { get; private set; } = new();

    public ServerPrx Field { get; private set; } = new();

    public WaitingRoomChannel.ServerPrx Party { get; private set; } = new();

    public WaitingRoomChannel.ClientCallbackOverride_ PartyPushes { get; private set; } = new();

    /// <summary>
    /// Asked for anew in each field that is entered; its scene id names this character in the calls
    /// to that field.
    /// </summary>
    public NetPlayer Me { get; private set; } = new();

    public CharacterUid Uid => Records.character_uid;

    /// <summary>
    /// What was there when loading was completed. Later arrivals are told through FieldPushes and
    /// are not added here.
    /// </summary>
    public List<NetObject> Objects { get; private set; } = [];

    /// <summary>The records of the character, kept as the game keeps them.</summary>
    public PCTables Records { get; } = PCTables.Create();

    public MailTables Mails { get; } = MailTables.Create();

    public Friends Friends { get; } = Friends.Create();

    public PCSharedTables Shared { get; } = PCSharedTables.Create();

    public GuildInfo GuildInfo { get; private set; } = GuildInfo.Create();

    public GuildTables Guild { get; private set; } = GuildTables.Create();

    public byte GameMasterLevel { get; private set; }

    public static async Task<TestClient> SignIn(ServiceProcess service, string id)
    {
        var client = new TestClient();
        // The handlers are attached before the servant is handed to the service below, so that
        // tables pushed right after sign-in are not missed.
        client.LobbyPushes.InitPCTables_Callback__ += (tables, _) => Merge(client.Records, tables);
        client.LobbyPushes.UpdatePCTables_Callback__ += (tables, _) => Merge(client.Records, tables);
        client.LobbyPushes.InitMailTables_Callback__ += (tables, _) => Merge(client.Mails, tables);
        client.LobbyPushes.UpdateMailTables_Callback__ += (_, tables, _) => Merge(client.Mails, tables);
        client.LobbyPushes.InitFriends_Callback__ += (tables, _) => Merge(client.Friends, tables);
        client.LobbyPushes.UpdateFriends_Callback__ += (_, tables, _) => Merge(client.Friends, tables);
        client.LobbyPushes.InitPCSharedTables_Callback__ += (tables, _) => Merge(client.Shared, tables);
        client.LobbyPushes.UpdatePCSharedTables_Callback__ += (tables, _) => Merge(client.Shared, tables);

        // Guild data is replaced as a whole by the Init and Set pushes and merged by the Update
        // ones, so read the property again instead of keeping a reference.
        client.LobbyPushes.InitGuildInfo_Callback__ += (info, _) => client.GuildInfo = info;
        client.LobbyPushes.UpdatePcGuildInfo_Callback__ += (_, info, _) => Merge(client.GuildInfo, info);
        client.LobbyPushes.InitGuildTables_Callback__ += (tables, _) => client.Guild = tables;
        client.LobbyPushes.SetGuildTables_Callback__ += (_, tables, _) => client.Guild = tables;
        client.LobbyPushes.UpdateGuildTables_Callback__ += (_, tables, _) => Merge(client.Guild, tables);

        // One address leads to the next: client info names the login and the region list, and the
        // region names its server list. The first entry is taken in each list, so an empty one
        // ends in an exception here.
        var information = (await Get(service.ClientInfoUrl))["client_info_list"]![0]!;
        // With or without a slash at its end, a login address ending in /login becomes /login/a
        // for the id a.
        var login = await Get($"{information["login_url"]!.ToString().TrimEnd('/')}/{id}");
        Demand(login["ret__"]!.ToString() == "SUCCESS");
        var region = (await Get(information["region_list_url"]!.ToString()))[0]!;
        var server = (await Get(region["server_list_url"]!.ToString()))["server_list"]![0]!;

        var endpoint = new Endpoint((uint)server["servant_id"]!, server["host"]!.ToString(), "", (int)server["port"]!, (int)server["key"]!);
        var connection = client._adapter.GetTransceiver<TCPTransceiver>(endpoint, true)!;
        Demand(await connection.ConnectAsync(endpoint));
        var router = RouterPrxHelper.Cast(connection.CreateProxy(endpoint))!;
        // The otp from the web login proves here who is connecting, and the servant goes along as
        // a proxy so that the service can call back.
        var reply = await router.RequestOutGameServer(new DevelopAuth { OTP = login["otp"]!.ToString() },
            OutGame.ClientCallbackPrxHelper.Cast(client._adapter.Add(client.LobbyPushes))!, 11, "English", "", "1.0", 1, "");
        // Both have to hold: SUCCESS with an index other than -1 counts as refused.
        Demand(reply is { ret__: eSERVER_ERROR.SUCCESS, outAuthErrorCodeIndex: -1 });
        client.Lobby = reply.outGameSession;
        client.GameMasterLevel = reply.outGMLevel;
        return client;
    }

    /// <summary>Signs in with a character of its own in play.</summary>
    public static async Task<TestClient> Play(ServiceProcess service, string id, eCharacterClassType type = eCharacterClassType.Varnoth, t_customizing? looks = null)
    {
        var client = await SignIn(service, id);
        // The name follows from the id: a becomes "Hero a", by which tests address letters and the
        // commands given to the service.
        var created = await client.Lobby.CreateCharacter(type, "Hero " + id, looks ?? new t_customizing());
        Demand(created.ret__ == eSERVER_ERROR.SUCCESS);
        Demand((await client.Lobby.SelectCharacterAsync(created.out_character_uid, 11, "")).ret__ == eSERVER_ERROR.SUCCESS);
        return client;
    }

    /// <summary>
    /// Gets the zone's channel from the lobby and leaves the rest to the overload that takes a
    /// channel.
    /// </summary>
    public async Task Enter(int zone)
    {
        var joined = await Lobby.JoinZoneChannelAsync(zone, 0, 0, Position.MinValue, 0);
        Demand(joined.ret__ == eSERVER_ERROR.SUCCESS);
        await Enter(joined.outClientPrx);
    }

    /// <summary>Comes into a channel that somebody handed over.</summary>
    public async Task Enter(ServerPrx channel)
    {
        Field = channel;
        FieldPushes = new MultiGame.ClientCallbackOverride_();
        // Attached before LoadingCompletedAsync hands the servant over, so that no change of the
        // records slips through in between.
        FieldPushes.UpdatePCTables_Callback__ += (tables, _) => Merge(Records, tables);
        Me = (await Field.GetMyNetPlayer()).outMyNetPlayer;
        var loaded = await Field.LoadingCompletedAsync(MultiGame.ClientCallbackPrxHelper.Cast(_adapter.Add(FieldPushes))!);
        Demand(loaded.ret__ == eSERVER_ERROR.SUCCESS);
        Objects = loaded.outNetworkObjects;
    }

    /// <summary>Touches somebody with an attack, and ends it.</summary>
    public void Strike(NetworkSceneId victim, int attack = Arena.Stroke)
    {
        // The hit goes out first, then the end of the same attack. No answer is looked at, so a
        // refusal does not show here and the test has to watch the pushes.
        Touch(victim, attack);
        Field.NormalAttack(Me.networkSceneID, victim, attack);
    }

    /// <summary>
    /// The hit alone, for tests that do not want the attack ended.
    /// </summary>
    public void Touch(NetworkSceneId victim, int attack = Arena.Stroke) =>
        Field.CharacterDamage(new CharacterDamageRequestInfo { networkSceneId = victim, attackerNetworkSceneId = Me.networkSceneID, attackID = attack });

    /// <summary>Comes into a party's room.</summary>
    public async Task Enter(WaitingRoomChannel.ServerPrx party)
    {
        Party = party;
        PartyPushes = new WaitingRoomChannel.ClientCallbackOverride_();
        // Unlike in a field, nothing is merged from here: a test attaches what it wants to hear to
        // PartyPushes once this is done.
        Demand((await party.RegistClientCallbackAsync(WaitingRoomChannel.ClientCallbackPrxHelper.Cast(_adapter.Add(PartyPushes))!)).ret__ == eSERVER_ERROR.SUCCESS);
    }

    /// <summary>Listens in a chat channel.</summary>
    public async Task<Chat.IClientCallbackOverride_> Listen(Chat.IServerPrx channel)
    {
        // Handed to the caller and not kept in a property, so one client can listen in several
        // channels at once.
        var pushes = new Chat.IClientCallbackOverride_();
        Demand((await channel.RegistClientCallbackAsync(Chat.IClientCallbackPrxHelper.Cast(_adapter.Add(pushes))!)).ret__ == eSERVER_ERROR.SUCCESS);
        return pushes;
    }

    /// <summary>Vanishes without a word.</summary>
    public void Dispose() => _communicator.Destroy();

    /// <summary>Takes over changes as the game does, also those that came with an answer.</summary>
    public static void Merge<T>(T held, T changes) where T : RecordSet<T>, new()
    {
        // Arranging comes second, so that it finds the changes already taken over.
        held.AffectedTables(changes);
        held.ArrangeTables();
    }

    /// <summary>
    /// The compiler fills in the text of the condition, so the exception quotes the failed step,
    /// such as created.ret__ == eSERVER_ERROR.SUCCESS.
    /// </summary>
    private static void Demand(bool condition, [CallerArgumentExpression(nameof(condition))] string text = "")
    {
        if (!condition) throw new InvalidOperationException($"The service does not play along: {text}");
    }

    /// <summary>
    /// Unwraps the "result" around an answer. An HTTP error status throws here, while a missing
    /// "result" comes back as null and fails where the caller reads it.
    /// </summary>
    private static async Task<JsonNode> Get(string url) => JsonNode.Parse(await s_web.GetStringAsync(url))!["result"]!;
}
