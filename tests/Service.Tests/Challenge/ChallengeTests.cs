/*
 * Plays the Velmarch floors, the tower and the daily errands through a client against a service
 * process whose clock the tests set. A Climber drives a run and gathers its floors, rewards and
 * end, so a test takes a new one when it wants to look at a later run alone. Advance moves the
 * service's clock over time limits and midnights, whereas Task.Delay waits in real time. Used
 * entries are read from the client's Records, which the service must keep up to date.
 */
using MultiGame;
using OutGame;

namespace Service.Tests;

/// <summary>The shipped challenges that one plays alone.</summary>
public sealed class ChallengeTests : IDisposable
{
    /// <summary>
    /// A string because it goes to the service as a command line argument.
    /// </summary>
    private const string Grown = "30";

    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Floors_follow_each_other_and_pay_once_a_day() => DispatchLoop.Run(async () =>
    {
        using var service = Start();
        using var hero = await TestClient.Play(service, "master");
        // Floor 2 is closed as long as floor 1 is not cleared.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await hero.Lobby.CreateVelmarchChannelAsync(2)).ret__);
        var climber = new Climber(service, hero);
        await climber.ClimbVelmarch(1, floors: 2);
        Assert.Equal([(1, true), (2, true)], climber.Floors);
        Assert.Equal([eRewardReasonType.PveVelmarchStageFirstClear, eRewardReasonType.PveVelmarchStageFirstClear], climber.Rewards.Select(static reward => reward.rewardType));
        Assert.All(climber.Rewards, static reward => Assert.True(reward.addExp > 0));
        // The record holds the highest floor cleared, not the number of victories.
        Assert.Equal(2, hero.Records.contents_info.Find(static info => info.type == eContentsInfoType.PvEVelmarchMaxClearFloor)!.value);
        // Two floors climbed in one go cost a single entry.
        Assert.Equal(1, Used(hero, ePveType.Velmarch));

        // The floors that have paid are closed until tomorrow, and then pay less.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await hero.Lobby.CreateVelmarchChannelAsync(2)).ret__);
        // The next day floor 2 opens again, but its reward is now that of a repeated clear and no
        // longer that of the first.
        await service.Advance(TimeSpan.FromDays(1));
        climber = new Climber(service, hero);
        await climber.ClimbVelmarch(2, floors: 1);
        Assert.Equal(eRewardReasonType.PveVelmarchStageClear, climber.Rewards.Single().rewardType);
    });

    [Fact]
    public void Friends_clear_the_lower_floors_once_a_day() => DispatchLoop.Run(async () =>
    {
        using var service = Start();
        using var hero = await TestClient.Play(service, "master");
        await hero.Enter(1001);
        // With no floor cleared there is nothing to sweep.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await hero.Field.VelmarchUseSweep()).ret__);
        await new Climber(service, hero).ClimbVelmarch(1, floors: 5);
        await hero.Enter(1001);
        // The five floors have paid today, so the sweep is tried on the following day.
        await service.Advance(TimeSpan.FromDays(1));
        await hero.Field.CheatAsync(eCheatType.AddGold, "5000");
        var swept = await hero.Field.VelmarchUseSweep();
        // One reward for each of the five cleared floors.
        Assert.Equal((eSERVER_ERROR.SUCCESS, 5), (swept.ret__, swept.outRewardInfoList.Count));
        await AssertKnowsItsRecords(hero);
        await Task.Delay(400);
        // The same day allows no second sweep.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await hero.Field.VelmarchUseSweep()).ret__);
    });

    [Fact]
    public void The_tower_leads_up_by_itself_and_pays_each_level() => DispatchLoop.Run(async () =>
    {
        using var service = Start();
        using var hero = await TestClient.Play(service, "master");
        var climber = new Climber(service, hero);
        await climber.ClimbTower(levels: 2);
        Assert.Equal([1, 2], climber.Floors.Select(static floor => floor.Floor));
        Assert.All(climber.Rewards, static reward => Assert.True(reward.addExp > 0 && reward.consumeItems.Count > 0));
        // As with the floors, both levels together use one entry.
        Assert.Equal(1, Used(hero, ePveType.ChallengeTower));
    });

    /// <summary>
    /// Errands open by weekday, so the clock starts on a Sunday for the dark forest and on a Monday
    /// for the other two.
    /// </summary>
    [Theory]
    [InlineData(eDailyDungeonType.MagicLab, 4)]
    [InlineData(eDailyDungeonType.Treasure, 2)]
    [InlineData(eDailyDungeonType.DarkForest, 6)]
    public void An_errand_pays_by_its_time(eDailyDungeonType kind, int level) => DispatchLoop.Run(async () =>
    {
        // Lenses are ground on Mondays, the pines are open on Sundays.
        using var service = Start(kind == eDailyDungeonType.DarkForest ? "2026-12-27T10:00:00Z" : "2026-12-28T10:00:00Z");
        using var hero = await TestClient.Play(service, "master");
        var errand = new Climber(service, hero);
        var end = await errand.Run(kind, level);
        Assert.Equal((eGameResult.GameResult_Win, eRewardReasonType.PveDailyDungeonClear), (end.result, end.RewardInfoList.Single().rewardType));
        Assert.True(end.RewardInfoList[0].addExp > 0);
        // The errand ends in victory only with its objective met in full, not with part of it.
        Assert.Equal(errand.Objective, errand.Done);
        Assert.Equal(1, Used(hero, ePveType.DailyDungeon));
    });

    [Fact]
    public void Who_is_too_late_or_falls_has_lost_the_errand_and_his_entry() => DispatchLoop.Run(async () =>
    {
        using var service = Start("2026-12-28T10:00:00Z");
        using var hero = await TestClient.Play(service, "a");
        // The clock stands on a Monday, when the dark forest is closed. The refusal costs no
        // entry, for two runs of the treasure errand still begin below.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await hero.Lobby.CreateDailyDungeonChannelAsync(eDailyDungeonType.DarkForest, 6)).ret__);
        var errand = new Climber(service, hero);
        await errand.Begin(eDailyDungeonType.Treasure, 2);
        // Jumps past the time limit. The end arrives as a push, so the test has to wait for it
        // before reading it.
        await service.Advance(TimeSpan.FromMinutes(5));
        await Until.True(() => errand.End != null);
        Assert.Equal((eGameResult.GameResult_Lose, 0), (errand.End!.result, errand.End.RewardInfoList.Count));

        errand = new Climber(service, hero);
        await errand.Begin(eDailyDungeonType.Treasure, 2);
        hero.Field.Transform(new TransformInfo { network_scene_id = hero.Me.networkSceneID, position = new(0, 0, -16) });
        // Weakens the hero again in each round until he falls, for at most 200 rounds of 50 ms,
        // about ten seconds. The loop also stops when time is up, so the check below allows for an
        // End that is still null and then fails.
        for (var i = 0; i < 200 && errand.End == null; i++)
        {
            await service.Ask("weaken/Hero a");
            await Task.Delay(50);
        }
        Assert.Equal(eGameResult.GameResult_Lose, errand.End?.result);
        // Both lost runs have used an entry, the late one and the fall, and there is no third.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await hero.Lobby.CreateDailyDungeonChannelAsync(eDailyDungeonType.Treasure, 2)).ret__);

        // Entries can be bought again, once at this rank.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.PvEDailyDungeonRechargeEnterance()).ret__);
        // Buying sets the count of used entries back from 2 to 0.
        Assert.Equal(0, Used(hero, ePveType.DailyDungeon));
        await AssertKnowsItsRecords(hero);
        await Task.Delay(400);
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await hero.Field.PvEDailyDungeonRechargeEnterance()).ret__);
    });

    [Fact]
    public void Who_vanishes_with_the_last_blow_after_midnight_is_paid_once_and_has_all_entries_of_the_new_day() => DispatchLoop.Run(async () =>
    {
        using var service = Start("2026-12-28T23:59:00Z");
        using var hero = await TestClient.Play(service, "master");
        // Kept now, because this client is disposed before the run is over; the second client is
        // compared with the experience and selects the character by its id.
        var (before, uid) = (hero.Records.exp.value, hero.Uid);
        var errand = new Climber(service, hero);
        await errand.Begin(eDailyDungeonType.Treasure, 2);
        // From one minute before midnight to one minute after, so an errand begun on the old day
        // is finished on the new one.
        await service.Advance(TimeSpan.FromMinutes(2));
        await errand.UseThings(eDailyDungeonType.Treasure);
        // Waits for the last blow to be counted; leaving earlier would abandon an unfinished
        // errand.
        await Until.True(() => errand.Done == errand.Objective);
        hero.Dispose();

        using var again = await TestClient.SignIn(service, "master");
        await again.Lobby.SelectCharacterAsync(uid, 11, "");
        var paid = again.Records.exp.value;
        // The reward must have reached the character although nobody was there to receive it.
        Assert.True(paid > before);
        // Both entries of the new day are still free, so the errand from before midnight was not
        // charged to it. Each run is left at once, since only its beginning matters.
        for (var entry = 0; entry < 2; entry++)
        {
            errand = new Climber(service, again);
            await errand.Begin(eDailyDungeonType.Treasure, 2);
            await again.Field.LeaveAsync();
        }
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await again.Lobby.CreateDailyDungeonChannelAsync(eDailyDungeonType.Treasure, 2)).ret__);
        // Neither signing in nor the abandoned runs have paid anything more.
        Assert.Equal(paid, again.Records.exp.value);
    });

    [Fact]
    public void A_challenge_begins_with_all_health() => DispatchLoop.Run(async () =>
    {
        using var service = Start();
        using var hero = await TestClient.Play(service, "a");
        await hero.Enter(1001);
        // The hero is weakened before he enters, so full health afterwards can only come from the
        // start of the challenge.
        await service.Ask("weaken/Hero a");
        await hero.Enter((await hero.Lobby.CreateVelmarchChannelAsync(1)).out_client_prx);
        Assert.Equal(hero.Me.MaxHealthPoint, hero.Me.HealthPoint);
    });

    /// <summary>Nothing has changed of which the client was not told, but for health, of which fights tell, and the time played, which it counts itself.</summary>
    private static async Task AssertKnowsItsRecords(TestClient hero)
    {
        // Asks the service for its own records and compares them with the client's. Health and
        // time played are first copied into hero.Records, so the call changes the client's copy,
        // and later reads of these two give the service's values.
        var kept = (await hero.Lobby.RefreshCharacter()).out_pc_tables;
        (hero.Records.hp.value, hero.Records.event_playtime) = (kept.hp.value, kept.event_playtime);
        Assert.Equal(MirrorTests.Form(kept), MirrorTests.Form(hero.Records));
    }

    /// <summary>
    /// Entries are counted in one row for each kind of challenge; without a row none has been used,
    /// which gives 0.
    /// </summary>
    private static int Used(TestClient hero, ePveType kind) =>
        hero.Records.reset_date_list.Find(used => used.type == eResetDateType.PvePlayCount && used.id == (int)kind)?.count ?? 0;

    /// <summary>
    /// Starts on a Monday unless told otherwise, with the treasure errand open and the dark forest
    /// closed.
    /// </summary>
    private ServiceProcess Start(string now = "2026-12-28T10:00:00Z") => new(_data, "--content", s_content, "--level", Grown, "--now", now);
}
