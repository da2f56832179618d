/*
 * Plays Honor battles with two clients on one service, whose clock the tests move by hand to get
 * past revival, the battle's end, the penalty and the season. Sailor.Seek searches for a battle
 * and gives back the view one client has of it: team, companions, scores, who has gone and the
 * result. Two searches that run together land in the same battle, and bots fill the sides up. A
 * test waits for End to be set before it lets anyone be defeated.
 */
using DB.game;
using DB.game.ranking;
using MultiGame;
using Shared;

namespace Service.Tests.Pvp;

/// <summary>Honor battles from the search to the season's end.</summary>
public sealed class HonorBattleTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Two_players_fight_with_others_around_them_and_are_paid_once() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--now", Seaside.May);
        using var one = await TestClient.Play(service, "one");
        using var other = await TestClient.Play(service, "other");
        // Both searches must be under way together to meet. WhenAll keeps the order of its
        // arguments, so battles[0] belongs to one and battles[1] to other.
        var battles = await Task.WhenAll(Sailor.Seek(one), Sailor.Seek(other));
        var (winner, loser) = (battles[0], battles[1]);
        Assert.NotEqual(winner.Team, loser.Team);
        Assert.Equal((3, 3), (winner.Companions.Count, loser.Companions.Count));
        // Three bots on each side and the two players make eight, the number of names that the
        // record of the battle is asked for below.
        Assert.Equal([3, 3], one.Objects.OfType<NetBot>().GroupBy(static bot => bot.team_type).Select(static crew => crew.Count()));

        // Nobody is hurt before it begins.
        await Until.True(() => winner.End != default);
        await winner.Defeat(loser);
        // The first kill of a battle scores twice, once as a kill and once as first blood.
        Assert.Equal([ePvPHonorBattleScoreType.Kill, ePvPHonorBattleScoreType.FirstBlood], winner.Scores.Select(static score => score.ScoreType));
        Assert.Equal(winner.Scores, loser.Scores);
        // Who fell gets up after a while, where his side does.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await loser.Client.Field.CharacterRevive(loser.Client.Me.networkSceneID)).ret__);
        await service.Advance(TimeSpan.FromSeconds(5));
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await loser.Client.Field.CharacterRevive(loser.Client.Me.networkSceneID)).ret__);

        // Read before the battle ends, so that the comparison below can show that the rewards went
        // into the mail and not straight into the purse.
        var gold = one.Records.GetCostType(eCostType.Gold);
        // Two minutes carry the battle past its end; the result then reaches each client by
        // itself.
        await service.Advance(TimeSpan.FromMinutes(2));
        await Until.True(() => winner.Result != null && loser.Result != null);
        Assert.Equal((eGameResult.GameResult_Win, eGameResult.GameResult_Lose), (winner.Result!.result, loser.Result!.result));
        // Sorted, because the winner's team may stand first or second in the list.
        Assert.Equal([150, 0], winner.Result.teamStats.Select(static team => team.BattleScore).OrderDescending());
        var own = winner.Result.playerStats.Find(stat => stat.network_scene_id == one.Me.networkSceneID)!;
        // Whoever had no rank is told -1 here, not the int.MaxValue of the ranking lists. The
        // victory takes the ladder points from 0 to 20 and adds 100 battle points, the same 100
        // that are counted for the day below.
        Assert.Equal((-1, 0, 20, 100, 1, 1), (own.old_rank, own.LadderPoint, own.AfterLadderPoint, own.AddBattlePoint, own.ContinuedWinCount, own.KillPlayerCount));
        // The day's points and the first good rank are paid by mail, and what is told is paid.
        Assert.Equal([ePvPRewardType.PointReward, ePvPRewardType.FirstRankReward], winner.Result.rewardNotify.Select(static reward => reward.RewardType));
        Assert.Equal([eMailType.PvpHonorPoint, eMailType.PvpHonorFirstRank], one.Mails.mail_list.Select(static mail => mail.mail_type));
        Assert.Equal(gold, one.Records.GetCostType(eCostType.Gold));
        Assert.Equal((1, 100), (Used(one, eResetDateType.PvPPlayCount), Used(one, eResetDateType.PvPDailyPoint)));

        await one.Enter(SmallWorld.Town);
        await other.Enter(SmallWorld.Town);
        var fought = Assert.Single((await one.Field.GetPVPHonorResult()).outBattleResults);
        Assert.Equal((eGameResult.GameResult_Win, 20, 8), (fought.result, fought.add_ladder_point, fought.player_nick_name.Count(static name => name.Length > 0)));
        // The loser had nothing on the ladder and stays at 0: a defeat does not take him below it.
        Assert.Equal(0, (await other.Field.GetMyPVPHonorRanking()).outPvPHonorRanking.ladder_point);

        // June: the season has paid everybody on its ladder, once, and another one begins.
        await service.Advance(TimeSpan.FromDays(2));
        var past = (await one.Field.GetPVPHonorPreviousSeasonRankings(false)).out_pvp_ranking;
        Assert.Contains(past, row => row.character_uid == one.Uid);
        // The past season is asked for a second time on purpose: if looking paid again, there
        // would be two season mails below.
        await one.Field.GetPVPHonorPreviousSeasonRankings(false);
        await Until.True(() => one.Mails.mail_list.Exists(static mail => mail.mail_type == eMailType.PvpHonorSeason));
        Assert.Single(one.Mails.mail_list, static mail => mail.mail_type == eMailType.PvpHonorSeason);
        // Two nights have passed, but only one of them may bring a mail for the daily rank.
        Assert.Single(one.Mails.mail_list, static mail => mail.mail_type == eMailType.PvpHonorDailyRank);
        var row = (await one.Field.GetMyPVPHonorRanking()).outPvPHonorRanking;
        // With the new season the player is off the ladder again, without rank or points, until he
        // fights.
        Assert.Equal((int.MaxValue, 0), (row.rank, row.ladder_point));
    });

    [Fact]
    public void A_defeat_is_paid_back_once() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--now", Seaside.May);
        using var one = await TestClient.Play(service, "one");
        using var other = await TestClient.Play(service, "other");
        var battles = await Task.WhenAll(Sailor.Seek(one), Sailor.Seek(other));
        await Until.True(() => battles[0].End != default);
        List<bool> isPaidBack = [];
        // Three rounds: the second player wins the first, the other pays him back in the second
        // and beats him again in the third, when there is nothing left to avenge. The cast gives
        // the collection expression the type it needs to be walked through.
        foreach (var (winner, loser) in ((Sailor, Sailor)[])[(battles[1], battles[0]), (battles[0], battles[1]), (battles[0], battles[1])])
        {
            await winner.Defeat(loser);
            isPaidBack.Add(winner.Scores.Exists(static score => score.ScoreType == ePvPHonorBattleScoreType.Revenge));
            // The fallen one must be on his feet again before the next round, in which he fights
            // once more.
            await service.Advance(TimeSpan.FromSeconds(5));
            Assert.Equal(eSERVER_ERROR.SUCCESS, (await loser.Client.Field.CharacterRevive(loser.Client.Me.networkSceneID)).ret__);
            // Clears what both have seen so far; otherwise the revenge of the second round would
            // still be found in the third and the last value would be true.
            foreach (var battle in battles) battle.Forget();
        }
        Assert.Equal([false, true, false], isPaidBack);
    });

    [Fact]
    public void Friends_fight_side_by_side() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--now", Seaside.May);
        using var one = await TestClient.Play(service, "one");
        using var other = await TestClient.Play(service, "other");
        await one.Enter(SmallWorld.Town);
        await other.Enter(SmallWorld.Town);
        // The friendship has to be accepted before the search begins, for it is what puts the two
        // on the same team; strangers in the first test become opponents.
        await one.Field.FriendInviteUid(other.Uid);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await other.Field.FriendAcceptApproval(one.Uid)).ret__);
        var battles = await Task.WhenAll(Sailor.Seek(one), Sailor.Seek(other));
        Assert.Equal(battles[0].Team, battles[1].Team);
        // Friends do not make their side larger: each has three companions, as in a battle between
        // strangers.
        Assert.Equal((3, 3), (battles[0].Companions.Count, battles[1].Companions.Count));
    });

    [Fact]
    public void Who_leaves_has_lost_and_waits_and_the_others_play_on() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--now", Seaside.May);
        using var one = await TestClient.Play(service, "one");
        // Has no using, because the test itself disposes this client in the middle of the battle.
        var other = await TestClient.Play(service, "other");
        var battles = await Task.WhenAll(Sailor.Seek(one), Sailor.Seek(other));
        await Until.True(() => battles[0].End != default);
        await battles[0].Defeat(battles[1]);
        other.Dispose();
        // The clock may move on only when the leaving has reached the one who stays, so that it
        // falls within the battle and not after its end.
        await Until.True(() => battles[0].Gone.Contains(other.Me.networkSceneID));
        await service.Advance(TimeSpan.FromMinutes(2));
        await Until.True(() => battles[0].Result != null);
        var result = battles[0].Result!;
        // This victory brings 12 ladder points, where the one against an opponent who stayed to
        // the end brought 20.
        Assert.Equal((eGameResult.GameResult_Win, 12), (result.result, result.playerStats.Find(stat => stat.network_scene_id == one.Me.networkSceneID)!.AfterLadderPoint));
        Assert.True(result.playerStats.Find(stat => stat.network_scene_id == other.Me.networkSceneID)!.OutOfGame);

        using var again = await TestClient.SignIn(service, "other");
        await again.Lobby.SelectCharacterAsync((await again.Lobby.GetCharacterListAsync()).out_character_list.characterList[0].character_uid, 11, "");
        // Signing in anew does not lift the penalty; six minutes later on the service's clock he
        // may search again.
        Assert.Equal(eSERVER_ERROR.NOT_END_OF_PVP_PENALTY_TIME, (await again.Lobby.JoinQuickMatchingPVPChannelAsync(ePVPType.Honor)).ret__);
        await service.Advance(TimeSpan.FromMinutes(6));
        // The search can be given up, and the entry is still there. Whoever has waited longer goes on without him.
        var earlier = one.Lobby.JoinQuickMatchingPVPChannelAsync(ePVPType.Honor).AsTask();
        await Task.Delay(100);
        var search = again.Lobby.JoinQuickMatchingPVPChannelAsync(ePVPType.Honor).AsTask();
        // Gives the search time to reach the service, so that there is something to cancel.
        await Task.Delay(100);
        again.Lobby.LeaveQuickMatchingChannelAsync();
        Assert.Equal(eSERVER_ERROR.QUICK_MATCHING_CANCELED, (await search).ret__);
        // The one entry is the battle he left; the search he gave up has cost nothing.
        Assert.Equal(1, Used(again, eResetDateType.PvPPlayCount));
        // The limit makes the test fail instead of hanging if the search given up had taken this
        // one with it.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await earlier.WaitAsync(TimeSpan.FromMinutes(1))).ret__);

        // Leaving is forgiven to who stays, not to who leaves again.
        var second = await Sailor.Seek(again);
        await Until.True(() => second.End != default);
        // Going to the town while the battle is on counts as leaving it, just as the lost
        // connection did.
        await again.Enter(SmallWorld.Town);
        Assert.Equal(6, (await again.Field.GetMyPVPHonorRanking()).outPvPHonorRanking.out_penalty_point);
    });

    [Fact]
    public void Nobody_waits_for_who_turns_round_before_he_comes() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--now", Seaside.May);
        using var one = await TestClient.Play(service, "one");
        using var other = await TestClient.Play(service, "other");
        await other.Enter(SmallWorld.Town);
        // Not awaited yet: it can only end once the other player's search below has met it.
        var search = Sailor.Seek(one);
        // The other one is given a place in the battle and gives it back at once, without ever
        // having entered.
        await (await other.Lobby.JoinQuickMatchingPVPChannelAsync(ePVPType.Honor)).out_client_prx.LeaveAsync();
        // Where he is he can fight again, and be fought.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await other.Field.PlayerDevelopSkill_OnTouchPhaseBegan(other.Me.networkSceneID, 101)).ret__);
        // The battle must still come about and begin for the one who stayed with it.
        var battle = await search;
        await Until.True(() => battle.End != default);
    });

    /// <summary>
    /// Gives 0 when nothing of this type has been counted yet. It goes by the type alone and takes
    /// the first entry it finds.
    /// </summary>
    private static int Used(TestClient client, eResetDateType type) => client.Records.reset_date_list.Find(used => used.type == type)?.count ?? 0;
}
