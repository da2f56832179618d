/*
 * Checks that a Deed changes stored rows and guilds as a whole or leaves them alone, and that rank
 * limits who may change a guild. Start runs a GameService within the test on the temporary folder,
 * and a second Start on that folder reads back what the first one stored. Do turns the callback of
 * GameService.Do into a task, so that a test can await the answer.
 */
using DB.game.guild;
using DB.trade;

namespace Service.Tests;

public sealed class DeedTests : IDisposable
{
    /// <summary>
    /// Both services must open the rows under the same part, or the second would not find what the
    /// first stored.
    /// </summary>
    private const Part Listing = (Part)200;

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void A_deed_happens_whole_or_not_at_all() => DispatchLoop.Run(async () =>
    {
        // Disposed at the end of the block, before the folder is opened again.
        await using (var service = Start())
        {
            var listings = new Kept<t_trade_equip_item>(service.Store, Listing);
            Assert.Equal(eSERVER_ERROR.SUCCESS, await Do(service, deed =>
            {
                deed.Add(listings, 1, new t_trade_equip_item { trade_uid = 1, cost = 10 });
                deed.Add(listings, 2, new t_trade_equip_item { trade_uid = 2, cost = 20 });
            }));
            // The row is held from before the failing deed, to show afterwards that this very
            // object is still the one found and still unchanged.
            var (first, told) = (listings.Find(1)!, false);
            Assert.Equal(eSERVER_ERROR.TRADE_BUY_COST, await Do(service, deed =>
            {
                deed.Then(() => told = true);
                deed.Touch(listings, 1)!.cost = 99;
                deed.Remove(listings, 2);
                deed.Add(listings, 3, new t_trade_equip_item { trade_uid = 3 });
                // Fails on purpose after all the changes. The error named here becomes the answer
                // of the deed.
                Deed.Need(false, eSERVER_ERROR.TRADE_BUY_COST);
            }));
            // The cost is 10 and not 99, row 2 is back, row 3 was never added, and the Then action
            // did not run.
            Assert.Equal((10, 2, false), (first.cost, listings.All.Count, told));
            Assert.Same(first, listings.Find(1));

            Assert.Equal(eSERVER_ERROR.SUCCESS, await Do(service, deed =>
            {
                deed.Touch(listings, 1)!.cost = 11;
                deed.Remove(listings, 2);
            }));
        }
        await using (var service = Start())
        {
            // One row remains: row 2 was removed, and row 1 has the cost of 11 from the deed that
            // succeeded, not the 99 from the one that failed.
            var listing = Assert.Single(new Kept<t_trade_equip_item>(service.Store, Listing).All);
            Assert.Equal((1, 11), ((int)listing.trade_uid.Value, listing.cost));
        }
    });

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_cannot_be_told_is_done_all_the_same(bool hasRows) => DispatchLoop.Run(async () =>
    {
        await using var service = Start();
        var listings = new Kept<t_trade_equip_item>(service.Store, Listing);
        var (told, undone) = (false, false);
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Do(service, deed =>
        {
            if (hasRows) deed.Add(listings, 1, new t_trade_equip_item { trade_uid = 1 });
            deed.Otherwise(() => undone = true);
            // This throws after the deed is done. The answer must still be success, the next Then
            // must still run, and Otherwise must not.
            deed.Then(static () => throw new InvalidOperationException("Nobody listens."));
            deed.Then(() => told = true);
        }));
        Assert.Equal((true, false, hasRows ? 1 : 0), (told, undone, listings.All.Count));
    });

    [Fact]
    public void Only_officers_change_a_guild() => DispatchLoop.Run(async () =>
    {
        await using var service = Start();
        var account = service.Accounts.SignIn(service, "a");
        // Kept outside the deed because the later deeds need both characters.
        Character? master = null, member = null;
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Do(service, deed =>
        {
            (master, member) = (new NewCharacter(deed).Create(account, eCharacterClassType.Varnoth, "Ann", null), new NewCharacter(deed).Create(account, eCharacterClassType.Varnoth, "Ben", null));
            var guild = GuildTables.Create();
            guild.info.guild_uid = 7;
            // Membership is written on both sides, in the character's own tables and in the
            // guild's list of members, where the rank stands.
            foreach (var (character, rank) in new[] { (master, eGuildMemberAuthority.Master), (member, eGuildMemberAuthority.None) })
            {
                deed.Of(character).Guild.guild_info.guild_uid = 7;
                guild.guild_member_list.Add(new t_guild_member { character_uid = character.Uid, guild_authority = rank });
            }
            deed.Add(service.Guilds, 7, guild);
        }));
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Do(service, deed => deed.Of(master!).OwnGuild(eGuildMemberAuthority.SubMaster).Thing.info.guild_mark = 3));
        // Ben has no rank, so asking for a SubMaster refuses him, while asking for None lets him
        // through.
        Assert.Equal(eSERVER_ERROR.GUILD_MEMBER_CHANGE_AUTHORITY_FAILURE_1_1, await Do(service, deed => deed.Of(member!).OwnGuild(eGuildMemberAuthority.SubMaster)));
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Do(service, deed => deed.Of(member!).OwnGuild(eGuildMemberAuthority.None)));
        Assert.Equal(3, service.Guilds.Find(7)!.info.guild_mark);
    });

    private GameService Start() => new(new Options { Data = _data, Content = SmallWorld.Folder });

    private static Task<eSERVER_ERROR> Do(GameService service, Action<Deed> body)
    {
        // SetResult throws if it is called twice, so a deed must answer exactly once.
        var answer = new TaskCompletionSource<eSERVER_ERROR>();
        service.Do(body, answer.SetResult);
        return answer.Task;
    }
}
