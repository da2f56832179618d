/*
 * Drives parties from the waiting room to the battle, with TestClients talking to a ServiceProcess
 * that the test starts itself. One client creates a room and enters it by the proxy it is handed;
 * others come by the room's uid and enter likewise, after which Party calls act on that room.
 * Answers are awaited, but pushes come in their own time, so handlers note them in locals and
 * Until.True waits for those to change. Members are addressed by scene id, which follows from the
 * order in which they come.
 */
using Channel;
using MultiGame;

namespace Service.Tests;

public sealed class PartyTests : IDisposable
{
    private const int Belfry = 201, HelpForTheRaid = 16;

    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    /// <summary>
    /// xUnit makes a new instance for each test case, so no two cases share saved accounts. Within
    /// one case a second service on this directory finds what the first has saved.
    /// </summary>
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void A_party_gathers_agrees_and_plays_together() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var leader = await TestClient.Play(service, "a");
        using var guest = await TestClient.Play(service, "b");
        // Who hears something sooner than somebody else is left to chance.
        var (leaderHears, guestHears) = (new List<string>(), new List<string>());
        var room = await leader.Lobby.CreateWaitingRoomChannelAsync(eWaitingRoomMode.Invite, eWorldType.Dungeon, 0, 0);
        await leader.Enter(room.out_channel_prx);
        leader.PartyPushes.OnJoin_Callback__ += (_, member, _) => leaderHears.Add($"{member.networkSceneID} joins");
        // No leave is expected before the list is compared with "1 joins" and "2 joins"; a stray
        // one would add an entry and fail that check.
        leader.PartyPushes.OnLeave_Callback__ += (_, id, _) => leaderHears.Add($"{id} leaves");

        guest.LobbyPushes.OnInviteWaitingRoom_Callback__ += (_, _, answer, _) => answer(eSERVER_ERROR.GAME_INVITE_FAILURE_REASON_REJECT, eInviteReason.Reject);
        Assert.Equal(eSERVER_ERROR.GAME_INVITE_FAILURE_REASON_REJECT, (await leader.Party.MultiGameInviteAsync(guest.Uid, eInviteType.Friend)).ret__);
        // Plain assignment replaces the handler that rejects. With += both would run on the second
        // invitation, and the rejection would be answered first.
        guest.LobbyPushes.OnInviteWaitingRoom_Callback__ = (_, party, answer, _) =>
        {
            guestHears.Add($"{party.owner_character_name} invites");
            answer(eSERVER_ERROR.SUCCESS, eInviteReason.Accept);
        };
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await leader.Party.MultiGameInviteAsync(guest.Uid, eInviteType.Friend)).ret__);
        await guest.Enter((await guest.Lobby.JoinWaitingRoomChannelAsync(room.out_channelUid)).out_channel_prx);
        guest.PartyPushes.OnChat_Callback__ += (_, _, _, name, _, _, text, _) => guestHears.Add($"{name} says {text}");
        await leader.Party.Chat("hi");
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await leader.Party.BuyMercenary(SmallWorld.Mercenary)).ret__);
        // Ids go by arrival: 0 is the leader, 1 the guest, 2 the mercenary. The ban of member 2 at
        // the end relies on this.
        Assert.Equal([0, 1, 2], (await guest.Party.RequestWaitingRoomPlayers()).outNetCharacters.Select(member => member.networkSceneID.Value));
        Assert.Equal(2, (await guest.Party.GetConnectCondition([leader.Uid, guest.Uid, 0])).pingTimes.Count);

        var choice = new WaitingRoomChannel.WaitingRoomChannelBase { tblIDX = SmallWorld.Dungeon };
        guest.PartyPushes.IsAcceptChangeWaitingRoomInfo_Callback__ += (_, answer, _) => answer(false);
        Assert.Equal(eSERVER_ERROR.WAITINGROOM_CHANGE_INFO_FAILURE_REASON_NOT_ALLOW, (await leader.Party.RequestChangeChannelAsync(choice)).ret__);
        // Assigned, not added, for the same reason as with the invitation: the earlier handler
        // would still answer false. From here on the guest agrees, so later refusals are not his.
        guest.PartyPushes.IsAcceptChangeWaitingRoomInfo_Callback__ = (_, answer, _) => answer(true);
        Assert.Equal(eSERVER_ERROR.GAME_ROOM_NO_ONWER, (await guest.Party.RequestChangeChannelAsync(choice)).ret__);
        // Hard comes after normal, and whoever leads is told so.
        Assert.Equal((eSERVER_ERROR)2000210, (await leader.Party.RequestChangeChannelAsync(new() { tblIDX = SmallWorld.Dungeon, level = 1 })).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await leader.Party.RequestChangeChannelAsync(choice)).ret__);

        leader.Party.RequestReadyAsync();
        var early = await leader.Party.RequestWaitingRoomGameStartAsync();
        Assert.Equal((eSERVER_ERROR.GAME_ROOM_NO_ALL_READY, "Hero b"), (early.ret__, early.out_not_ready_character_name));
        guest.Party.RequestReadyAsync();
        // The guest's ready is not awaited, and the leader's start is sent by another client.
        // Waiting for a chat that the guest sends after it lets the ready be handled first;
        // without that the start could overtake it and be refused again with
        // GAME_ROOM_NO_ALL_READY.
        await guest.Party.Chat("ready");
        var games = new Dictionary<TestClient, ServerPrx>();
        // Both handlers are in place before the start that succeeds, because the push may come
        // ahead of the reply. Each client gets a proxy of its own and must enter with that one.
        leader.PartyPushes.OnCreateGameRoom_Callback__ += (_, _, _, game, _) => games[leader] = game;
        guest.PartyPushes.OnCreateGameRoom_Callback__ += (_, _, _, game, _) => games[guest] = game;
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await leader.Party.RequestWaitingRoomGameStartAsync()).ret__);
        await Until.True(() => games.Count == 2);
        using var late = await TestClient.Play(service, "c");
        Assert.Equal(eSERVER_ERROR.WAITINGROOM_JOIN_ALREADY_STARTED, (await late.Lobby.JoinWaitingRoomChannelAsync(room.out_channelUid)).ret__);
        Assert.Equal(["1 joins", "2 joins"], leaderHears);
        Assert.Equal(["Hero a invites", "Hero a says hi"], guestHears);

        await TheMercenaryFollowsWhoeverLeads(games, leader, guest);
        // The helper took the leader out of the battle, not out of the party: he still owns it and
        // may ban the mercenary. Ownership passes to the guest when he leaves the party itself,
        // two calls further on.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await leader.Party.BanPlayerAsync(2)).ret__);
        Assert.Empty((await guest.Party.RequestWaitingRoomPlayers()).outNetCharacters.OfType<NetMercenary>());
        await leader.Party.LeaveAsync();
        Assert.Equal(guest.Uid, (await guest.Party.RequestWaitingRoomPlayers()).outWaitingRoomInfo.owner_character_uid);
    });

    /// <summary>The first who comes drives the mercenary; when he leaves, the other does.</summary>
    private static async Task TheMercenaryFollowsWhoeverLeads(Dictionary<TestClient, ServerPrx> games, TestClient leader, TestClient guest)
    {
        // The room calls back whoever has come to the battle.
        var calls = new List<ChannelUid>();
        leader.LobbyPushes.OnReJoinWaitingRoom_Callback__ += (room, _, _) => calls.Add(room.channelUid);
        await leader.Enter(games[leader]);
        await Until.True(() => calls.Count == 1);
        // The guest comes after the leader is in, since the first to arrive gets authority over
        // the mercenary. In the other order the check below would find the guest's id.
        await guest.Enter(games[guest]);
        var mercenary = Assert.Single(guest.Objects.OfType<NetMercenary>());
        Assert.Equal(leader.Me.networkSceneID, mercenary.authority_network_scene_id);
        Assert.Single(guest.Objects.OfType<NetMonster>());

        var seen = new List<NetworkSceneId>();
        guest.FieldPushes.Transform_Callback__ += (transform, _) => seen.Add(transform.network_scene_id);
        // The leader sends this under the mercenary's id, not his own. It gets through because he
        // holds the authority, and the guest is the one who must see it.
        leader.Field.Transform(new TransformInfo(mercenary.networkSceneID, new System.Numerics.Vector3(2, 0, 2), default, 0));
        await Until.True(() => seen.Count == 1);
        Assert.Equal(mercenary.networkSceneID, seen[0]);

        // It hits with its own strength, from where it stands.
        var hits = new List<CharacterDamageResponseInfo>();
        guest.FieldPushes.CharacterDamage_Callback__ += (hit, _) => hits.Add(hit);
        // Three strikes may give one hit. The first differs from the last in its place and the
        // second in its attack, and the one that should land is sent at the end, so a hit wrongly
        // granted to an earlier one would come before it and be counted.
        Strike(new(20, 0, 2), Arena.Stroke);
        Strike(new(4, 0, 4), Arena.Push);
        Strike(new(4, 0, 4), Arena.Stroke);
        await Until.True(() => hits.Count > 0);
        Assert.Equal((mercenary.networkSceneID, SmallWorld.MonsterSceneId), (hits[0].attackerNetworkSceneId, (int)hits[0].networkSceneId));
        Assert.InRange(hits[0].damage, 8, 15);
        Assert.Single(hits);

        var (driver, owner) = (new NetworkSceneId(-1), new NetworkSceneId(-1));
        guest.FieldPushes.OnChangeOwner_Callback__ += (id, _) => owner = id;
        // Each push overwrites driver, and one whose list lacks the mercenary sets it back to -1.
        // The wait below therefore ends when a push gives the mercenary to the guest. The owner
        // gets no wait of its own, so its push has to arrive by then too.
        guest.FieldPushes.UpdateAuthority_Callback__ += (id, driven, _) => driver = driven.Contains(mercenary.networkSceneID) ? id : -1;
        await leader.Field.LeaveAsync();
        await Until.True(() => driver == guest.Me.networkSceneID);
        Assert.Equal(driver, owner);

        // The place is sent ahead of the attack, so that the hit is judged from where the
        // mercenary has just been put.
        void Strike(System.Numerics.Vector3 place, int attack)
        {
            leader.Field.Transform(new TransformInfo(mercenary.networkSceneID, place, default, 0));
            leader.Field.CharacterDamage(new CharacterDamageRequestInfo { networkSceneId = SmallWorld.MonsterSceneId, attackerNetworkSceneId = mercenary.networkSceneID, attackID = attack });
        }
    }

    [Fact]
    public void Who_is_banned_or_vanishes_leaves_his_place_to_others() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var leader = await TestClient.Play(service, "a");
        using var banned = await TestClient.Play(service, "b");
        var vanishing = await TestClient.Play(service, "c");
        var room = await leader.Lobby.CreateWaitingRoomChannelAsync(eWaitingRoomMode.Invite, eWorldType.Dungeon, SmallWorld.Dungeon, 0);
        await leader.Enter(room.out_channel_prx);
        // They enter one after the other, so that the banned client gets id 1 and the vanishing
        // one id 2; the calls below name them by these numbers.
        foreach (var client in new[] { banned, vanishing }) await client.Enter((await client.Lobby.JoinWaitingRoomChannelAsync(room.out_channelUid)).out_channel_prx);

        var isBanned = false;
        banned.PartyPushes.OnBanFromOwner_Callback__ += _ => isBanned = true;
        // Both requests aim at member 0, the leader. He is refused because he would ban himself,
        // the other because he does not own the room.
        Assert.Equal(eSERVER_ERROR.GAME_ROOM_BAN_NO_SELF, (await leader.Party.BanPlayerAsync(0)).ret__);
        Assert.Equal(eSERVER_ERROR.GAME_ROOM_NO_ONWER, (await banned.Party.BanPlayerAsync(0)).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await leader.Party.BanPlayerAsync(1)).ret__);
        await Until.True(() => isBanned);
        vanishing.Dispose();
        var left = new List<int>();
        leader.PartyPushes.OnLeave_Callback__ += (_, id, _) => left.Add(id.Value);
        // Contains is used instead of a count because the leave of banned member 1 may turn up in
        // the list as well.
        await Until.True(() => left.Contains(2));

        Assert.Equal(eSERVER_ERROR.SUCCESS, (await leader.Party.MultiGameOfflineInviteAsync(vanishing.Uid, eInviteType.Friend)).ret__);
        // Ids 1 and 2 are both free by now. The absent player is seated as a bot and gets the
        // lower one, not the 2 he had before.
        Assert.Equal([(0, false), (1, true)], (await leader.Party.RequestWaitingRoomPlayers()).outNetCharacters.Select(member => (member.networkSceneID.Value, member.is_bot)));

        // Nobody is asked any more to come to a party that is no more.
        var (asked, withdrawn) = ("", "");
        banned.LobbyPushes.OnInviteWaitingRoom_Callback__ += (invitation, _, _, _) => asked = invitation;
        banned.LobbyPushes.OnCancelInviteWaitingRoom_Callback__ += (invitation, _) => withdrawn = invitation;
        // Not awaited, because the handler above notes the invitation and gives no answer.
        // Awaiting it here would keep the leader from leaving, and his leaving is what withdraws
        // the invitation.
        _ = leader.Party.MultiGameInviteAsync(banned.Uid, eInviteType.Friend);
        await Until.True(() => asked != "");
        await leader.Party.LeaveAsync();
        await Until.True(() => withdrawn == asked);
        Assert.Equal(eSERVER_ERROR.GAME_ROOM_NOT_EXIST, (await banned.Lobby.JoinWaitingRoomChannelAsync(room.out_channelUid)).ret__);
    });

    [Fact]
    public void Who_has_no_player_comes_along_when_invited() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", "30");
        using var leader = await TestClient.Play(service, "a");
        var room = await leader.Lobby.CreateWaitingRoomChannelAsync(eWaitingRoomMode.Invite, eWorldType.Dungeon, Belfry, 0);
        await leader.Enter(room.out_channel_prx);
        CharacterUid invented = 1;
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await leader.Party.MultiGameInviteAsync(invented, eInviteType.Guild)).ret__);
        // The same uid is accepted once. With him already in the party, a second invitation is
        // answered as if he were not online.
        Assert.Equal(eSERVER_ERROR.GAME_INVITE_NO_ONLINE, (await leader.Party.MultiGameInviteAsync(invented, eInviteType.Guild)).ret__);
        var member = Assert.IsType<NetPlayer>((await leader.Party.RequestWaitingRoomPlayers()).outNetCharacters[1]);
        // He is ready as soon as he is seated, which is why the leader's own ready is enough for
        // the start below.
        Assert.Equal((invented, true, true), (member.CharacterUID, member.is_bot, member.is_ready));

        // In the fight he is who he was in the party, with all that he wears.
        var game = new TaskCompletionSource<ServerPrx>();
        leader.PartyPushes.OnCreateGameRoom_Callback__ += (_, _, _, field, _) => game.SetResult(field);
        leader.Party.RequestReadyAsync();
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await leader.Party.RequestWaitingRoomGameStartAsync()).ret__);
        await leader.Enter(await game.Task);
        Assert.Equal(member.MaxHealthPoint, leader.Objects.OfType<NetPlayer>().Single(static one => one.is_bot).MaxHealthPoint);
    });

    [Fact]
    public void Who_is_too_low_is_neither_asked_nor_taken_along() => DispatchLoop.Run(async () =>
    {
        const int GreatBell = 202, FullHour = 207;
        CharacterUid strong = 1, weak = 8;
        var tooLow = eSERVER_ERROR.WAITINGROOM_CHANGE_INFO_FAILURE_REASON_REQUIRE_LEVEL;
        // The level option counts for characters created under it: this one is made at 27 and
        // keeps that level under the next service, which is started with 30.
        var low = await Begin("b", level: "27");
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", "30");
        using var leader = await TestClient.Play(service, "a");
        var friend = await TestClient.SignIn(service, "b");
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await friend.Lobby.SelectCharacterAsync(low, 11, "")).ret__);
        var wasAsked = false;
        friend.LobbyPushes.OnInviteWaitingRoom_Callback__ += (_, _, answer, _) =>
        {
            wasAsked = true;
            answer(eSERVER_ERROR.SUCCESS, eInviteReason.Accept);
        };
        await leader.Enter((await leader.Lobby.CreateWaitingRoomChannelAsync(eWaitingRoomMode.Invite, eWorldType.Raid, FullHour, 0)).out_channel_prx);
        var refused = await leader.Party.MultiGameInviteAsync(low, eInviteType.Friend);
        // The friend's handler would have accepted, so wasAsked being false shows that the service
        // refused the invitation without passing it on.
        Assert.Equal((tooLow, "Hero b", false), (refused.ret__, refused.out_character_name, wasAsked));
        Assert.Equal(tooLow, (await leader.Party.MultiGameInviteAsync(weak, eInviteType.Guild)).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await leader.Party.MultiGameInviteAsync(strong, eInviteType.Guild)).ret__);

        // An easier raid is for all of them, and the way back only for some.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await leader.Party.RequestChangeChannelAsync(new() { tblIDX = GreatBell })).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await leader.Party.MultiGameInviteAsync(low, eInviteType.Friend)).ret__);
        Assert.True(wasAsked);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await leader.Party.MultiGameInviteAsync(weak, eInviteType.Guild)).ret__);
        friend.Dispose();
        var seating = eSERVER_ERROR.FAILURE;
        // The service may not have noticed yet that the friend is gone, and until then it need not
        // seat him as absent. The request is therefore repeated until it succeeds, with seating
        // starting as a failure so that it is sent at least once.
        await Until.True(() => seating == eSERVER_ERROR.SUCCESS, async () => seating = (await leader.Party.MultiGameOfflineInviteAsync(low, eInviteType.Friend)).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await leader.Party.RequestChangeChannelAsync(new() { tblIDX = FullHour })).ret__);
        // Members who are too low do not block the change, they lose their places: low and weak
        // are gone, while strong, who was let in for this raid before, stays.
        Assert.Equal([leader.Uid, strong], (await leader.Party.RequestWaitingRoomPlayers()).outNetCharacters.Cast<NetPlayer>().Select(static member => member.CharacterUID));
        Assert.Equal(tooLow, (await leader.Party.MultiGameOfflineInviteAsync(low, eInviteType.Friend)).ret__);
    });

    /// <summary>
    /// Creates a character at the given level and returns its uid. Client and service are disposed
    /// in that order on return, so the caller can start another service on the same directory and
    /// find the character saved.
    /// </summary>
    private async Task<CharacterUid> Begin(string id, string level)
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", level);
        using var client = await TestClient.Play(service, id);
        return client.Uid;
    }

    /// <summary>One turns round on the way, and another's connection breaks: the game begins as if they had never been asked.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nobody_waits_for_who_gets_lost_on_the_way(bool othersAreThere) => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", "30");
        using var leader = await TestClient.Play(service, "a");
        using var turning = await TestClient.Play(service, "b");
        var vanishing = await TestClient.Play(service, "c");
        var ways = await Band.Begin(Belfry, leader, turning, vanishing);
        var left = new List<int>();
        leader.PartyPushes.OnLeave_Callback__ += (_, id, _) => left.Add(id.Value);
        // In one case the leader is already in the battle when the others get lost, in the other
        // he comes after both have left. The battle has to begin either way.
        if (othersAreThere) await leader.Enter(ways[leader]);
        await turning.Party.LeaveAsync();
        vanishing.Dispose();
        await Until.True(() => left.Count == 2);

        var monsters = 0;
        if (!othersAreThere) await leader.Enter(ways[leader]);
        // Attached after the leader has entered, so it counts monsters that join from then on. If
        // the battle still waited for the two lost members, none would come after the three
        // seconds, and the wait below would not end.
        leader.FieldPushes.OnJoin_Callback__ += (thing, _) => monsters += thing is NetMonster ? 1 : 0;
        await service.Advance(TimeSpan.FromSeconds(3));
        await Until.True(() => monsters > 0);
    });

    /// <summary>Hired help goes where the table says, raids too, and prepares for whatever the party does next.</summary>
    [Fact]
    public void Help_stays_with_the_party_that_hired_it() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", "30");
        using var leader = await TestClient.Play(service, "a");
        using var guest = await TestClient.Play(service, "b");
        using var late = await TestClient.Play(service, "c");
        var room = await leader.Lobby.CreateWaitingRoomChannelAsync(eWaitingRoomMode.Invite, eWorldType.Dungeon, Belfry, 0);
        await leader.Enter(room.out_channel_prx);
        Assert.Equal(eSERVER_ERROR.FAILURE, (await leader.Party.BuyMercenary(HelpForTheRaid)).ret__);
        foreach (var help in new[] { 1, 2 }) Assert.Equal(eSERVER_ERROR.SUCCESS, (await leader.Party.BuyMercenary(help)).ret__);

        // The last place is kept for who was let in, however often he asks.
        WaitingRoomChannel.ServerPrx way = new();
        foreach (var _ in new[] { 1, 2 }) way = (await guest.Lobby.JoinWaitingRoomChannelAsync(room.out_channelUid)).out_channel_prx;
        // The leader and two mercenaries make three, and the guest has not entered yet. His
        // pending join already counts as the fourth, once and not twice, so neither a third
        // mercenary nor another player fits in.
        Assert.Equal(eSERVER_ERROR.ROOM_IS_FULL, (await leader.Party.BuyMercenary(3)).ret__);
        Assert.Equal(eSERVER_ERROR.ROOM_IS_FULL, (await late.Lobby.JoinWaitingRoomChannelAsync(room.out_channelUid)).ret__);
        await guest.Enter(way);
        Assert.Equal(4, (await guest.Party.RequestWaitingRoomPlayers()).outNetCharacters.Count);

        guest.PartyPushes.IsAcceptChangeWaitingRoomInfo_Callback__ += (_, answer, _) => answer(true);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await leader.Party.RequestChangeChannelAsync(new WaitingRoomChannel.WaitingRoomChannelBase { tblIDX = 205 })).ret__);
        // The help hired as 1 and 2 has tblID 4 and 5 after the change. The party keeps two
        // helpers without buying again, but they are exchanged for others along with the dungeon.
        Assert.Equal([4, 5], (await guest.Party.RequestWaitingRoomPlayers()).outNetCharacters.OfType<NetMercenary>().Select(static help => help.tblID));

        var raid = await late.Lobby.CreateWaitingRoomChannelAsync(eWaitingRoomMode.Invite, eWorldType.Raid, 202, 0);
        await late.Enter(raid.out_channel_prx);
        // Ids 16 to 22 are seven mercenaries, which with the player makes eight, twice what filled
        // the dungeon party. The first of them was refused there. Nobody but the player has to
        // declare himself ready.
        for (var help = HelpForTheRaid; help < HelpForTheRaid + 7; help++) Assert.Equal(eSERVER_ERROR.SUCCESS, (await late.Party.BuyMercenary(help)).ret__);
        late.Party.RequestReadyAsync();
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await late.Party.RequestWaitingRoomGameStartAsync()).ret__);
    });
}
