/*
 * Plays Crimson duels through client calls against a service whose clock starts at Seaside.May. A
 * player enters the town, takes an opponent's uid from the rankings, and Duellist.Challenge opens
 * the duel; result, mails and the day's count are then read from the client. Every test starts its
 * own service on the temporary directory of its instance, so its ladder begins afresh. Throughout,
 * int.MaxValue is the rank of whoever has no place on the ladder yet.
 */
using DB.game;
using MultiGame;
using Shared;

namespace Service.Tests.Pvp;

/// <summary>Crimson duels from the list of opponents to the season's end.</summary>
public sealed class DuelTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    /// <summary>
    /// Runs after the test method, whose using declarations have by then disposed the service that
    /// worked in this directory.
    /// </summary>
    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Who_wins_takes_the_place_of_whom_he_has_beaten_and_is_paid_once() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--now", Seaside.May);
        using var one = await TestClient.Play(service, "one");
        await one.Enter(SmallWorld.Town);
        var around = (await one.Field.GetPVPCrimsonBattleRelativeRankings()).out_pvp_ranking;
        // A newcomer stands at the foot of a ladder of twelve, and sees those above him whom he can reach.
        Assert.Equal([9, 11, int.MaxValue], around.Select(static row => row.rank));
        // The player's own row closes the list, so every index before the last is an opponent.
        Assert.Equal(one.Uid, around[^1].character_uid);
        // Looking again shows others, and whoever is new finds a season that was fought without him.
        Assert.Equal([10, 12, int.MaxValue], (await one.Field.GetPVPCrimsonBattleRelativeRankings()).out_pvp_ranking.Select(static row => row.rank));
        var last = (await one.Field.GetPVPCrimsonBattlePreviousSeasonRankings()).out_pvp_ranking;
        Assert.Equal((12, 3000), (last.Count, last[0].season_point));
        // The first of the ladder was not among those offered, so the challenge must be refused;
        // which error comes back is left open.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await one.Lobby.JoinPVPCrimsonBattle((await one.Field.GetPVPCrimsonBattleTOPRankings()).out_pvp_ranking[0].character_uid)).ret__);

        // This uid comes from the first look, at rank 9, although the second look offered 10 and
        // 12: an earlier offer still holds.
        var duel = await Duellist.Challenge(one, around[0].character_uid);
        await duel.Defeat();
        Assert.Equal((eGameResult.GameResult_Win, eGameEndReason.WinLose), (duel.Result!.result, duel.Result.gameEndReason));
        // A newcomer has no place to give in exchange, so he is put in at 9 and the beaten one
        // moves down by one, to 10.
        Assert.Equal([(int.MaxValue, 9), (9, 10)], duel.Result.playerStats.Select(static stat => (stat.old_rank, stat.new_rank)));
        Assert.Equal([ePvPRewardType.PointReward, ePvPRewardType.FirstRankReward], duel.Result.rewardNotify.Select(static reward => reward.RewardType));
        Assert.Equal([eMailType.PvpCrimsonPoint, eMailType.PvpCrimsonFirstRank], one.Mails.mail_list.Select(static mail => mail.mail_type));
        // Only the duel that was fought counts; the refused challenge above has used nothing.
        Assert.Equal(1, one.Records.UsedCount(eResetDateType.PvPPlayCount, (int)ePVPType.CrimsonBattle));

        // The night pays for the place and begins the points of the season, whose end pays once, too.
        await one.Enter(SmallWorld.Town);
        Assert.Equal(9, (await one.Field.GetPVPThumbnail()).out_pvp_thumbnail.Find(static mode => mode.pvp_type == ePVPType.CrimsonBattle)!.rank);
        await service.Advance(TimeSpan.FromDays(1));
        var season = (await one.Field.GetPVPCrimsonBattleRankings(true)).out_pvp_ranking.Find(row => row.character_uid == one.Uid)!;
        // One night at rank 9 brings 10 points; the second night below makes them 20, which is
        // what the closed season must show.
        Assert.Equal((10, 9), (season.season_point, season.oneday_ago_rank));
        await service.Advance(TimeSpan.FromDays(1));
        await one.Field.GetPVPCrimsonBattleRankings(true);
        Assert.Contains((await one.Field.GetPVPCrimsonBattlePreviousSeasonRankings()).out_pvp_ranking, row => row.character_uid == one.Uid && row.season_point == 20);
        // Mails come by themselves, so the test waits for them: two from the duel and two from the
        // nights. Skip(2) then leaves out the duel's, and a rank or season paid twice would make
        // the list too long.
        await Until.True(() => one.Mails.mail_list.Count == 4);
        Assert.Equal([eMailType.PvpCrimsonRank, eMailType.PvpCrimsonSeason], one.Mails.mail_list.Skip(2).Select(static mail => mail.mail_type));
    });

    [Fact]
    public void A_player_need_not_be_there_to_be_challenged_and_finds_it_in_his_list() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--now", Seaside.May);
        using var other = await TestClient.Play(service, "other");
        await other.Enter(SmallWorld.Town);
        // Index 1 is the second opponent on offer, at rank 11, and the victory puts the newcomer
        // there.
        var first = await Duellist.Challenge(other, (await other.Field.GetPVPCrimsonBattleRelativeRankings()).out_pvp_ranking[1].character_uid);
        await first.Defeat();

        using var one = await TestClient.Play(service, "one");
        await one.Enter(SmallWorld.Town);
        Assert.Equal(11, (await one.Field.GetPVPCrimsonBattleRankings(false)).out_pvp_ranking.Find(row => row.character_uid == other.Uid)!.rank);
        // Whoever gives up has lost: he begins at the foot, and the other one stays where he is.
        var given = await Duellist.Challenge(one, other.Uid);
        await one.Field.RequestWithdraw();
        // The result is told apart from the answer to the withdrawal, so it has to be waited for.
        await Until.True(() => given.Result != null);
        Assert.Equal((eGameResult.GameResult_Lose, eGameEndReason.Withdraw), (given.Result!.result, given.Result.gameEndReason));
        // The ladder of twelve has had one newcomer put in and holds thirteen, so the next free
        // place at the foot is 14.
        Assert.Equal([(int.MaxValue, 14), (11, 11)], given.Result.playerStats.Select(static stat => (stat.old_rank, stat.new_rank)));

        await one.Enter(SmallWorld.Town);
        var won = await Duellist.Challenge(one, other.Uid);
        await won.Defeat();
        // Now both have a place, so they change places, 14 for 11, where a newcomer would have
        // been put in between.
        Assert.Equal([(14, 11), (11, 14)], won.Result!.playerStats.Select(static stat => (stat.old_rank, stat.new_rank)));
        await other.Enter(SmallWorld.Town);
        var fought = (await other.Field.GetPVPCrimsonBattleResult()).outBattleResults;
        // The latest duel comes first: the defence just lost, the defence won by the withdrawal,
        // and last his own attack from the beginning.
        Assert.Equal([(ePvpCrimsonBattleChallengeType.Defense, false, 14), (ePvpCrimsonBattleChallengeType.Defense, true, 11), (ePvpCrimsonBattleChallengeType.Attack, true, 11)],
            fought.Select(static duel => (duel.challenge_type, duel.win, duel.after_rank)));
        // The day's duels are used up.
        await one.Enter(SmallWorld.Town);
        // He has attacked twice, and the duel he gave up counts like the one he won, so the third
        // is refused.
        Assert.Equal(eSERVER_ERROR.MATCHING_START_NO_MORE_TODAY_TICKET, (await one.Lobby.JoinPVPCrimsonBattle(other.Uid)).ret__);
    });

    [Fact]
    public void Who_is_cut_off_in_a_duel_has_lost_it() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--now", Seaside.May);
        using var watcher = await TestClient.Play(service, "watcher");
        await watcher.Enter(SmallWorld.Town);
        CharacterUid uid;
        // The end of this block disposes the client in the middle of the duel, which is how the
        // connection is cut. The uid is kept outside because it is needed to come back.
        using (var gone = await TestClient.Play(service, "gone"))
        {
            uid = gone.Uid;
            await gone.Enter(SmallWorld.Town);
            await Duellist.Challenge(gone, (await gone.Field.GetPVPCrimsonBattleRelativeRankings()).out_pvp_ranking[0].character_uid);
        }
        while (!(await watcher.Field.GetPVPCrimsonBattleRankings(false)).out_pvp_ranking.Exists(row => row.character_uid == uid)) await Task.Delay(10);
        // A newcomer gets his place when his first duel is settled, so the row that the watcher
        // waited for shows that the defeat is written down before he signs in again.
        using var back = await TestClient.SignIn(service, "gone");
        await back.Lobby.SelectCharacterAsync(uid, 11, "");
        await back.Enter(SmallWorld.Town);
        Assert.False(Assert.Single((await back.Field.GetPVPCrimsonBattleResult()).outBattleResults).win);
        // Being cut off does not give the duel back: it is counted as played.
        Assert.Equal(1, back.Records.UsedCount(eResetDateType.PvPPlayCount, (int)ePVPType.CrimsonBattle));
    });
}
