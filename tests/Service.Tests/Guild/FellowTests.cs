/*
 * Watches the guild members whom the service itself plays: how they gain levels, come and go, and
 * ask to join a player's guild. Only one client signs in, so whatever changes in the other rows is
 * the service's doing. The tests move the service's clock on with Pass and then read the guild
 * tables that the client keeps up to date through answers and pushes. FellowsOf and LevelsOf leave
 * the player himself out.
 */
using DB.game.guild;
using MultiGame;

namespace Service.Tests.Guild;

public sealed class FellowTests : IDisposable
{
    /// <summary>
    /// The service is started with Level, and nobody may rise above it during the first test's six
    /// steps. Top bounds what fellows can reach over longer times.
    /// </summary>
    private const short Level = 22, Top = 30;

    /// <summary>The service looks after them once a second.</summary>
    private static readonly TimeSpan s_steps = TimeSpan.FromSeconds(1.5);

    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Fellows_keep_up_one_after_the_other_and_never_fall_back() => DispatchLoop.Run(async () =>
    {
        CharacterUid uid;
        Dictionary<CharacterUid, short> reached;
        // The first service has to be gone before others start on the same folder, so what is
        // compared later is declared outside this block.
        using (var service = Start("2026-12-28T12:00:00Z"))
        {
            using var one = await TestClient.Play(service, "one");
            (uid, reached) = (one.Uid, []);
            await one.Enter(1001);
            // A guild that takes members in automatically answers the request with its tables at
            // once, and no officer is needed.
            var open = (await one.Field.GuildRecommend()).out_recommend_list.Find(static guild => guild.guild_join_type == eGuildJoinType.Auto)!;
            TestClient.Merge(one.Guild, (await one.Field.GuildJoinRequest(open.guild_uid)).out_guild_tables);
            // Copies keep the old level and power even if the client writes news into the rows it
            // holds.
            var first = FellowsOf(one).ConvertAll(static member => member.CopyTable()!);
            reached = LevelsOf(one);
            for (var i = 0; i < 6; i++)
            {
                var before = reached;
                // Each look that finds no higher sum lets two more minutes pass.
                await Until.True(() => LevelsOf(one).Values.Sum(static level => level) > before.Values.Sum(static level => level), () => Pass(service, TimeSpan.FromMinutes(2)));
                reached = LevelsOf(one);
                // Exactly one fellow may differ from the last look, and by exactly one level: they
                // rise in turn and not together.
                var risen = Assert.Single(reached, member => member.Value != before[member.Key]);
                Assert.Equal(before[risen.Key] + 1, risen.Value);
                Assert.True(risen.Value <= Level);
                // The detail page is a separate request and has to agree with the member list.
                Assert.Equal(risen.Value, (await one.Lobby.GetPCDetailInfoAsync(risen.Key)).out_pc_tables.character.level);
            }
            foreach (var before in first)
            {
                var after = FellowsOf(one).Find(member => member.character_uid == before.character_uid)!;
                // Power rises for those who have risen, and for nobody else.
                Assert.Equal(after.level > before.level, after.battle_power > before.battle_power);
            }
            // Whoever was due a moment ago still rises; then a minute would have to pass.
            await Task.Delay(2 * s_steps);
            // Read as late as possible, because these are the levels that the later starts are
            // measured against.
            reached = LevelsOf(one);
            service.Kill();
        }
        // Eight hours on, nobody has changed. With the clock set back by more than a week, nobody
        // has fallen. After some fifteen days each has gained two to five levels, so that one at
        // 22 stands between 24 and 27, and Top limits both ends.
        foreach (var (now, least, most) in new[] { ("2026-12-28T20:00:00Z", 0, 0), ("2026-12-20T20:00:00Z", 0, 0), ("2027-01-12T20:00:00Z", 2, 5) })
        {
            using var service = Start(now);
            using var one = await TestClient.SignIn(service, "one");
            await one.Lobby.SelectCharacterAsync(uid, 11, "");
            Assert.All(LevelsOf(one), member => Assert.InRange(member.Value, Math.Min(Top, reached[member.Key] + least), Math.Min(Top, reached[member.Key] + most)));
        }
    });

    [Fact]
    public void Fellows_come_and_go_and_some_are_always_there() => DispatchLoop.Run(async () =>
    {
        using var service = Start("2026-12-28T12:00:00Z");
        using var one = await TestClient.Play(service, "one");
        await one.Enter(1001);
        var open = (await one.Field.GuildRecommend()).out_recommend_list.Find(static guild => guild.guild_join_type == eGuildJoinType.Auto)!;
        TestClient.Merge(one.Guild, (await one.Field.GuildJoinRequest(open.guild_uid)).out_guild_tables);
        var (seen, missed) = (new HashSet<CharacterUid>(), new HashSet<CharacterUid>());
        for (var hour = 1; hour <= 5; hour++)
        {
            var now = new DateTime(2026, 12, 28, 12, 0, 0, DateTimeKind.Utc).AddHours(hour);
            await Pass(service, TimeSpan.FromHours(1));
            // Gives the service time for at least one more look at its fellows after the hour has
            // passed.
            await Task.Delay(s_steps);
            var fellows = FellowsOf(one);
            Assert.Contains(fellows, static member => member.is_online);
            seen.UnionWith(fellows.Where(static member => member.is_online).Select(static member => member.character_uid));
            missed.UnionWith(fellows.Where(static member => !member.is_online).Select(static member => member.character_uid));
            // Who is away must have left in the past, and not more than 20 hours ago.
            Assert.All(fellows.Where(static member => !member.is_online), member => Assert.InRange(now - member.last_online_date, TimeSpan.Zero, TimeSpan.FromHours(20)));
        }
        // At least three fellows were met both present and absent in the five looks.
        Assert.True(seen.Intersect(missed).Count() >= 3);
    });

    [Fact]
    public void Whom_a_player_sends_away_does_not_ask_again() => DispatchLoop.Run(async () =>
    {
        // Two minutes later the next one asks: the news of one has to be quicker, also on a busy machine.
        var step = TimeSpan.FromSeconds(15);
        using var service = Start("2026-12-28T12:00:00Z");
        using var one = await TestClient.Play(service, "one");
        await service.Ask("money/Hero one/Gold/3000");
        await one.Enter(1001);
        // With manual joining, requests stay in the list until the player answers them.
        TestClient.Merge(one.Guild, (await one.Field.GuildCreate((1 << 16) + 1, "Wicks", eGuildJoinType.Manual, "")).out_guild_tables);
        var sentAway = new HashSet<CharacterUid>();
        for (var i = 0; i < 2; i++)
        {
            await Until.True(() => one.Guild.guild_join_approval_request_list.Count == 1, () => Pass(service, step));
            var who = one.Guild.guild_join_approval_request_list[0].character_uid;
            // Add returns false for somebody who is already in the set, so this fails if the same
            // one asks twice.
            Assert.True(sentAway.Add(who));
            TestClient.Merge(one.Guild, (await one.Field.GuildJoinReject(who)).out_guild_tables);
            // Only real time passes here, too little for the next one to ask, so an empty list
            // shows that the rejection itself has arrived.
            await Task.Delay(2 * s_steps);
            Assert.Empty(one.Guild.guild_join_approval_request_list);
        }
        // Nor does who was taken in first.
        await Until.True(() => one.Guild.guild_join_approval_request_list.Count == 1, () => Pass(service, step));
        var member = one.Guild.guild_join_approval_request_list[0].character_uid;
        TestClient.Merge(one.Guild, (await one.Field.GuildJoinApproval(member)).out_guild_tables);
        // Taken in and expelled at once, he counts as sent away too, but is not in the set.
        TestClient.Merge(one.Guild, (await one.Field.GuildMemberKickOut(member)).out_guild_tables);
        await Until.True(() => one.Guild.guild_join_approval_request_list.Count == 1, () => Pass(service, step));
        // The new one is added first, so the set then holds everybody who asked apart from the
        // expelled member. If he were the one asking again, the second half would find him.
        Assert.True(sentAway.Add(one.Guild.guild_join_approval_request_list[0].character_uid) && !sentAway.Contains(member));
    });

    /// <summary>Slowly enough for the service to notice.</summary>
    private static async Task Pass(ServiceProcess service, TimeSpan time)
    {
        await service.Advance(time);
        await Task.Delay(200);
    }

    private static List<t_guild_member> FellowsOf(TestClient one) => one.Guild.guild_member_list.FindAll(member => member.character_uid != one.Uid);

    /// <summary>
    /// The levels are copied as plain values, so an earlier dictionary stays as it was and can be
    /// compared with a later one.
    /// </summary>
    private static Dictionary<CharacterUid, short> LevelsOf(TestClient one) => FellowsOf(one).ToDictionary(static member => member.character_uid, static member => member.level);

    private ServiceProcess Start(string now) => new(_data, "--content", s_content, "--level", $"{Level}", "--now", now);
}
