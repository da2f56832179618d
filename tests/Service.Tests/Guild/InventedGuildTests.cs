/*
 * Two end-to-end tests run a service process on a temporary data directory and play against it
 * with test clients. The first follows a lone player into a guild that must approve him, and a
 * founder who gets an applicant without another player's doing. The second joins an open guild,
 * visits its hall, enters the war for the mine and watches grades and rank change. Answers are
 * merged into the client's tables by hand, while later changes are polled for with Until.True.
 */
using MultiGame;

namespace Service.Tests.Guild;

public sealed class InventedGuildTests : IDisposable
{
    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Who_plays_alone_finds_a_guild_and_members_for_his_own() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", "10");
        using var one = await TestClient.Play(service, "one");
        using var founder = await TestClient.Play(service, "founder");
        await one.Enter(1001);
        await founder.Enter(1001);

        var guilds = (await one.Field.GuildRecommend()).out_recommend_list;
        Assert.Contains(guilds, static guild => guild.guild_join_type == eGuildJoinType.Auto);
        await Until.True(() => one.GuildInfo.guild_invited_list.Count == 1);
        // He asks a guild that must approve and is not the one that invited him, so that only an
        // approved request can make him its member.
        var asked = guilds.Find(guild => guild.guild_join_type == eGuildJoinType.Manual && guild.guild_uid != one.GuildInfo.guild_invited_list[0].guild_uid)!;
        await one.Field.GuildJoinRequest(asked.guild_uid);
        // Approval is not part of the answer: it takes time on the service's clock, and the new
        // membership then reaches the client by itself.
        await service.Advance(TimeSpan.FromMinutes(1));
        await Until.True(() => one.Guild.info.guild_uid == asked.guild_uid);
        // Joining one guild also clears the invitation from the other.
        Assert.Empty(one.GuildInfo.guild_invited_list);
        Assert.True(one.Guild.guild_member_list.Count > 5);

        await service.Ask("money/Hero founder/Gold/9000");
        TestClient.Merge(founder.Guild, (await founder.Field.GuildCreate(65537, "Alone", eGuildJoinType.Manual, "")).out_guild_tables);
        await service.Advance(TimeSpan.FromMinutes(3));
        await Until.True(() => founder.Guild.guild_join_approval_request_list.Count == 1);
        // Approval takes the applicant's character_uid from the request list, and the merged
        // answer must then show two members, the founder and him.
        TestClient.Merge(founder.Guild, (await founder.Field.GuildJoinApproval(founder.Guild.guild_join_approval_request_list[0].character_uid)).out_guild_tables);
        Assert.Equal(2, founder.Guild.guild_member_list.Count);
    });

    [Fact]
    public void Who_joins_others_finds_hall_mine_and_war_and_helps_to_lead_in_time() => DispatchLoop.Run(async () =>
    {
        const int Hall = 1, Mine = 2, AsStranger = 1;
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", "30", "--test", "--now", "2026-12-28T21:01:00Z");
        using var one = await TestClient.Play(service, "one");
        await one.Enter(1001);
        var open = (await one.Field.GuildRecommend()).out_recommend_list.Find(static guild => guild.guild_join_type == eGuildJoinType.Auto)!;
        TestClient.Merge(one.Guild, (await one.Field.GuildJoinRequest(open.guild_uid)).out_guild_tables);
        Assert.True(open.guild_agit_grade > 0);

        await one.Enter((await one.Lobby.JoinGuildChannelAsync(Hall, 0)).outClientPrx);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await one.Field.GuildAgitEliteAttendance(one.Guild.guild_agit_elite_position_info.elite_position_list[0])).ret__);
        var war = await one.Lobby.JoinGuildChannelAsync(Mine, AsStranger);
        Assert.Equal(eSERVER_ERROR.SUCCESS, war.ret__);
        await one.Enter(war.outClientPrx);
        // The gate AsStranger puts him on the attacking side, which is red.
        Assert.Equal(eTeamType.Red, one.Me.team_type);

        // What is dug there makes the hall grow, and who has done most for the guild decides with the others.
        Assert.Equal(1, one.Guild.info.guild_agit_grade);
        // Hall grade 1 is asserted just before, so that the rise awaited below can only follow
        // from this command.
        await service.Ask("guild/Hero one/1/1/5000/0");
        await Until.True(() => one.Guild.info is { guild_agit_grade: > 1, guild_mine_grade: > 1 });
        await Until.True(() => one.Guild.guild_member_list.Find(row => row.character_uid == one.Uid) is { guild_authority: eGuildMemberAuthority.SubMaster });
    });
}
