/*
 * Settles an honor battle for its players: who won, the ladder and battle points, the notes of
 * past battles and the penalty for leaving. ResultOf decides per team, Pay books the outcome for a
 * participant, and Tell builds the closing message from the scores and the rewards that Pay left
 * behind. Punish does the booking for someone who leaves, as a defeat at the full price. Both go
 * through Enter for the ladder and Note for the list, and both must fill the score's Before and
 * After before Note reads them.
 */
using DB.game.ranking;
using MultiGame;
using OutGame;
using Shared;
using TBL.PvpHonorBattle;

namespace Service;

// What a battle is worth, and what it costs to leave it.
internal sealed partial class HonorMatch
{
    /// <summary>
    /// Filled by Pay and read by Tell, one list per participant, since rewards differ from player
    /// to player.
    /// </summary>
    private readonly Dictionary<Participant, List<PvPGameEndRewardNotify>> _rewards = [];

    /// <summary>
    /// The result handed in is not used; the outcome comes from comparing the two sides. After a
    /// withdrawal, a side still present against an empty one compares as 1, a win, and two sides
    /// alike as 0, a draw. Otherwise the points decide.
    /// </summary>
    protected override eGameResult ResultOf(Participant who, eGameResult result)
    {
        var team = who.Session.Hero.Team;
        // Whoever is left alone on the breakwater has won it.
        var lead = _reason == eGameEndReason.Withdraw ? HasSide(team).CompareTo(HasSide(Other(team))) : PointsOf(team).CompareTo(PointsOf(Other(team)));
        return lead > 0 ? eGameResult.GameResult_Win : lead < 0 ? eGameResult.GameResult_Lose : eGameResult.GameResult_Draw;
    }

    protected override void Pay(Participant who, eGameResult result, Hand hand, List<RewardInfo> rewards)
    {
        // Without a score there is nothing to book, and Tell then sends an empty reward list.
        if (Of(who.Session.Hero) is not { } score) return;
        var (service, now) = (hand.Deed.Service, hand.Deed.Now);
        var row = HonorLadder.RowOf(hand.Deed, who.Character);
        // Has to be read before Enter changes the row. Someone without a battle this season has no
        // rank yet and gets -1.
        var rank = row.play_count > 0 ? HonorLadder.Of(service, who.Character, now).rank : -1;
        score.Before = (rank, row.ladder_point);
        Enter(row, score, result, LadderPointsOf(result), now);
        // Who stays is forgiven that he once left.
        row.out_penalty_point = Math.Max(0, row.out_penalty_point - (OutPenalty.Array_.FirstOrDefault()?.RemovePenaltyPoint ?? 0));
        // Asked again after Enter, so that the rank reflects the new points.
        var after = HonorLadder.Of(service, who.Character, now).rank;
        (row.before_rank, row.rank) = (rank > 0 ? rank : int.MaxValue, after);
        (score.After, score.WinStreak) = ((after, row.ladder_point), row.continued_win_count);
        // Battle points follow the result alone, while the ladder points from LadderPointsOf also
        // depend on whether the battle was broken.
        score.BattlePoints = result switch
        {
            eGameResult.GameResult_Win => _rules.BattlePointWin,
            eGameResult.GameResult_Draw => _rules.BattlePointDraw,
            _ => _rules.BattlePointLose,
        };
        // Comes after Before and After are set, because the note stores their difference.
        Note(hand.Deed, who.Character, result, score);
        _rewards[who] =
        [
            .. PvpRewards.AddPoints(hand, ePVPType.Honor, score.BattlePoints, eMailType.PvpHonorPoint, PointReward.Array_.Select(static tier => (tier.ID, (int)tier.BattlePointUnder, tier.RewardID))),
            .. PvpRewards.Reach(hand, eContentsInfoType.PvPHonorBattleBestRank, after, eMailType.PvpHonorFirstRank, FirstRankReward.Array_.Select(static tier => (tier.ID, tier.RankingMax, tier.RewardID))),
        ];
    }

    protected override GameEndBase Tell(Participant who, eGameResult result, List<RewardInfo> rewards) => new PvPHonorGameEnd
    {
        elapsed = Ended - _start,
        result = result,
        gameEndReason = _reason,
        out_reward_info_list = rewards,
        teamStats = [.. ((eTeamType[])[eTeamType.Blue, eTeamType.Red]).Select(team => new PVPHonorTeamStat { team_type = team, BattleScore = PointsOf(team) })],
        playerStats = [.. _scores.Select(static score => score.Describe())],
        rewardNotify = _rewards.GetValueOrDefault(who) ?? [],
    };

    /// <summary>Moves a character on the ladder.</summary>
    private void Enter(t_pvp_honor_ranking row, HonorScore score, eGameResult result, int points, DateTime now)
    {
        row.play_count++;
        (row.kill_count, row.death_count, row.update_date) = (row.kill_count + score.Kills, row.death_count + score.Deaths, now);
        // Whatever is neither a win nor a draw is counted as a defeat.
        if (result == eGameResult.GameResult_Win) row.win_count++;
        else if (result == eGameResult.GameResult_Draw) row.draw_count++;
        else row.lose_count++;
        // A draw breaks a winning streak just as a defeat does.
        row.continued_win_count = result == eGameResult.GameResult_Win ? row.continued_win_count + 1 : 0;
        // The bonus begins with win number StartWinBonus and stops growing at MaxWinBonus. With 3
        // and 10, the second win in a row gives 0, the fifth 5 - 3 + 1 = 3 steps, and the twelfth
        // 10 - 3 + 1 = 8.
        var streak = Math.Min(row.continued_win_count, _rules.MaxWinBonus) - _rules.StartWinBonus + 1;
        // The ladder has a floor: 10 points and a loss of 15 leave 0, not -5.
        row.ladder_point = Math.Max(0, row.ladder_point + points + Math.Max(0, streak) * _rules.BonusLadderPoint);
    }

    /// <summary>
    /// A broken battle has its own three values. In both halves the last case takes in every result
    /// besides win and draw.
    /// </summary>
    private int LadderPointsOf(eGameResult result) => (result, IsBroken) switch
    {
        (eGameResult.GameResult_Win, false) => _rules.LadderPointWin,
        (eGameResult.GameResult_Draw, false) => _rules.LadderPointDraw,
        (_, false) => _rules.LadderPointLose,
        (eGameResult.GameResult_Win, true) => _rules.OutLadderPointWin,
        (eGameResult.GameResult_Draw, true) => _rules.OutLadderPointDraw,
        _ => _rules.OutLadderPointLose,
    };

    /// <summary>Who leaves his crew has lost, and waits the longer for the next battle the more often and the sooner he does.</summary>
    private void Punish(FieldSession player, HonorScore score) => player.Player.Do(deed =>
    {
        var row = HonorLadder.RowOf(deed, score.Character);
        // No rank is worked out for someone who leaves, so -1 stands for it both before and after.
        score.Before = (-1, row.ladder_point);
        // A broken battle costs less, but not him who broke it.
        Enter(row, score, eGameResult.GameResult_Lose, _rules.LadderPointLose, deed.Now);
        score.After = (-1, row.ladder_point);
        if (OutPenalty.Array_ is not [var penalty, ..]) return;
        // Finds the first time limit not yet reached. With limits of 60 and 180 seconds, leaving
        // after 100 gives stage 1; after 200 there is none, and the last entry of AddPenaltyPoint
        // applies.
        var stage = Array.FindIndex(penalty.OutTime, seconds => deed.Now - _start < TimeSpan.FromSeconds(seconds));
        row.out_penalty_point += penalty.AddPenaltyPoint.ElementAtOrDefault(stage < 0 ? penalty.AddPenaltyPoint.Length - 1 : stage);
        // Takes the last threshold reached, which relies on the thresholds rising: with 10, 20 and
        // 30, a total of 25 gives level 1. Below the first there is no level and no wait.
        var level = Array.FindLastIndex(penalty.PenaltyPoint, points => points <= row.out_penalty_point);
        // The wait is counted from now and replaces an earlier end date; it isn't added to it.
        if (level >= 0) row.end_of_penalty_date = deed.Now + TimeSpan.FromMinutes(penalty.PenaltyTime[level]);
        Note(deed, score.Character, eGameResult.GameResult_Lose, score);
    });

    /// <summary>Keeps what the battle was like, for the list of the last ones.</summary>
    private void Note(Deed deed, Character owner, eGameResult result, HonorScore score)
    {
        const int Places = 8;
        var battles = deed.TouchOrAdd(deed.Service.Pvp, owner.Uid.Value).pvp_honor_result;
        // The number is one above the highest kept, or 1 in an empty list. The added points are
        // the real change after the floor: from 10 points, a loss of 15 is noted as -10.
        var note = new t_pvp_honor_result
        {
            character_uid = owner.Uid,
            pos = battles.Select(static battle => battle.pos).DefaultIfEmpty().Max() + 1,
            result = result,
            ladder_point = score.After.Points,
            add_ladder_point = score.After.Points - score.Before.Points,
            battle_date = deed.Now,
        };
        // The index serves as the place in the note's parallel player columns, so one fighter's
        // values must go to the same i in each. Scores beyond the eighth are left out.
        foreach (var (i, one) in _scores.Take(Places).Index())
        {
            var tables = one.Character.Tables;
            (note.player_team_type[i], note.player_character_uid[i], note.player_nick_name[i]) = (one.Team, one.Character.Uid, one.Character.Name);
            (note.player_class_type[i], note.player_character_level[i]) = (tables.class_type, tables.character.level);
            (note.player_item_level[i], note.player_battle_power[i]) = ((short)SharedProcess.CalculateAvgEquipItemLevel(tables.equipment), tables.battlePower.value);
            // LeftAt is set for who has left, so the mark shows what is known when this note is
            // written.
            note.player_is_penalty[i] = one.LeftAt != null;
        }
        battles.Insert(0, note);
        // The newest note stands at index 0, so the cut at the end removes the oldest.
        if (battles.Count > _rules.GameResultCount) battles.RemoveRange(_rules.GameResultCount, battles.Count - _rules.GameResultCount);
    }
}
