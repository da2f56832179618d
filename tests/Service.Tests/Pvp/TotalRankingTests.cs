/*
 * Checks the daily rankings of players and guilds with the full game content instead of the small
 * world. The service counts a ranking when its clock passes midnight and dates it with the day
 * that has just ended, as a number like 20270131. An answer holds the latest counted days, newest
 * first, and each row carries its rank of the day before. The tests move the clock by whole days,
 * or start a second service on the same directory, and compare the rows of one day with those of
 * the next.
 */
namespace Service.Tests.Pvp;

public sealed class TotalRankingTests : IDisposable
{
    /// <summary>
    /// Leads from the folder of the test binaries three levels up, to the content beside the
    /// sources.
    /// </summary>
    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    private static readonly int[] s_bestOfItsKind = [1010167, 1010267];

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void The_last_day_of_a_season_is_ranked_like_any_other() => DispatchLoop.Run(async () =>
    {
        // Five minutes past midnight on the first of February, the day just ended is 31 January,
        // so the rows must be dated 20270131 across the change of month.
        using var service = new ServiceProcess(_data, "--content", s_content, "--now", "2027-02-01T00:05:00Z");
        using var hero = await TestClient.Play(service, "a");
        await hero.Enter(1001);
        Assert.Equal(100, (await hero.Field.GetTotalRanking(eTotalRankingType.PvPKillCount)).outRankingList.Count(static row => row.date == 20270131));
    });

    [Fact]
    public void A_guild_keeps_its_place_under_another_master() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", "30");
        using var master = await TestClient.Play(service, "a");
        using var heir = await TestClient.Play(service, "b");
        await master.Enter(1001);
        await heir.Enter(1001);
        await service.Ask("guild/Hero a/1/1/0/0");
        // The guild reaches its master by itself after the request; until then his guild_uid is 0.
        await Until.True(() => master.Guild.info.guild_uid != 0);
        var guild = master.Guild.info.guild_uid;
        // Somebody must be in the guild before the master quits, so that it goes on under him.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await heir.Field.GuildJoinRequest(guild)).ret__);
        // A midnight must pass with the old master in office and another with the new one, so that
        // there are two rows to compare.
        await service.Advance(TimeSpan.FromDays(1));
        var before = await Look();
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await master.Field.GuildMemberQuit()).ret__);
        await service.Advance(TimeSpan.FromDays(1));
        var after = await Look();
        Assert.NotEqual(before.character_uid, after.character_uid);
        // The place follows the guild and not its master: the new row names another character but
        // remembers the rank that the old one had.
        Assert.Equal(before.rank, after.before_rank);

        // An answer can hold several days of the same guild, so the latest one is taken. The heir
        // asks, as he is in the guild both times.
        async Task<DB.guild_ranking.t_guild_total_ranking> Look() =>
            (await heir.Field.GetGuildTotalRanking(eTotalGuildRankingType.BattlePower)).outRankingList.Where(row => row.guild_uid == guild).MaxBy(static row => row.date)!;
    });

    [Fact]
    public void A_ranking_is_counted_at_midnight_and_pays_once() => DispatchLoop.Run(async () =>
    {
        // Kept outside the first block because the second service is asked for the same character.
        CharacterUid uid;
        string[] options = ["--content", s_content, "--level", "30"];
        using (var service = new ServiceProcess(_data, [.. options, "--now", "2031-05-06T12:00:00"]))
        {
            using var hero = await TestClient.Play(service, "a");
            await hero.Enter(1001);
            uid = hero.Uid;
            // The name is escaped because it becomes part of a path and may hold a space.
            foreach (var piece in s_bestOfItsKind) await service.Ask($"give/{Uri.EscapeDataString(hero.Me.name)}/{piece}");
            // What the service gives comes by itself.
            while (hero.Records.inventory.Count(static item => s_bestOfItsKind.Contains(item.item_id)) < s_bestOfItsKind.Length) await Task.Delay(10);
            await hero.Field.EquipmentItemListAsync([.. hero.Records.inventory.Where(static item => s_bestOfItsKind.Contains(item.item_id)).Select(static item => item.item_uid)], false);
            var known = (await hero.Field.GetTotalRanking(eTotalRankingType.BattlePower)).outRankingList;
            // The first count also tells how those stood before whom nobody plays.
            Assert.Equal([20310505, 20310504], known.Select(static row => row.date).Distinct());
            var first = known.FindAll(static row => row.date == 20310505);
            Assert.Equal(Enumerable.Range(1, 100), first.Select(static row => row.rank));
            // The hero's arrival pushes those below him down by one place and leaves those above
            // where they were. If he comes in at 40, whoever was 40 is now 41 with a before_rank
            // of 40.
            Assert.All(first.Where(row => row.character_uid != hero.Uid), static row => Assert.InRange(row.before_rank, row.rank - 1, row.rank));
            // The count made at the start pays nobody; only the midnight below does.
            Assert.Empty((await hero.Field.RefreshMailList()).outMailTables.mail_list);

            await service.Advance(TimeSpan.FromDays(1));
            var second = (await hero.Field.GetTotalRanking(eTotalRankingType.BattlePower)).outRankingList;
            Assert.Equal([20310506, 20310505], second.Select(static row => row.date).Distinct());
            var own = second.Find(row => row.character_uid == hero.Uid)!;
            // The list ends at 100, so the hero may be missing from the first day; he then counts
            // as having had no rank.
            Assert.Equal(first.Find(row => row.character_uid == hero.Uid)?.rank ?? int.MaxValue, own.before_rank);
            // Asking for another kind of ranking must not bring a second mail for battle power.
            await hero.Field.GetTotalRanking(eTotalRankingType.ItemLevel);
            Assert.Single((await hero.Field.RefreshMailList()).outMailTables.mail_list, static mail => mail.mail_type == eMailType.BattlePower_DailyRank);
        }
        // The first service stopped at noon on 7 May, and this one starts at eight in the evening
        // of the same day. No midnight lies between them, so dates and mail must be as they were.
        using (var service = new ServiceProcess(_data, [.. options, "--now", "2031-05-07T20:00:00"]))
        {
            using var hero = await TestClient.SignIn(service, "a");
            await hero.Lobby.SelectCharacterAsync(uid, 11, "");
            await hero.Enter(1001);
            Assert.Single((await hero.Field.RefreshMailList()).outMailTables.mail_list, static mail => mail.mail_type == eMailType.BattlePower_DailyRank);
            // What was counted is still there, and the next night goes on from it.
            var known = (await hero.Field.GetTotalRanking(eTotalRankingType.BattlePower)).outRankingList;
            Assert.Equal([20310506, 20310505], known.Select(static row => row.date).Distinct());
            await service.Advance(TimeSpan.FromDays(1));
            var next = (await hero.Field.GetTotalRanking(eTotalRankingType.BattlePower)).outRankingList;
            Assert.Equal([20310507, 20310506], next.Select(static row => row.date).Distinct());
            // The rank of the day before can only come from what the first service had stored.
            Assert.Equal(known.Find(row => row.character_uid == uid)!.rank, next.Find(row => row.character_uid == uid)!.before_rank);
            // One mail for each midnight that was passed: the first under the old service, the
            // second under this one.
            Assert.Equal(2, (await hero.Field.RefreshMailList()).outMailTables.mail_list.Count(static mail => mail.mail_type == eMailType.BattlePower_DailyRank));
        }
    });
}
