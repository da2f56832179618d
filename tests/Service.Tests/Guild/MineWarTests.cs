/*
 * Tests the guild's hall and mine through real clients against a service process that starts at a
 * chosen time of one fixed day. Most tests call Open, then Found for a guild master with hall and
 * mine, then Join to enter the war and collect its pushes in a War object. Dig gathers from a
 * deposit, and "advance" commands move the service's clock to the moment under test. Tests of a
 * restart kill the service and open another on the same data directory.
 */
using System.Diagnostics;
using System.Numerics;
using DB.game.guild;
using LevelDesign;
using MultiGame;

namespace Service.Tests.Guild;

/// <summary>The shipped guildhall and mine, and the fight for it, by a clock that is moved on.</summary>
public sealed class MineWarTests : IDisposable
{
    /// <summary>Attendance is what signing in earns.</summary>
    private const int Hall = 1, Mine = 2, AsStranger = 1, Attendance = 5;

    /// <summary>Nobody gets from the gate to the nearest deposit in less.</summary>
    private static readonly TimeSpan s_run = TimeSpan.FromSeconds(0.6);

    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    /// <summary>
    /// One directory per test, as xUnit makes a new instance for each. Services started one after
    /// another in a test share it, and so a restart finds what was stored.
    /// </summary>
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    /// <summary>
    /// Follows one war from the gate to the way out: digging, coming back after leaving, the final
    /// score, being led to the hall, and the refusal of a second attack that day.
    /// </summary>
    [Fact]
    public void Attackers_carry_lampstone_home_and_are_led_out_when_it_is_over() => DispatchLoop.Run(async () =>
    {
        using var service = Open("21:01:00");
        using var hero = await Found(service, "a");
        var war = await Join(hero, AsStranger);
        // One player has joined, yet both sides count three: the service fills the places.
        Assert.Equal((eTeamType.Red, 3, 3), (hero.Me.team_type, war.Attackers.Count, war.Defenders.Count));

        var deposit = hero.Objects.OfType<NetPropObject>().First(static thing => thing.tblID == 5501);
        await Dig(hero, deposit);
        // The gain is not in the answer to Dig but comes with a later update of the guild's
        // tables.
        await Until.True(() => hero.Guild.info.guild_mineral > 0);
        var dug = hero.Guild.info.guild_mineral;
        // His own stock may exceed what was dug, since signing in earns something too.
        Assert.True(LampstoneOf(hero) >= dug);
        // A deposit that has been dug is no longer a target.
        Assert.Equal(eSERVER_ERROR.NO_EXIST_TARGET, await Dig(hero, deposit));
        // Whose connection breaks goes on from where he was.
        await hero.Field.LeaveAsync();
        war = await Join(hero, AsStranger);
        Assert.True(war.Attackers.Single(own => own.networkSceneId == hero.Me.networkSceneID).getMineral >= dug);

        LDOperateLoadScene? way = null;
        // The handler must be there before the clock moves, or the push could be missed. It keeps
        // only the latest operation, and null if that is of another kind.
        hero.FieldPushes.OnLevelDesignOperate_Callback__ += (operation, _) => way = operation as LDOperateLoadScene;
        // This brings the clock from 21:01:00 to about 21:20:30, when the fight is over.
        await service.Ask("advance/00:19:30");
        await Until.True(() => war.End != null);
        Assert.True(war.End!.Single(own => own.networkSceneId == hero.Me.networkSceneID).getMineral >= dug);
        // Players are not led out at once when the score comes, but within about another minute.
        await service.Ask("advance/00:01:01");
        await Until.True(() => way is { _worldType: eWorldType.Guild, _zoneID: Hall });
        // One fight a day.
        Assert.Equal(eSERVER_ERROR.GUILD_MINE_OPEN_FAILURE_2_3, (await hero.Lobby.JoinGuildChannelAsync(Mine, AsStranger)).ret__);
        // Only the attack is used up: through gate 0 his own guild's mine stays open to him.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Lobby.JoinGuildChannelAsync(Mine, 0)).ret__);
    });

    /// <summary>
    /// Repeats the trial with a new guild, "a", "b" and so on, until one run was quick enough to
    /// prove something. A null result means neither success nor failure.
    /// </summary>
    [Fact]
    public void A_player_has_the_deposit_to_himself_at_which_he_stands() => DispatchLoop.Run(async () =>
    {
        using var service = Open("21:01:00");
        bool? isLeftToHim = null;
        for (var id = 'a'; isLeftToHim == null; id++)
        {
            using var hero = await Found(service, id.ToString());
            isLeftToHim = await IsNearestDepositLeftTo(hero, service);
        }
        Assert.True(isLeftToHim);
    });

    /// <summary>
    /// A side without players has a time in which somebody may come back. The test leaves twice:
    /// the first time he returns at once and the fight goes on, the second time nobody does.
    /// </summary>
    [Fact]
    public void A_side_that_everybody_leaves_gives_up() => DispatchLoop.Run(async () =>
    {
        using var service = Open("21:01:00");
        using var hero = await Found(service, "a");
        await Join(hero, 0);
        Assert.Equal(eTeamType.Blue, hero.Me.team_type);
        await hero.Field.LeaveAsync();
        var war = await Join(hero, 0);
        Assert.Null(war.End);
        await hero.Field.LeaveAsync();
        // Two minutes and a second without a player end the fight. He is outside the mine by then
        // and still gets the news in his guild's tables.
        await service.Ask("advance/00:02:01");
        await Until.True(() => hero.Guild.guild_mine_matching.end);
    });

    /// <summary>They find each other long after the mine has opened, and one of them is still on the way.</summary>
    [Fact]
    public void Two_guilds_of_players_meet_in_one_mine() => DispatchLoop.Run(async () =>
    {
        // The mine has been open for some minutes, so the attacker comes in alone with his mates
        // and the defence has not started yet.
        using var service = Open("21:07:00");
        using var stranger = await Found(service, "a");
        using var owner = await Found(service, "b");
        var attack = await Join(stranger, AsStranger);
        Assert.Equal((3, 0, false), (attack.Attackers.Count, attack.Defenders.Count, attack.Battle!.defenseStart));
        Assert.InRange(attack.Battle.defenseSurrenWaitRemainTime, 200, 300);
        // The owner's client must know of the match first: his guild is now bound as defender, and
        // so its own attack is refused below.
        await Until.True(() => owner.Guild.guild_mine_matching is { end: false } match && match.attacker_guild_uid == stranger.Guild.info.guild_uid);
        Assert.Equal(eSERVER_ERROR.GUILD_MINE_OPEN_FAILURE_2_3, (await owner.Lobby.JoinGuildChannelAsync(Mine, AsStranger)).ret__);

        var defence = await Join(owner, 0);
        Assert.Equal((eTeamType.Red, eTeamType.Blue, 3, 3), (stranger.Me.team_type, owner.Me.team_type, defence.Attackers.Count, defence.Defenders.Count));
        // The stranger among the owner's objects proves that both are in one channel and not each
        // in a war of his own.
        Assert.Contains(owner.Objects, thing => thing.networkSceneID == stranger.Me.networkSceneID);
        await service.Ask("advance/00:19:00");
        await Until.True(() => attack.End != null && defence.End != null);
        // Both clients must get the same scores in the same order, attackers before defenders, as
        // Join puts them together.
        Assert.Equal(attack.End!.Select(static score => (score.networkSceneId, score.getMineral)), defence.End!.Select(static score => (score.networkSceneId, score.getMineral)));
        await Until.True(() => stranger.Guild.guild_mine_matching.end && owner.Guild.guild_mine_matching.end);
    });

    /// <summary>
    /// The warning that a side is about to give up also has to reach somebody who was not there
    /// when it began.
    /// </summary>
    [Fact]
    public void Who_comes_in_hears_that_the_other_side_is_about_to_give_up() => DispatchLoop.Run(async () =>
    {
        using var service = Open("21:07:00");
        using var stranger = await Found(service, "a");
        using var owner = await Found(service, "b");
        await Join(stranger, AsStranger);
        Assert.Empty((await Join(owner, 0)).GivingUp);
        // Both sides are empty after these two lines. When the stranger returns, only blue still
        // lacks a player, so red must not be named.
        await owner.Field.LeaveAsync();
        await stranger.Field.LeaveAsync();
        var war = await Join(stranger, AsStranger);
        await Until.True(() => war.GivingUp.Count > 0);
        Assert.Equal([eTeamType.Blue], war.GivingUp);
    });

    /// <summary>They come back in time, also who had gone before, or only after the mine has closed: then the fight ends as it stood.</summary>
    [Theory]
    [InlineData("21:08:00", true, false)]
    [InlineData("21:08:00", true, true)]
    [InlineData("22:30:00", false, false)]
    public void A_fight_goes_on_after_the_service_has_stopped(string time, bool isInTime, bool hadGone) => DispatchLoop.Run(async () =>
    {
        // These outlive the first service, so that the later ones can be compared with what was
        // true before the stop.
        int goal, gathered, owned;
        CharacterUid uid;
        using (var service = Open("21:01:00"))
        {
            using var hero = await Found(service, "a");
            // Read before he digs, so that his share can be subtracted from it after the restart.
            goal = (await Join(hero, AsStranger)).Battle!.attackerRemainMineral;
            var deposit = hero.Objects.OfType<NetPropObject>().First(static thing => thing.tblID == 5501);
            await Dig(hero, deposit);
            await Until.True(() => hero.Guild.info.guild_mineral > 0);
            (gathered, owned, uid) = (hero.Guild.info.guild_mineral, LampstoneOf(hero), hero.Uid);
            // With hadGone he is already in another zone when the service stops, otherwise the
            // stop cuts him off inside the mine.
            if (hadGone) await hero.Enter(1001);
            // The process is killed rather than ended in order, so only what it has stored by now
            // can come back.
            service.Kill();
        }
        using (var service = Open(time))
        {
            // The character exists already, so he signs in and selects it by the uid kept from the
            // first run instead of creating one with Play.
            using var hero = await TestClient.SignIn(service, "a");
            await hero.Lobby.SelectCharacterAsync(uid, 11, "");
            if (isInTime)
            {
                var war = await Join(hero, AsStranger);
                // Others may have dug, too.
                Assert.True(war.Battle!.attackerRemainMineral <= goal - gathered);
                // His own score has to be exact, while the goal above may have sunk further. With
                // a goal of 1000 and 40 gathered, at most 960 may remain.
                Assert.Equal(gathered, war.Attackers.Single(score => score.networkSceneId == hero.Me.networkSceneID).getMineral);
                // From 21:08:00 this leads to about 21:20:30, the same time at which the
                // uninterrupted fight is found ended.
                await service.Ask("advance/00:12:30");
                await Until.True(() => war.End != null);
                Assert.True(war.End!.Single(score => score.networkSceneId == hero.Me.networkSceneID).getMineral > gathered);
            }
            await Until.True(() => hero.Guild.guild_mine_matching.end);
            // Whom the stop has cut off has his share all the same.
            Assert.True(LampstoneOf(hero) > owned + Attendance);
            // Taken again after the payment, as the measure for the third start.
            owned = LampstoneOf(hero);
            service.Kill();
        }
        // A third start on the same day must pay nothing again, neither for the finished fight nor
        // for signing in: the stock has to be equal, not just as large.
        using (var service = Open("23:00:00"))
        {
            using var hero = await TestClient.SignIn(service, "a");
            await hero.Lobby.SelectCharacterAsync(uid, 11, "");
            Assert.Equal((true, owned), (hero.Guild.guild_mine_matching.end, LampstoneOf(hero)));
        }
    });

    /// <summary>A client that does not go by itself is sent away, and earns nothing meanwhile.</summary>
    [Fact]
    public void Who_is_expelled_has_no_place_in_the_mine() => DispatchLoop.Run(async () =>
    {
        // At noon no war is on, so master and member can be in the mine together through gate 0.
        using var service = Open("12:00:00");
        using var master = await Found(service, "a");
        using var member = await TestClient.Play(service, "b");
        await member.Enter(1001);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await member.Field.GuildJoinRequest(master.Guild.info.guild_uid)).ret__);
        await member.Enter((await member.Lobby.JoinGuildChannelAsync(Mine, 0)).outClientPrx);
        await master.Enter((await master.Lobby.JoinGuildChannelAsync(Mine, 0)).outClientPrx);
        var hasLeft = false;
        // The master watches for the member's leaving, and does so from before the expulsion so
        // that a quick one is not missed.
        master.FieldPushes.OnLeave_Callback__ += (id, _, _) => hasLeft |= id == member.Me.networkSceneID;
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await master.Field.GuildMemberKickOut(member.Uid)).ret__);
        var (before, deposit) = (master.Guild.info.guild_mineral, member.Objects.OfType<NetPropObject>().First(static thing => thing.tblID == 5501));
        // Whether this is refused does not matter here. What counts is that the guild's stock,
        // read just before, is the same at the end.
        await Dig(member, deposit);
        // Each turn moves the service's clock by five seconds and gives the client a real second
        // to hear of it, so he has up to 300 seconds of service time to be gone.
        for (var seconds = 0; !hasLeft && seconds < 60; seconds++)
        {
            await service.Ask("advance/00:00:05");
            await Task.Delay(TimeSpan.FromSeconds(1));
        }
        Assert.True(hasLeft);
        Assert.Equal(before, master.Guild.info.guild_mineral);
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await member.Lobby.JoinGuildChannelAsync(Mine, 0)).ret__);
    });

    /// <summary>
    /// In peace a deposit that was dug stays away for a while, whoever comes and goes. After 8
    /// minutes one is still missing, after 11 all are back.
    /// </summary>
    [Fact]
    public void What_was_dug_in_peace_stays_dug_for_who_goes_out_and_comes_in_again() => DispatchLoop.Run(async () =>
    {
        using var service = Open("12:00:00");
        using var hero = await Found(service, "a");
        await hero.Enter((await hero.Lobby.JoinGuildChannelAsync(Mine, 0)).outClientPrx);
        var all = CountSmall();
        var deposit = hero.Objects.OfType<NetPropObject>().First(static thing => thing.tblID == 5501);
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Dig(hero, deposit));
        await hero.Field.LeaveAsync();
        await service.Ask("advance/00:08:00");
        await hero.Enter((await hero.Lobby.JoinGuildChannelAsync(Mine, 0)).outClientPrx);
        Assert.Equal(all - 1, CountSmall());
        // The client still holds the old object, but its id is no longer accepted either.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, await Dig(hero, deposit));
        await hero.Field.LeaveAsync();
        await service.Ask("advance/00:03:00");
        await Task.Delay(TimeSpan.FromSeconds(1));
        await hero.Enter((await hero.Lobby.JoinGuildChannelAsync(Mine, 0)).outClientPrx);
        Assert.Equal(all, CountSmall());

        // Counts what the client knows at the moment of the call, so each count follows a fresh
        // Enter.
        int CountSmall() => hero.Objects.Count(static thing => thing is NetPropObject { tblID: 5501 });
    });

    /// <summary>
    /// The stranger is not founded with Found and has no guild, so the hall refuses him. The master
    /// gets in and sees its figures.
    /// </summary>
    [Fact]
    public void The_hall_shows_its_elites_and_lets_nobody_else_in() => DispatchLoop.Run(async () =>
    {
        using var service = Open("12:00:00");
        using var hero = await Found(service, "a");
        using var stranger = await TestClient.Play(service, "b");
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await stranger.Lobby.JoinGuildChannelAsync(Hall, 0)).ret__);
        await hero.Enter((await hero.Lobby.JoinGuildChannelAsync(Hall, 0)).outClientPrx);
        Assert.Contains(hero.Objects, static thing => thing is NetNPC { tblID: 1025 });
        Assert.Equal(3, hero.Objects.Count(static thing => thing is NetPropObject { tblID: 5003 }));
        // Nobody stands there whom the guild has not won.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await hero.Field.GuildAgitEliteChangePosition([new GuildElitePositionInfo { EliteID = 1, Index = 1 }])).ret__);
    });

    /// <summary>
    /// Placing an elite has to be stored by the time it is answered, since the service is killed
    /// right after.
    /// </summary>
    [Fact]
    public void An_elite_keeps_its_place_in_the_hall_when_the_service_breaks_off() => DispatchLoop.Run(async () =>
    {
        CharacterUid uid;
        using (var service = Open("12:00:00"))
        {
            using var hero = await Found(service, "a");
            uid = hero.Uid;
            // Without this command the guild has no elite to place, and the call below would be
            // refused as in the test before.
            await service.Ask("guild/Hero a/3/1/900/1200");
            await hero.Enter((await hero.Lobby.JoinGuildChannelAsync(Hall, 0)).outClientPrx);
            Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.GuildAgitEliteChangePosition([new GuildElitePositionInfo { EliteID = 1, Index = 1 }])).ret__);
            service.Kill();
        }
        using (var service = Open("12:00:00"))
        {
            using var hero = await TestClient.SignIn(service, "a");
            await hero.Lobby.SelectCharacterAsync(uid, 11, "");
            Assert.Equal((3, 1), (hero.Guild.info.guild_agit_grade, hero.Guild.guild_agit_elite_position_info.elite_position_list[0]));
        }
    });

    /// <summary>
    /// The greeting's effect has to survive a change of zone and a death, and still end when its
    /// time is up.
    /// </summary>
    [Fact]
    public void Who_greets_an_elite_feels_better_outside_too_and_after_a_fall() => DispatchLoop.Run(async () =>
    {
        using var service = Open("12:00:00");
        using var hero = await Found(service, "a");
        await service.Ask("guild/Hero a/3/1/900/1200");
        await hero.Enter((await hero.Lobby.JoinGuildChannelAsync(Hall, 0)).outClientPrx);
        // An elite has to stand in the hall before anybody can greet it.
        await hero.Field.GuildAgitEliteChangePosition([new GuildElitePositionInfo { EliteID = 1, Index = 1 }]);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.GuildAgitEliteAttendance(1)).ret__);
        await hero.Enter(1101);
        // Read after he has left the hall, so this single effect has come with him.
        var greeting = Assert.Single(hero.Me.statBuffList);
        var (hasEnded, hasFallen) = (false, false);
        hero.FieldPushes.OnStatBuff_Callback__ += (_, buff, _) => hasEnded |= buff.buffId == greeting.buffId;
        hero.FieldPushes.CharacterDeath_Callback__ += (who, _, _) => hasFallen |= who == hero.Me.networkSceneID;
        // Newcomers are safe for a moment.
        await service.Ask("advance/00:00:20");
        // One fall may not be enough, so the command is repeated until the push says that he has
        // died.
        for (; !hasFallen; await Task.Delay(50)) await service.Ask("fell/Hero a");
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.CharacterRevive(hero.Me.networkSceneID)).ret__);
        // Checked after the revival, so that an effect taken away by death or by reviving would
        // show.
        Assert.False(hasEnded);
        // The effect lasts through the fall but no longer than an hour and a second.
        await service.Ask("advance/01:00:01");
        await hero.Enter(1001);
        Assert.Empty(hero.Me.statBuffList);
    });

    /// <summary>His mates run to it from the same gate. Null when they may have been there before him, on a busy machine.</summary>
    private static async Task<bool?> IsNearestDepositLeftTo(TestClient hero, ServiceProcess service)
    {
        var joined = await hero.Lobby.JoinGuildChannelAsync(Mine, AsStranger);
        // Real time counts from here, because the mates begin to run when he enters.
        var start = Stopwatch.GetTimestamp();
        await hero.Enter(joined.outClientPrx);
        // The place where he enters is the gate, so the nearest deposit to it is also the one his
        // mates would reach first.
        var deposit = hero.Objects.OfType<NetPropObject>().Where(static thing => thing.tblID is >= 5501 and <= 5503).MinBy(thing => Vector3.Distance(thing.position, hero.Me.position))!;
        hero.Field.Transform(new TransformInfo { network_scene_id = hero.Me.networkSceneID, position = deposit.position + Vector3.UnitX });
        // Transform has no answer to wait for. This request has one, so the time measured below
        // includes a full round trip after his step.
        await hero.Field.GetMyNetPlayer();
        // After more than 0.6 seconds a mate may have been there first, and the run would prove
        // nothing.
        if (Stopwatch.GetElapsedTime(start) > s_run) return null;
        var dug = new List<NetworkSceneId>();
        hero.FieldPushes.OnPropInteractState_Callback__ += (thing, _, _, _) => dug.Add(thing);
        // Whoever lets more than a second pass at once finds everybody where he was.
        // Their first one is enough: then the owners come, and may keep them from it for long.
        for (var turns = 0; dug.Count == 0 && turns < 600; turns++)
        {
            await service.Ask("advance/00:00:00.5");
            await Task.Delay(20);
        }
        // Somebody must have dug elsewhere. If nobody dug at all, the result is false, so that
        // idle mates do not pass for considerate ones.
        return dug.Count > 0 && !dug.Contains(deposit.networkSceneID);
    }

    /// <summary>
    /// Moves him onto the deposit before he asks for it, and hands back the error code unchecked,
    /// since some callers expect a refusal.
    /// </summary>
    private static async Task<eSERVER_ERROR> Dig(TestClient who, NetPropObject deposit)
    {
        who.Field.Transform(new TransformInfo { network_scene_id = who.Me.networkSceneID, position = deposit.position });
        return (await who.Field.RequestActionAsync(deposit.networkSceneID, eObjectActionType.PropInteract, deposit.position)).ret__;
    }

    /// <summary>
    /// The date is fixed and only the time differs, so services opened in one test share the same
    /// day. That matters for what is allowed or paid once a day.
    /// </summary>
    private ServiceProcess Open(string time) => new(_data, "--content", s_content, "--level", "30", "--test", "--now", $"2026-12-28T{time}Z");

    /// <summary>The master of a guild with hall and mine.</summary>
    private static async Task<TestClient> Found(ServiceProcess service, string id)
    {
        // The order counts: gold, then the guild, then its hall and its mine. Every answer is
        // merged, because later steps and the tests read hero.Guild.
        var hero = await TestClient.Play(service, id);
        await hero.Enter(1001);
        await service.Ask($"money/Hero {id}/Gold/1000000");
        var founded = await hero.Field.GuildCreate((1 << 16) + 1, "Wicks" + id, eGuildJoinType.Auto, "");
        Assert.Equal(eSERVER_ERROR.SUCCESS, founded.ret__);
        TestClient.Merge(hero.GuildInfo, founded.out_guild_info);
        TestClient.Merge(hero.Guild, founded.out_guild_tables);
        TestClient.Merge(hero.Guild, (await hero.Field.GuildAgitBuy()).out_guild_tables);
        TestClient.Merge(hero.Guild, (await hero.Field.GuildMineOpen()).out_guild_tables);
        Assert.Equal((1, 1), (hero.Guild.info.guild_agit_grade, hero.Guild.info.guild_mine_grade));
        return hero;
    }

    /// <summary>
    /// The hero must be a member of the guild in his tables, otherwise there is no row to read.
    /// </summary>
    private static int LampstoneOf(TestClient hero) => hero.Guild.guild_member_list.Find(member => member.character_uid == hero.Uid)!.character_mineral;

    /// <summary>
    /// Enters the mine by a gate and returns once the list of fighters has come. Battle and both
    /// sides are set by the same push, so callers may use Battle without a check.
    /// </summary>
    private static async Task<War> Join(TestClient hero, int gate)
    {
        var joined = await hero.Lobby.JoinGuildChannelAsync(Mine, gate);
        Assert.Equal(eSERVER_ERROR.SUCCESS, joined.ret__);
        await hero.Enter(joined.outClientPrx);
        var war = new War();
        hero.FieldPushes.OnGuildMineWarJoin_Callback__ += (battle, _, attackers, defenders, _) => (war.Battle, war.Attackers, war.Defenders) = (battle, attackers, defenders);
        hero.FieldPushes.OnGuildMineWarPlayerZeroSurrenWaitTimeStart_Callback__ += (side, _, _) => war.GivingUp.Add(side);
        hero.FieldPushes.OnGuildMineWarEnd_Callback__ += (_, _, _, _, attackers, defenders, _) => war.End = [.. attackers, .. defenders];
        await Until.True(() => war.Attackers.Count > 0);
        return war;
    }

    private sealed class War
    {
        public GuildMineWarBattleInfo? Battle { get; set; }

        public List<GuildMineWarPlayerBattleInfo> Attackers { get; set; } = [];

        public List<GuildMineWarPlayerBattleInfo> Defenders { get; set; } = [];

        /// <summary>
        /// Null as long as no end was announced, which tests use to tell a running fight from a
        /// finished one.
        /// </summary>
        public List<GuildMineWarPlayerBattleInfo>? End { get; set; }

        public List<eTeamType> GivingUp { get; } = [];
    }
}
