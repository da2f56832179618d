/*
 * Checks missions of the day, week and month, repeated missions and achievements against a running
 * service whose clock the tests move on. Most tests go through Play, which starts the service on a
 * Saturday, brings one player into the field and passes on the mission records that this client
 * holds. Hunt and Earn make progress, Claim asks for a reward, and Advance lets days or seconds
 * pass. The results are read from the client's records, so the tests also rely on the service
 * telling of each change.
 */
using DB.game;
using MultiGame;

namespace Service.Tests.Mission;

public sealed class MissionTests : IDisposable
{
    /// <summary>A Saturday, two weeks before the month ends.</summary>
    private const string Saturday = "2031-05-17T12:00:00";

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Missions_count_while_one_plays_and_pay_once() => Play(async (_, hero, missions) =>
    {
        Assert.Equal(eSERVER_ERROR.MISSION_NEED_MORE_COUNT, await Claim(hero, eMissionType.Daily, Chores.Hunt));
        await Hunt(hero);
        await Earn(hero);
        // One monster was killed, Earn brought five, and the third mission counts rewards taken,
        // of which there are none yet.
        Assert.Equal([1, 5, 0], missions.daily_mission_progress_count[..3]);
        var gold = hero.Records.GetCostType(eCostType.Gold);
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Claim(hero, eMissionType.Daily, Chores.Hunt));
        Assert.Equal(gold + 10, hero.Records.GetCostType(eCostType.Gold));
        Assert.Equal(eSERVER_ERROR.MISSION_ALREADY_REWARDED, await Claim(hero, eMissionType.Daily, Chores.Hunt));
        // Only one of the other two missions has been claimed so far. The claim of the errand in
        // the next line makes this one succeed further down.
        Assert.Equal(eSERVER_ERROR.MISSION_NEED_MORE_COUNT, await Claim(hero, eMissionType.Daily, Chores.AllOfDay));
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Claim(hero, eMissionType.Daily, Chores.Errand));

        // Taking them counts for the day, the week and the month.
        Assert.Equal(eSERVER_ERROR.MISSION_NEED_MORE_COUNT, await Claim(hero, eMissionType.Monthly, Chores.Month));
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Claim(hero, eMissionType.Daily, Chores.AllOfDay));
        Assert.Equal(1, missions.weekly_mission_progress_count[0]);
        // This mission has no second step. The refused claim must not use up the first, which is
        // taken in the next line.
        Assert.Equal(eSERVER_ERROR.MISSION_INVALID_REWARD_INDEX, await Claim(hero, eMissionType.Monthly, Chores.Month, 1));
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Claim(hero, eMissionType.Monthly, Chores.Month));
        Assert.Equal(eSERVER_ERROR.MISSION_ALREADY_REWARDED, await Claim(hero, eMissionType.Monthly, Chores.Month));
        // Unknown numbers, a negative one and a type outside the enum must all get the same plain
        // refusal.
        foreach (var (type, id) in new[] { (eMissionType.Daily, 0), (eMissionType.Daily, 99), (eMissionType.Weekly, -1), (eMissionType.Monthly, 0), ((eMissionType)77, 1) })
            Assert.Equal(eSERVER_ERROR.MISSION_NOT_EXIST_MISSION_ID, await Claim(hero, type, id));
    });

    [Fact]
    public void Days_weeks_and_months_begin_anew_while_one_plays() => Play(async (service, hero, missions) =>
    {
        // The first round leads from Saturday to Sunday, the second from Sunday to Monday.
        for (var day = 0; day < 2; day++)
        {
            await Hunt(hero);
            await Earn(hero);
            // Only the first day has a claim, so both resets are tested: that of a mission already
            // paid and that of missions done but never claimed.
            if (day == 0) Assert.Equal(eSERVER_ERROR.SUCCESS, await Claim(hero, eMissionType.Daily, Chores.Hunt));
            // The player stays signed in, so the service has to notice the new day by itself at
            // the next request.
            await service.Advance(TimeSpan.FromDays(1));
            // What was left lying is gone, and the player sees why.
            Assert.Equal(eSERVER_ERROR.MISSION_INVALID_DATE, await Claim(hero, eMissionType.Daily, Chores.Errand));
            Assert.All(missions.daily_mission_progress_count, static count => Assert.Equal(0, count));
            Assert.All(missions.is_reward_daily, Assert.False);
            // Sunday still belongs to the week, Monday does not.
            Assert.Equal(1 - day, missions.weekly_mission_progress_count[0]);
        }
        await Hunt(hero);
        await Earn(hero);
        foreach (var mission in new[] { Chores.Hunt, Chores.Errand, Chores.AllOfDay }) Assert.Equal(eSERVER_ERROR.SUCCESS, await Claim(hero, eMissionType.Daily, mission));
        Assert.Equal(1, missions.monthly_mission_progress_count);
        // It is Monday the 19th of May by now, and fourteen days more lead to the 2nd of June,
        // into a new month.
        await service.Advance(TimeSpan.FromDays(14));
        // This request makes the service look at the date, as the late claims did above.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.RefreshMission()).ret__);
        Assert.Equal(0, missions.monthly_mission_progress_count);
    });

    [Fact]
    public void A_mission_comes_again_after_its_rest_and_another_one_for_a_price() => Play(async (service, hero, missions) =>
    {
        await Hunt(hero);
        // One kill is enough for this mission. Its rest begins with the claim, and until it is
        // over the mission can be neither claimed, refreshed nor exchanged.
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Claim(hero, eMissionType.Repeat, Chores.Again));
        Assert.Equal(eSERVER_ERROR.MISSION_ALREADY_REWARDED, await Claim(hero, eMissionType.Repeat, Chores.Again));
        Assert.Equal(eSERVER_ERROR.MISSION_NO_CHANGE_WHEN_WAIT_TIME, (await hero.Field.RefreshRepeatMission(Chores.Again)).ret__);
        Assert.Equal(eSERVER_ERROR.MISSION_NO_CHANGE_WHEN_WAIT_TIME, (await hero.Field.ChangeRepeatMission(Chores.Again)).ret__);
        // A kill during the rest does not bring the mission back. The count of 0 after the rest
        // shows that it was not saved up either.
        await Hunt(hero);
        Assert.True(missions.is_reward_repeat[0]);
        await service.Advance(TimeSpan.FromSeconds(Chores.Rest));
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.RefreshRepeatMission(Chores.Again)).ret__);
        Assert.Equal((false, 0), (missions.is_reward_repeat[0], missions.repeat_mission_progress_count[0]));

        // The gold is read after the reward was paid, so only the price of the two exchanges can
        // change it.
        var (gold, repeated, daily) = (hero.Records.GetCostType(eCostType.Gold), missions.repeat_mission_list_id[0], missions.daily_mission_list_id[0]);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.ChangeRepeatMission(Chores.Again)).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.ChangeDailyMission(Chores.Hunt)).ret__);
        Assert.Equal(gold - 2 * Chores.Price, hero.Records.GetCostType(eCostType.Gold));
        Assert.NotEqual((repeated, daily), (missions.repeat_mission_list_id[0], missions.daily_mission_list_id[0]));
        Assert.NotEqual(13, missions.daily_mission_list_id[0]);
        // There is no other mission of the day, so nobody pays for it.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await hero.Field.ChangeDailyMission(Chores.AllOfDay)).ret__);
        // The refused exchange cost nothing: the sum is the same as after the two that succeeded.
        Assert.Equal(gold - 2 * Chores.Price, hero.Records.GetCostType(eCostType.Gold));
    });

    /// <summary>All errands are for lower levels.</summary>
    [Fact]
    public void Who_is_ahead_of_the_story_has_missions_for_every_place() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--level", "20");
        using var hero = await TestClient.Play(service, "a");
        // The id 0 belongs to no mission, so a 0 in one of the first three places would mean that
        // it was left empty.
        Assert.DoesNotContain(0, hero.Records.mission_info.daily_mission_list_id[..3]);
    });

    [Fact]
    public void Achievements_go_on_step_by_step() => Play(async (_, hero, _) =>
    {
        // Looks the row up anew at each call, so no check depends on a row object that a later
        // answer may have replaced.
        t_achievement Find(int id) => hero.Records.achievement.Find(held => held.achievement_id == id)!;
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await hero.Field.AchievementCompleted([Chores.Kills], false)).ret__);
        await Hunt(hero);
        await Hunt(hero);
        // Two kills are enough for the first two steps, but one call with one id pays only the
        // first, which is 10.
        var first = await hero.Field.AchievementCompleted([Chores.Kills], false);
        Assert.Equal(10, Assert.Single(Assert.Single(first.out_reward_info_list).costList).value);
        // The second step was reached on the way.
        Assert.Equal((1, true, false, 2L), (Find(Chores.Kills).level, Find(Chores.Kills).is_completed, Find(Chores.Kills).is_reward, Find(Chores.Kills).count));
        Assert.Equal(2, hero.Records.character.level);
        // Kills is named three times but has only one finished step left. It pays 20 once, Levels
        // pays 30, and the surplus entries are passed over without making the request fail.
        var all = await hero.Field.AchievementCompleted([Chores.Kills, Chores.Kills, Chores.Levels, Chores.Kills], true);
        Assert.Equal([20, 30], all.out_reward_info_list.Select(static reward => reward.costList[0].value));
        Assert.Equal((2, false), (Find(Chores.Kills).level, Find(Chores.Kills).is_completed));
        // Levels has no further step, so it stays at its level, marked as completed and rewarded,
        // and the next claim is refused.
        Assert.Equal((0, true, true), (Find(Chores.Levels).level, Find(Chores.Levels).is_completed, Find(Chores.Levels).is_reward));
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await hero.Field.AchievementCompleted([Chores.Levels], false)).ret__);
        Assert.Equal(eSERVER_ERROR.NO_EXIST_ACHIEVEMENT_DATA, (await hero.Field.AchievementCompleted([12345], true)).ret__);
    });

    /// <summary>As the game's client does it: it leaves one place before it comes into the next.</summary>
    [Fact]
    public void Who_goes_to_another_place_has_travelled() => Play(async (_, hero, _) =>
    {
        // Play has already put the hero into the field, so going to the field again is no journey.
        // Only the way to the town counts, which gives the 1 expected below.
        foreach (var zone in new[] { SmallWorld.Field, SmallWorld.Town })
        {
            // The way into the next place is asked for while the hero is still in the old one, as
            // LeaveAsync ends his stay there.
            var next = await hero.Lobby.JoinZoneChannelAsync(zone, 0, 0, Position.MinValue, 0);
            await hero.Field.LeaveAsync();
            await hero.Enter(next.outClientPrx);
        }
        // The count may arrive after Enter has returned, and the row may not exist before that. A
        // missing row gives null, which is not 1, so the wait goes on.
        await Until.True(() => hero.Records.achievement.Find(static held => held.achievement_id == Chores.Travels)?.count == 1);
    });

    private void Play(Func<ServiceProcess, TestClient, t_mission_info, Task> test) => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--now", Saturday);
        using var hero = await TestClient.Play(service, "master");
        await hero.Enter(SmallWorld.Field);
        // The tests keep this object over many requests and see new values in it, so the client
        // has to merge changes into it and not put another in its place.
        await test(service, hero, hero.Records.mission_info);
    });

    private static async Task<eSERVER_ERROR> Claim(TestClient hero, eMissionType type, int id, int step = 0) => (await hero.Field.RewardMission(type, id, step)).ret__;

    /// <summary>
    /// The five added here are the progress of 5 that the first test expects for the errand.
    /// </summary>
    private static async Task Earn(TestClient hero) => await hero.Field.CheatAsync(eCheatType.AddBonusCash, "5");

    /// <summary>
    /// Returns once the hero has gained experience, which is the sign that the monster is dead. Two
    /// calls bring a new hero to level 2. The monster has to be worth some experience, as the loop
    /// has no other end.
    /// </summary>
    private static async Task Hunt(TestClient hero)
    {
        var monster = (await hero.Field.CreateMonsterAsync(SmallWorld.Monster, 1)).out_monster;
        // The hero is moved to where the monster stands before the first blow.
        hero.Field.Transform(new TransformInfo { network_scene_id = hero.Me.networkSceneID, position = monster.position });
        for (var experience = hero.Records.exp.value; hero.Records.exp.value == experience;)
        {
            // Healing in each round keeps the hero alive however long the fight lasts. Strike is
            // not awaited, so this request is also what gives the service time between two blows.
            await hero.Field.CheatAsync(eCheatType.PercentHP, "100");
            hero.Strike(monster.networkSceneID);
        }
    }
}
