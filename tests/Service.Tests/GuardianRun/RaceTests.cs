/*
 * Plays the guardian race through a service process and a client: stakes, results, prizes, and the
 * choice of runners and winners. Play brings a player with enough gold into the race channel while
 * stakes are still taken, and then runs the body of the test. Time moves only a little by itself,
 * so the tests push the service's clock on, either by a fixed span or with Reach from one
 * announced state to the next. Gold and states come to the client apart from the answers, which is
 * why they are awaited with Until.
 */
using MultiGame.GuardianRun;

namespace Service.Tests.GuardianRun;

/// <summary>The guardians' race with the content as players get it: who runs, who wins, and what stakes bring.</summary>
public sealed class RaceTests : IDisposable
{
    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void One_of_five_wins_and_its_friends_are_paid_once() => Play(async (service, fan) =>
    {
        var states = new List<ChannelStateInfoBase>();
        // Reach and the checks read this list, so the handler has to be in place before anything
        // waits for a state.
        fan.FieldPushes.OnGuardianRunChannelInfoNotify_Callback__ += (state, _) => states.Add(state);
        await Reach(eGuardianRunChannelState.ENCOURAGEMENT, states, service);
        // Read before the refused stakes, so the later difference of exactly 1000 also shows that
        // those cost nothing.
        var before = GoldOf(fan);
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, await Stake(fan, (0, 1100)));
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, await Stake(fan, (0, 150)));
        // Lanes count from 0 to 4, so lane 5 does not exist.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, await Stake(fan, (5, 100)));
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Stake(fan, [.. Enumerable.Range(0, 5).Select(lane => (lane, 200))]));
        // The phase is still the same, but with 200 on each lane nothing more is taken.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, await Stake(fan, (0, 100)));
        await Until.True(() => GoldOf(fan) == before - 1000);

        await Reach(eGuardianRunChannelState.RUNNING, states, service);
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, await Stake(fan, (0, 100)));
        await Reach(eGuardianRunChannelState.RUNNING_FINISHED, states, service);
        // Nobody asks for the prize: it arrives by itself after the finish.
        await Until.True(() => GoldOf(fan) > before - 1000);
        // Asking a second time must show the same results and must not pay again.
        for (var i = 0; i < 2; i++)
        {
            var results = await fan.Field.GetGuardianRunEncouragementResults();
            Assert.Equal([1, 2, 3, 4, 5], results.outResults.Select(result => result.rank).Order());
            // There is a stake on every lane, so whoever wins, exactly one of the five results
            // brings a reward.
            var won = Assert.Single(results.outResults, result => result.reward_amount > 0);
            // The stakes are gone and one prize has come: with a prize of 600, the gold would be
            // 400 below the start.
            Assert.Equal((1, before - 1000 + won.reward_amount), (won.rank, GoldOf(fan)));
            Assert.Equal((5, 1, won.reward_amount), (results.outStat.encouragement_count, results.outStat.reward_hit_count, results.outStat.high_reward_amount));
        }
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await fan.Field.ArrangementGuardianRunRewards()).ret__);
        // Arranging the rewards clears the list of results.
        Assert.Empty((await fan.Field.GetGuardianRunEncouragementResults()).outResults);
    });

    [Fact]
    public void Who_is_cut_off_finds_the_prize_later() => Play(async (service, fan) =>
    {
        var before = GoldOf(fan);
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Stake(fan, [.. Enumerable.Range(0, 5).Select(lane => (lane, 200))]));
        // The client goes while its stakes are still open, so the race ends without him.
        fan.Dispose();
        await service.Advance(TimeSpan.FromMinutes(10));
        using var again = await TestClient.SignIn(service, "fan");
        await again.Lobby.SelectCharacterAsync(fan.Uid, 11, "");
        await again.Enter(1001);
        // After the stakes he had 1000 less than before, so anything above that is the prize.
        await Until.True(() => GoldOf(again) > before - 1000);
    });

    /// <summary>As when the machine has slept meanwhile.</summary>
    [Fact]
    public void After_a_leap_to_the_same_moment_of_the_next_race_others_run() => Play(async (service, fan) =>
    {
        var states = new List<ChannelStateInfoBase>();
        fan.FieldPushes.OnGuardianRunChannelInfoNotify_Callback__ += (state, _) => states.Add(state);
        await Until.True(() => states.Count > 0);
        // The cast to EncouragementState holds because Play starts within that phase. The scene
        // ids are copied out to compare them with those of the next race.
        var (last, before) = (states[^1].PlayIndex, Assert.IsType<EncouragementState>(states[^1]).GuardianRunners.ConvertAll(static runner => runner.networkSceneID));
        // One whole round takes 135 seconds: the index rises by one and the phase is the same
        // again.
        await service.Advance(TimeSpan.FromSeconds(135));
        await Until.True(() => states[^1].PlayIndex == last + 1);
        var runners = Assert.IsType<EncouragementState>(states[^1]).GuardianRunners;
        Assert.Empty(runners.Select(static runner => runner.networkSceneID).Intersect(before));
        // Half the day's races are over, and each had one winner of five.
        Assert.InRange(runners.Average(static runner => runner.TodayWinRatio), 5, 50);
    });

    [Fact]
    public void Who_sets_the_clock_back_has_seen_other_races()
    {
        string[] seen = ["", ""];
        for (var i = 0; i < seen.Length; i++)
        {
            // A for loop has a single variable for all its rounds, so the lambda gets a copy of
            // its own.
            var again = i;
            Play(async (service, fan) =>
            {
                for (var race = 0; race < 3; race++)
                {
                    // Stakes on all lanes make every runner of the race appear in the results.
                    // Three races cost 1500 of the 5000 gold given.
                    Assert.Equal(eSERVER_ERROR.SUCCESS, await Stake(fan, [.. Enumerable.Range(0, 5).Select(static lane => (lane, 100))]));
                    await service.Advance(TimeSpan.FromSeconds(135));
                }
                // Sorted by race and lane, the two runs can be compared place by place.
                var results = (await fan.Field.GetGuardianRunEncouragementResults()).outResults.OrderBy(static result => (result.play_index, result.lane_number));
                // Both runs start at the same time on the same folder, but under different names,
                // so each player has only his own results.
                seen[again] = string.Join(' ', results.Select(static result => $"{result.guardian_id}:{result.rank}"));
            }, $"fan {again}");
        }
        // The same guardians on the same lanes, and other winners.
        Assert.Equal(Guardians(seen[0]), Guardians(seen[1]));
        Assert.NotEqual(seen[0], seen[1]);

        // Keeps what stands before the colon: "7:1 9:3" becomes 7 and 9.
        static IEnumerable<string> Guardians(string results) => results.Split(' ').Select(static result => result.Split(':')[0]);
    }

    private void Play(Func<ServiceProcess, TestClient, Task> play, string name = "fan") => DispatchLoop.Run(async () =>
    {
        // Some seconds into the time in which one can cheer.
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", "20", "--now", "2026-12-28T12:00:10Z");
        using var fan = await TestClient.Play(service, name);
        await fan.Enter(1001);
        var gold = GoldOf(fan);
        await service.Ask($"money/{fan.Records.name}/Gold/5000");
        // The tests take the gold they find as their starting point, so the gift must have arrived
        // before they begin.
        await Until.True(() => GoldOf(fan) == gold + 5000);
        var race = await fan.Lobby.JoinGuardianRunChannel(0);
        Assert.Equal(eSERVER_ERROR.SUCCESS, race.ret__);
        // The answer to joining names the channel, and the player has to enter it before the body
        // runs.
        await fan.Enter(race.outClientPrx);
        await play(service, fan);
    });

    /// <summary>Goes from one phase to the next.</summary>
    private static async Task Reach(eGuardianRunChannelState phase, List<ChannelStateInfoBase> states, ServiceProcess service)
    {
        // The loop below reads the last state, which an empty list does not have.
        await Until.True(() => states.Count > 0);
        // Nothing happens if the phase is already there. Otherwise the clock goes to the moment
        // the state itself names, and the next state must arrive before the loop looks again, so
        // that no phase is jumped over.
        while (states[^1] is var current && current.State != phase)
        {
            await service.AdvanceTo(current.NextStepTime);
            await Until.True(() => states[^1] != current);
        }
    }

    private static long GoldOf(TestClient player) => player.Records.GetCostType(eCostType.Gold);

    private static async Task<eSERVER_ERROR> Stake(TestClient fan, params (int Lane, int Amount)[] stakes) =>
        (await fan.Field.SetGuardianRunEncouragement([.. stakes.Select(static stake => new Encouragement { LaneNumber = stake.Lane, Amount = stake.Amount })])).ret__;
}
