/*
 * Tests friendship between characters: invitation, approval, cancelling, timing out, and what
 * friends get to see of one another. Each test starts its own service process and signs in one or
 * two clients. Changes reach a client on two ways: the caller finds them in the answer and merges
 * them into its lists itself, while the other side gets them pushed, so the tests wait for those
 * with Until.True. Time passes by service.Advance, not by waiting.
 */
using MultiGame;
using OutGame;

namespace Service.Tests;

public sealed class FriendTests : IDisposable
{
    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    /// <summary>
    /// xunit builds a new instance of the class for each test, so the tests share no saved
    /// characters.
    /// </summary>
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Friends_hear_who_comes_and_goes_and_see_no_purse() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var one = await TestClient.Play(service, "a");
        // Not a using, as its leaving halfway is part of the test.
        var other = await TestClient.Play(service, "b");
        await one.Enter(SmallWorld.Town);
        await other.Enter(SmallWorld.Town);
        Assert.Contains((await one.Field.FriendRecommend()).out_recommend_list, stranger => stranger.character_uid == other.Uid);
        // The answer holds changes, not the whole list; without the merge this client's own lists
        // would stay as they were.
        TestClient.Merge(one.Friends, (await one.Field.FriendInviteName(other.Records.name)).out_friends);
        Assert.DoesNotContain((await one.Field.FriendRecommend()).out_recommend_list, stranger => stranger.character_uid == other.Uid);
        await Until.True(() => other.Friends.friend_accept_list.Count == 1);
        await other.Field.FriendAcceptApproval(one.Uid);
        // Matches a list of exactly one friend who is online, so the wait also covers the time
        // when the list is still empty.
        await Until.True(() => one.Friends.friend_list is [{ is_online: true }]);

        // Worn equipment is shown to others, while money, bag and consumables come back empty.
        var details = (await one.Lobby.GetPCDetailInfoAsync(other.Uid)).out_pc_tables;
        Assert.Equal((other.Records.name, other.Records.equipment.Count), (details.name, details.equipment.Count));
        Assert.Empty(details.cost);
        Assert.Empty(details.inventory);
        Assert.Empty(details.consume_inventory);

        var news = new List<(ulong, eOnlineState)>();
        // Subscribed before the other one leaves, or the news of it could be missed.
        one.LobbyPushes.OnNotifier_Callback__ += (type, info, _) => news.Add((info.character_uid, info.state));
        var uid = other.Uid;
        other.Dispose();
        await Until.True(() => news.Count == 1);
        using var back = await TestClient.SignIn(service, "b");
        await back.Lobby.SelectCharacterAsync(uid, 11, "");
        // Choosing the character is enough to count as online; this client does not call Enter.
        await Until.True(() => news.Count == 2);
        // Compares order as well as content: first offline, then online, both for the same
        // character.
        Assert.Equal([(uid, eOnlineState.OnlineState_Offline), (uid, eOnlineState.OnlineState_Online)], news);
        Assert.True(Assert.Single(back.Friends.friend_list).is_online);

        // Whoever ends it, ends it for both.
        TestClient.Merge(one.Friends, (await one.Field.FriendCancel(uid)).out_friends);
        Assert.Empty(one.Friends.friend_list);
        await Until.True(() => back.Friends.friend_list.Count == 0);
    });

    [Fact]
    public void Who_has_no_player_becomes_a_friend_at_once() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content);
        using var one = await TestClient.Play(service, "a");
        await one.Enter(1001);
        // One player is signed in, so whoever is recommended here has no client that could approve
        // a request.
        var stranger = (await one.Field.FriendRecommend()).out_recommend_list[0];
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await one.Field.FriendInviteName(stranger.character_name)).ret__);
        // The refusal proves that the invitation made a friend without any approval.
        Assert.Equal(eSERVER_ERROR.INVITE_ALREADY_FRIEND, (await one.Field.FriendInviteUid(stranger.character_uid)).ret__);
        Assert.Equal(eSERVER_ERROR.INVITE_NO_SELF, (await one.Field.FriendInviteName(one.Records.name)).ret__);
        Assert.Equal(eSERVER_ERROR.INVITE_NO_EXIST_CHARACTER_NAME, (await one.Field.FriendInviteName("Nobody")).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await one.Lobby.Whisper(stranger.character_uid, "hi")).ret__);
        var changes = (await one.Field.FriendCancel(stranger.character_uid)).out_friends;
        // A friend who is gone is still listed in the answer, marked DELETE; that mark tells the
        // client which entry to drop.
        Assert.Equal((stranger.character_uid, eDirtyFlag.DELETE), (changes.friend_list[0].friend_character_uid, changes.friend_list[0].eflag));
    });

    [Fact]
    public void A_request_shows_who_asks_as_he_is_by_now() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content);
        using var one = await TestClient.Play(service, "a");
        var other = await TestClient.Play(service, "b");
        var uid = other.Uid;
        await one.Enter(1001);
        await one.Field.FriendInviteUid(uid);
        await Until.True(() => other.Friends.friend_accept_list.Count == 1);
        // Kept so that the same pieces can be put on again below.
        var worn = one.Records.equipment.Select(static item => item.item_uid).ToArray();
        var before = other.Friends.friend_accept_list[0].accept_battle_power;
        // An empty list takes everything off, which lowers the battle power that the request
        // shows.
        await one.Field.EquipmentItemListAsync([], false);
        await Until.True(() => other.Friends.friend_accept_list[0].accept_battle_power < before);
        await one.Field.EquipmentItemListAsync(worn, false);
        await Until.True(() => other.Friends.friend_accept_list[0].accept_battle_power == before);
        other.Dispose();

        // Changed while the receiver is away, so no push can reach him; he has to find the new
        // value when he returns.
        await one.Field.EquipmentItemListAsync([], false);
        using var back = await TestClient.SignIn(service, "b");
        await back.Lobby.SelectCharacterAsync(uid, 11, "");
        await Until.True(() => back.Friends.friend_accept_list.Count == 1);
        // Below the value with everything worn, yet above zero, so a value that is merely missing
        // would not pass.
        Assert.InRange(back.Friends.friend_accept_list[0].accept_battle_power, 1, before - 1);
    });

    [Fact]
    public void Friends_and_guild_see_at_once_what_became_of_somebody() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", "30", "--test");
        using var one = await TestClient.Play(service, "a");
        using var other = await TestClient.Play(service, "b");
        await one.Enter(1001);
        await other.Enter(1001);
        await one.Field.FriendInviteUid(other.Uid);
        await Until.True(() => other.Friends.friend_accept_list.Count == 1);
        await other.Field.FriendAcceptApproval(one.Uid);
        await Until.True(() => one.Friends.friend_list.Count == 1);

        // Founding a guild costs gold, so it is handed out first, to the character by its name.
        await service.Ask("money/Hero b/Gold/1000000");
        var founded = await other.Field.GuildCreate((1 << 16) + 1, "Wicks", eGuildJoinType.Auto, "");
        await Until.True(() => one.Friends.friend_list[0].friend_guild_name == "Wicks");
        // The guild takes members by eGuildJoinType.Auto, so the request alone lets this one in
        // and fills its member list.
        TestClient.Merge(one.Guild, (await one.Field.GuildJoinRequest(founded.out_guild_tables.info.guild_uid)).out_guild_tables);
        var before = one.Friends.friend_list[0].friend_battle_power;
        await other.Field.EquipmentItemListAsync([], false);
        await Until.True(() => one.Friends.friend_list[0].friend_battle_power < before);
        // Friend list and guild list are told separately; the wait ends once both show the same
        // battle power.
        await Until.True(() => one.Guild.guild_member_list.Find(member => member.character_uid == other.Uid)!.battle_power == one.Friends.friend_list[0].friend_battle_power);
    });

    [Fact]
    public void A_request_that_nobody_answers_ends_for_both() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var one = await TestClient.Play(service, "a");
        using var other = await TestClient.Play(service, "b");
        await one.Enter(SmallWorld.Town);
        TestClient.Merge(one.Friends, (await one.Field.FriendInviteUid(other.Uid)).out_friends);
        await Until.True(() => other.Friends.friend_accept_list.Count == 1);
        // Too early: no time has passed, so the call has to leave the request standing.
        TestClient.Merge(one.Friends, (await one.Field.FriendTimeoutAutoCancel()).out_friends);
        Assert.Single(one.Friends.friend_invite_list);

        // The test shows that a request has run out after 73 hours, not at which hour it does.
        await service.Advance(TimeSpan.FromHours(73));
        TestClient.Merge(one.Friends, (await one.Field.FriendTimeoutAutoCancel()).out_friends);
        Assert.Empty(one.Friends.friend_invite_list);
        // The one who was asked did not call for the cleanup and hears of it by push.
        await Until.True(() => other.Friends.friend_accept_list.Count == 0);
    });
}
