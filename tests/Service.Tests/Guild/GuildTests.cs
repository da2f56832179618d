/*
 * Takes guilds through their whole life with several clients on one service: founding, joining,
 * ranks, notices, chat, the guild shop and the end. Enter brings a client into the town, and Found
 * lets him create a guild there. Whoever sends a request gets the new tables with the answer, and
 * Take merges them into the client. The others hear of it through pushes at some later time, so
 * their side is checked with Until. Requests that are meant to fail do not go through Take, since
 * it demands success.
 */
using DB.game.guild;
using DB.game.pc.guild;
using MultiGame;
using static eGuildMemberAuthority;

namespace Service.Tests.Guild;

public sealed class GuildTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Members_share_one_guild_that_outlives_the_service() => DispatchLoop.Run(async () =>
    {
        // Carried over from the first service to the second, which starts on the same folder.
        string held;
        CharacterUid uidOfMaster;
        using (var service = new ServiceProcess(_data))
        {
            using var master = await Enter(service, "master");
            using var other = await Enter(service, "other");
            Assert.Equal(eSERVER_ERROR.GUILD_CREATE_FAILURE_1_2, (await master.Field.GuildCreate(Notary.Emblem, "GM", eGuildJoinType.Manual, "")).ret__);
            // Read after the refused attempt, so that the difference covers just the founding that
            // succeeds.
            var gold = master.Records.cost.Find(static cost => cost.type == eCostType.Gold)!.value;
            await Found(master, "Wicks");
            Assert.Equal(gold - Notary.Price, master.Records.cost.Find(static cost => cost.type == eCostType.Gold)!.value);
            Assert.Equal(Master, master.Guild.guild_member_list.Single().guild_authority);
            // Names are compared without regard to case: "wicks" is taken once "Wicks" exists, and
            // the search for "WICKS" below finds it.
            Assert.Equal(eSERVER_ERROR.GUILD_CREATE_FAILURE_1_3, (await other.Field.GuildCreate(Notary.Emblem, "wicks", eGuildJoinType.Manual, "")).ret__);

            var uid = (await other.Field.GetGuildInfoNameSearchAsync("WICKS")).out_guildTables.info.guild_uid;
            Take(other, await other.Field.GuildJoinRequest(uid));
            // In a guild with manual joining the request only waits: it is listed with the one who
            // asked, who still has no guild.
            Assert.Equal((1, 0ul), (other.GuildInfo.guild_join_request_list.Count, other.Guild.info.guild_uid.Value));
            await Until.True(() => master.Guild.guild_join_approval_request_list.Count == 1);
            Take(master, await master.Field.GuildJoinApproval(other.Uid));
            // The first approval has used up the request, so there is nothing left to approve.
            Assert.Equal(eSERVER_ERROR.GUILD_JOIN_APPROVAL_FAILURE_1_1, (await master.Field.GuildJoinApproval(other.Uid)).ret__);
            // The newcomer sent no request of his own here, so he learns of his membership through
            // a push.
            await Until.True(() => other.Guild.guild_member_list.Count == 2);
            Assert.Empty(other.GuildInfo.guild_join_request_list);
            Assert.Equal(uid, other.GuildInfo.guild_info.guild_uid);
            // Being taken in has also removed the request on his side, so it cannot be cancelled
            // any more.
            Assert.Equal(eSERVER_ERROR.GUILD_JOIN_APPROVAL_FAILURE_1_1, (await other.Field.GuildJoinCancelRequest(uid)).ret__);

            Take(master, await master.Field.GuildMemberChangeAuthority(other.Uid, SubMaster));
            Take(master, await master.Field.GuildInfoPrivateNoticeUpdate("Bring oil."));
            await Until.True(() => other.Guild.info.guild_private_notice == "Bring oil.");
            // A search leaves the private notice out, even when a member asks.
            Assert.Equal("", (await other.Field.GetGuildInfoUidSearchAsync(uid)).out_guildTables.info.guild_private_notice);
            // The two clients got their tables by different ways, one mostly through answers and
            // the other through pushes, and have to end up with the same.
            Assert.Equal(Form(master.Guild), Form(other.Guild));
            // Taken just before the service is killed, so what it describes has to be on disk by
            // then.
            held = Describe(master.Guild);
            uidOfMaster = master.Uid;
            service.Kill();
        }
        using (var service = new ServiceProcess(_data))
        {
            using var back = await TestClient.SignIn(service, "master");
            await back.Lobby.SelectCharacterAsync(uidOfMaster, 11, "");
            Assert.Equal(held, Describe(back.Guild));
            // Who signs in serves the guild, but once a day.
            Assert.Equal(6, back.Guild.info.guild_point);
            await back.Lobby.SelectCharacterAsync(uidOfMaster, 11, "");
            Assert.Equal(6, back.Guild.info.guild_point);
        }
    });

    [Fact]
    public void Who_comes_back_hears_no_more_that_he_has_left() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var master = await Enter(service, "master");
        await Found(master, "Wicks");
        // Whether the news of leaving and of coming back arrive in the right order can depend on
        // chance, so it is tried several times.
        for (var i = 0; i < 5; i++)
        {
            await master.Lobby.SelectCharacterAsync(master.Uid, 11, "");
            // What went before is kept and told by then.
            await master.Lobby.NextTutorialStep(0);
            // Late news that the earlier visit has ended would set this to false.
            Assert.True(master.Guild.Member(master.Uid)!.is_online);
        }
    });

    [Fact]
    public void Nobody_does_what_his_rank_does_not_allow() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var master = await Enter(service, "master");
        using var deputy = await Enter(service, "deputy");
        using var member = await Enter(service, "member");
        using var stranger = await Enter(service, "stranger");
        // With automatic joining the two newcomers are members as soon as their requests are
        // answered.
        await Found(master, "Wicks", eGuildJoinType.Auto);
        foreach (var newcomer in new[] { deputy, member })
        {
            Take(newcomer, await newcomer.Field.GuildJoinRequest(master.Guild.info.guild_uid));
            Assert.Equal(master.Guild.info.guild_uid, newcomer.Guild.info.guild_uid);
        }
        // The same request that took in two others is refused now that the guild has three
        // members.
        Assert.Equal(eSERVER_ERROR.GUILD_JOIN_REQUEST_FAILURE_2_2, (await stranger.Field.GuildJoinRequest(master.Guild.info.guild_uid)).ret__);
        Take(master, await master.Field.GuildMemberChangeAuthority(deputy.Uid, SubMaster));

        // Each request is refused for a reason of its own. The stranger has no guild, and the
        // member has no office. The deputy can neither touch the master, raise himself nor change
        // the public notice. The master can name no second deputy, hand the guild to a plain
        // member, or drop or expel himself. The last two carry an unknown emblem and a notice of
        // 41 characters. The index goes into the comparison so that a failure tells which request
        // got through.
        foreach (var (place, request) in new Func<Task<eSERVER_ERROR>>[]
        {
            async () => (await stranger.Field.GuildInfoJoinTypeUpdate(eGuildJoinType.Manual)).ret__,
            async () => (await member.Field.GuildInfoMarkUpdate(Notary.Emblem)).ret__,
            async () => (await member.Field.GuildInviteCharacterName("Hero stranger")).ret__,
            async () => (await member.Field.GuildMemberKickOut(deputy.Uid)).ret__,
            async () => (await deputy.Field.GuildMemberKickOut(master.Uid)).ret__,
            async () => (await deputy.Field.GuildMemberChangeAuthority(deputy.Uid, Master)).ret__,
            async () => (await deputy.Field.GuildInfoPublicNoticeUpdate("Mine")).ret__,
            async () => (await master.Field.GuildMemberChangeAuthority(member.Uid, SubMaster)).ret__,
            async () => (await master.Field.GuildMemberChangeAuthority(member.Uid, Master)).ret__,
            async () => (await master.Field.GuildMemberChangeAuthority(master.Uid, None)).ret__,
            async () => (await master.Field.GuildMemberKickOut(master.Uid)).ret__,
            async () => (await master.Field.GuildInfoMarkUpdate(Notary.Emblem + 7)).ret__,
            async () => (await master.Field.GuildInfoPublicNoticeUpdate(new string('x', 41))).ret__,
        }.Index()) Assert.NotEqual((place, eSERVER_ERROR.SUCCESS), (place, await request()));

        // The comparison is strict, so no rank stands above itself.
        Assert.False(SubMaster.IsAbove(SubMaster));

        // The guild goes to the deputy, and who is expelled has none any more.
        Take(master, await master.Field.GuildMemberChangeAuthority(deputy.Uid, Master));
        // One request changes two ranks: the old master becomes the deputy of the new one.
        await Until.True(() => RankOf(deputy, deputy) == Master && RankOf(deputy, master) == SubMaster);
        // The same request was refused above, while the ranks were the other way round.
        Take(deputy, await deputy.Field.GuildMemberKickOut(master.Uid));
        // The expelled player gets no answer, only a push, and both his guild tables and his own
        // guild info have to be emptied by it.
        await Until.True(() => master.Guild.info.guild_uid == 0 && master.GuildInfo.guild_info.guild_uid == 0);
        Assert.Empty(master.Guild.guild_member_list);

        // Whose question was open meanwhile hears that the other is gone, and not that his own rank is too low.
        Assert.Equal(eSERVER_ERROR.GUILD_MEMBER_KICK_OUT_FAILURE_2_1, (await deputy.Field.GuildMemberKickOut(master.Uid)).ret__);
        Assert.Equal(eSERVER_ERROR.GUILD_MEMBER_CHANGE_AUTHORITY_FAILURE_2_1, (await deputy.Field.GuildMemberChangeAuthority(master.Uid, SubMaster)).ret__);
    });

    [Fact]
    public void A_guild_goes_on_without_its_master_and_ends_with_its_last_member() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var master = await Enter(service, "master");
        using var heir = await Enter(service, "heir");
        using var stranger = await Enter(service, "stranger");
        await Found(master, "Wicks");
        var uid = master.Guild.info.guild_uid;
        // The name is found despite the blanks around it and the different case: it means "Hero
        // heir".
        Take(master, await master.Field.GuildInviteCharacterName(" hero HEIR "));
        await Until.True(() => heir.GuildInfo.guild_invited_list.Count == 1);
        Take(heir, await heir.Field.GuildInviteApproval(uid));
        // This request stays open on purpose, to see below what becomes of it when the guild ends.
        Take(stranger, await stranger.Field.GuildJoinRequest(uid));
        Take(master, await master.Field.GuildMemberQuit());
        // Who leaves by himself gets the emptied tables with the answer, so there is nothing to
        // wait for.
        Assert.Equal((0ul, 0), (master.Guild.info.guild_uid.Value, master.Guild.guild_member_list.Count));
        // Nobody has appointed the heir: the service passes the guild on when its master leaves.
        await Until.True(() => RankOf(heir, heir) == Master);
        Take(heir, await heir.Field.GuildMemberQuit());
        // With the last member the guild is gone, and with it the request that was still open.
        await Until.True(() => stranger.GuildInfo.guild_join_request_list.Count == 0);
        // A search that finds nothing still answers with tables, in which the uid is 0.
        Assert.Equal(0ul, (await master.Field.GetGuildInfoNameSearchAsync("Wicks")).out_guildTables.info.guild_uid.Value);
    });

    /// <summary>What is done once a day is done for all guilds.</summary>
    [Fact]
    public void Leaving_and_joining_again_earns_nothing() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var master = await Enter(service, "master");
        await Found(master, "Wicks");
        await master.Lobby.SelectCharacterAsync(master.Uid, 11, "");
        // The first selection of the day has earned the guild its 6 points.
        Assert.Equal(6, master.Guild.info.guild_point);
        // The character was selected anew, so he enters the town again before the next requests to
        // the field.
        await master.Enter(SmallWorld.Town);
        Take(master, await master.Field.GuildMemberQuit());
        await Found(master, "Wicks");
        await master.Lobby.SelectCharacterAsync(master.Uid, 11, "");
        // The second guild starts at 0 and stays there, because the player has already done his
        // service for today in the first one.
        Assert.Equal(0, master.Guild.info.guild_point);
        await service.Advance(TimeSpan.FromDays(1));
        await master.Lobby.SelectCharacterAsync(master.Uid, 11, "");
        // On the next day he earns points again, now for the new guild.
        Assert.Equal(6, master.Guild.info.guild_point);
    });

    [Fact]
    public void Two_officers_take_in_the_same_newcomer_once() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var master = await Enter(service, "master");
        using var deputy = await Enter(service, "deputy");
        using var newcomer = await Enter(service, "newcomer");
        await Found(master, "Wicks");
        var uid = master.Guild.info.guild_uid;
        Take(deputy, await deputy.Field.GuildJoinRequest(uid));
        Take(master, await master.Field.GuildJoinApproval(deputy.Uid));
        Take(master, await master.Field.GuildMemberChangeAuthority(deputy.Uid, SubMaster));
        Take(newcomer, await newcomer.Field.GuildJoinRequest(uid));
        // Both requests are on their way before either answer is awaited. They become tasks
        // because the next line awaits one of them twice, which a ValueTask does not allow.
        var (first, second) = (master.Field.GuildJoinApproval(newcomer.Uid).AsTask(), deputy.Field.GuildJoinApproval(newcomer.Uid).AsTask());
        // Either officer may come first, so the answers are sorted here into the one that
        // succeeded and the one that did not. If both had succeeded, the refusal would carry
        // SUCCESS and the next check would fail.
        var (answer, refusal, refused) = (await first).ret__ == eSERVER_ERROR.SUCCESS ? (await first, await second, deputy) : (await second, await first, master);
        Assert.Equal((eSERVER_ERROR.SUCCESS, eSERVER_ERROR.GUILD_JOIN_APPROVAL_FAILURE_1_1), (answer.ret__, refusal.ret__));
        // Who was refused hears of it like everybody else.
        await Until.True(() => newcomer.Guild.guild_member_list.Count == 3 && refused.Guild is { guild_member_list.Count: 3, guild_join_approval_request_list.Count: 0 });
    });

    [Fact]
    public void Only_members_hear_the_talk_of_a_guild() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var master = await Enter(service, "master");
        using var member = await Enter(service, "member");
        // Without a guild there is no chat to join.
        Assert.Equal(eSERVER_ERROR.FAILURE, (await member.Lobby.JoinGuildChatAsync()).ret__);
        await Found(master, "Wicks", eGuildJoinType.Auto);
        Take(member, await member.Field.GuildJoinRequest(master.Guild.info.guild_uid));
        var heard = new List<string>();
        (await member.Listen((await member.Lobby.JoinGuildChatAsync()).outChannelPrx)).OnChat_Callback__ += (_, _, speaker, _, _, text, _) => heard.Add($"{speaker}: {text}");
        var channel = (await master.Lobby.JoinGuildChatAsync()).outChannelPrx;
        await master.Listen(channel);
        await channel.Chat("Lights up");
        // The first line must have been heard before the member is expelled, or its absence would
        // prove nothing about the second.
        await Until.True(() => heard.Count == 1);
        Take(master, await master.Field.GuildMemberKickOut(member.Uid));
        await channel.Chat("Gone?");
        // Silence cannot be awaited. This request and its answer give a line that was wrongly sent
        // to him the time to arrive before the list is checked.
        await member.Lobby.RefreshCharacter();
        Assert.Equal(["Hero master: Lights up"], heard);
    });

    [Fact]
    public void Each_member_buys_from_goods_of_his_own() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var master = await Enter(service, "master");
        // The shop is open to guild members only, so the same request works further down, after
        // the founding.
        Assert.Equal(eSERVER_ERROR.GUILD_SHOP_FAILURE_NOT_A_MEMBER, (await master.Field.ItemGuildShopRefresh()).ret__);
        await Found(master, "Wicks");
        var offer = Assert.Single(master.Records.guild_shop_product_list);
        // The slot is still closed, and nothing can be bought from it before it is opened.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await master.Field.ItemGuildShopBuyItem(Notary.Candle)).ret__);
        await master.Field.ItemGuildShopOpenSlot(offer.InnerIndex);
        var owned = master.Records.inventory.Count;
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await master.Field.ItemGuildShopBuyItem(Notary.Candle)).ret__);
        // The founder starts with the welcome gift in lampstone, and the price of the candle comes
        // off it.
        Assert.Equal((owned + 1, Notary.Lampstone - Notary.CandlePrice), (master.Records.inventory.Count, master.Guild.guild_member_list[0].character_mineral));
        // Each offer can be bought once.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await master.Field.ItemGuildShopBuyItem(Notary.Candle)).ret__);
        // There are no others before tomorrow.
        await master.Field.ItemGuildShopFreeRefresh();
        // The free refresh has left the goods as they were, and the candle still counts as bought.
        Assert.True(master.Records.guild_shop_product_list[0].is_purchase);

        Assert.Equal(eSERVER_ERROR.SUCCESS, (await master.Field.ItemGuildShopRefresh()).ret__);
        // The paid refresh brings fresh goods on the same day, for the price of Change on top of
        // the candle.
        Assert.Equal((false, Notary.Lampstone - Notary.CandlePrice - Notary.Change), (master.Records.guild_shop_product_list[0].is_purchase, master.Guild.guild_member_list[0].character_mineral));
        // One paid refresh is allowed per day, and this is the second.
        Assert.Equal(eSERVER_ERROR.GUILD_SHOP_DAILY_REFRESH_COUNT, (await master.Field.ItemGuildShopRefresh()).ret__);
        await service.Advance(TimeSpan.FromDays(1));
        await master.Field.ItemGuildShopFreeRefresh();
        // On a new day the free refresh works and the count of paid ones starts again from 0.
        Assert.Equal(0, master.Records.guild_shop_refresh.GuildShopRefreshCount);

        // Only the first guild welcomes him with lampstone, and what he has left of it stays his.
        var left = master.Guild.guild_member_list[0].character_mineral;
        // If nothing were left, the comparison at the end could not tell kept lampstone from none.
        Assert.True(left > 0);
        // Opened on purpose before he leaves, so that the closed slot at the end shows new goods
        // and not the old ones.
        await master.Field.ItemGuildShopOpenSlot(offer.InnerIndex);
        Take(master, await master.Field.GuildMemberQuit());
        await service.Advance(TimeSpan.FromDays(1));
        await Found(master, "Wicks");
        // Goods of the last guild do not wait for who comes into another one days later.
        Assert.Equal((left, false), (master.Guild.guild_member_list[0].character_mineral, master.Records.guild_shop_product_list[0].is_open));
    });

    /// <summary>
    /// The guild requests go through the field, so every client is brought into the town first.
    /// </summary>
    private static async Task<TestClient> Enter(ServiceProcess service, string id)
    {
        var client = await TestClient.Play(service, id);
        await client.Enter(SmallWorld.Town);
        return client;
    }

    /// <summary>
    /// Joining is manual unless told otherwise, so newcomers need an approval.
    /// </summary>
    private static async Task Found(TestClient master, string name, eGuildJoinType joinType = eGuildJoinType.Manual) =>
        Take(master, await master.Field.GuildCreate(Notary.Emblem, name, joinType, "Come in"));

    /// <summary>Takes over what came with an answer, as the game does.</summary>
    private static void Take<TReply>(TestClient client, TReply reply) where TReply : Reply<TReply, eSERVER_ERROR>, new()
    {
        Assert.Equal(eSERVER_ERROR.SUCCESS, reply.ret__);
        // Replies of different types name these fields alike but share no type that declares them,
        // so they are looked up by name. If a reply lacks a field or holds null in it, nothing is
        // merged for it.
        if (typeof(TReply).GetField("out_guild_info")?.GetValue(reply) is GuildInfo info) TestClient.Merge(client.GuildInfo, info);
        if (typeof(TReply).GetField("out_guild_tables")?.GetValue(reply) is GuildTables tables) TestClient.Merge(client.Guild, tables);
    }

    /// <summary>
    /// The rank of a member as another client knows it. A missing row counts as None, so this can
    /// be asked again and again until the news has come.
    /// </summary>
    private static eGuildMemberAuthority RankOf(TestClient told, TestClient member) => told.Guild.guild_member_list.Find(row => row.character_uid == member.Uid)?.guild_authority ?? None;

    /// <summary>
    /// Holds only what must outlive the service, such as "Wicks: Bring oil. Hero master Master Hero
    /// other SubMaster". Presence and points are left out, since signing in changes them, and
    /// sorting by uid makes the order of the rows irrelevant.
    /// </summary>
    private static string Describe(GuildTables guild) =>
        $"{guild.info.guild_name}: {guild.info.guild_private_notice} {string.Join(' ', guild.guild_member_list.OrderBy(static row => row.character_uid.Value).Select(static row => $"{row.character_name} {row.guild_authority}"))}";

    /// <summary>
    /// Makes the tables of two clients comparable by leaving out the order of the rows and who was
    /// online when. It sorts and clears the rows of the given tables themselves, so the client no
    /// longer knows the online state afterwards.
    /// </summary>
    private static string Form(GuildTables guild)
    {
        guild.guild_member_list.Sort(static (one, other) => one.character_uid.Value.CompareTo(other.character_uid.Value));
        guild.guild_member_list.ForEach(static row => (row.is_online, row.last_online_date) = (false, default));
        return MirrorTests.Form(guild);
    }
}
