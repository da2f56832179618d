/*
 * Scores a match between a blue and a red crew and decides when it ends. Start makes one
 * HonorScore for each contender, and later calls find a fighter's score through Of. Hurt notes who
 * damaged whom; Fell turns a fall into points through Judge and Score, pays the helpers and ends
 * the match once the killer's team has enough. Leave marks a player as gone and ends the match
 * when a side has nobody left. Before Start there are no scores, so hits and falls bring nothing
 * until then.
 */
using MultiGame;
using Shared;
using TBL.PvpHonorBattle;

namespace Service;

/// <summary>
/// Two crews fight for points on a breakwater without railings, until the time is over or one of them has enough. Where people are missing
/// others take their places.
/// </summary>
internal sealed partial class HonorMatch(FieldChannel channel) : Match(channel)
{
    /// <summary>
    /// Serves two bonuses: Stopper for ending a victim's run of at least this many kills, and
    /// Comeback for a killer who had fallen at least this often in a row.
    /// </summary>
    private const int LongStreak = 3;

    /// <summary>
    /// Lets a request to rise come a little early: with a ReviveTime of 10 seconds, IsRested agrees
    /// from 9 seconds on.
    /// </summary>
    private static readonly TimeSpan s_early = TimeSpan.FromSeconds(1);

    private readonly BaseValue _rules = BaseValue.Array_[0];
    private readonly List<HonorScore> _scores = [];
    private readonly Dictionary<Contender, DateTime> _fell = [];
    /// <summary>
    /// The far future keeps IsPeace true until Start has set the real moment.
    /// </summary>
    private DateTime _start = DateTime.MaxValue;
    private eGameEndReason _reason = eGameEndReason.TimeOut;
    private bool _hasBlood;

    public override bool HasRailings => false;

    /// <summary>They look at each other first.</summary>
    public override bool IsPeace => State != MatchState.Playing || DB.RecordHost.Now() < _start;

    /// <summary>
    /// The wait before the fight is added, so that it takes nothing from the fighting time: 10 and
    /// 300 seconds make 310.
    /// </summary>
    protected override TimeSpan? Limit => TimeSpan.FromSeconds(_rules.BattleStartWaitTime + _rules.BattleTimeLimit);

    protected override int? LastSeconds => null;

    /// <summary>Somebody has left, so that the result counts for less.</summary>
    private bool IsBroken => _scores.Exists(static score => score.LeftAt != null);

    public override void Leave(FieldSession player)
    {
        // LeftAt is set only once, and before HasSide is asked below, which counts only scores
        // without it. Bots are not marked here, so a crew with a bot still stands as a side.
        if (State == MatchState.Playing && Of(player.Hero) is { LeftAt: null } score)
        {
            score.LeftAt = DB.RecordHost.Now();
            Punish(player, score);
        }
        base.Leave(player);
        if (State == MatchState.Playing && !(HasSide(eTeamType.Blue) && HasSide(eTeamType.Red))) Finish(eGameEndReason.Withdraw);
    }

    public override void Hurt(Contender victim, Fighter by, int damage)
    {
        if (Of(by) is { } attacker && Of(victim) is { } hurt && attacker != hurt) attacker.Hurt(hurt, damage, DB.RecordHost.Now());
    }

    public override void Fell(Contender fallen, Fighter by)
    {
        // Noted even when no points follow, because IsRested measures the wait from here.
        _fell[fallen] = DB.RecordHost.Now();
        if (State != MatchState.Playing || Of(fallen) is not { } victim) return;
        Channel.Tell(client => client.OnPvPHonorCharacterDeath(fallen.SceneId, by.SceneId));
        // A fall by one's own hand, or by something without a score, ends here: no death is
        // counted and no streak is broken.
        if (Of(by) is not { } killer || killer == victim) return;
        // Must come before Judge, which calls Defeat and so empties the victim's list of
        // attackers.
        var helpers = victim.HelpersOf(killer, DB.RecordHost.Now());
        Score(killer, Judge(killer, victim));
        foreach (var helper in helpers)
        {
            helper.Assists++;
            Score(helper, [ScoreOf(ePvPHonorBattleScoreType.Assist)]);
        }
        if (killer.Fighter is Hero hero) hero.Session.Player.Do(deed => PvpRewards.Praise(deed.Mine, Channel.Stage.GameModeID, victim.Character.Tables.class_type));
        // Asked after the helpers are paid, so that assist points count towards the goal, too.
        if (PointsOf(killer.Team) >= _rules.EndBattleScore) Finish(eGameEndReason.EndBattleScore);
    }

    /// <summary>By itself after a while, at the ladder of the own side; at once and on the spot for pearls, unless it swims.</summary>
    public override Rising? RisingOf(FieldSession fallen, bool isPaid)
    {
        if (State != MatchState.Playing) return null;
        if (isPaid) return new Rising(fallen.Hero.IsOverboard ? LadderOf(fallen.Hero) : null, _rules.InstantlyReviveCostValue);
        return IsRested(fallen.Hero) ? new Rising(LadderOf(fallen.Hero), 0) : null;
    }

    public override Position? RisingOf(Bot fallen) => State == MatchState.Playing && IsRested(fallen) ? LadderOf(fallen) : null;

    protected override void Start()
    {
        _start = Began + TimeSpan.FromSeconds(_rules.BattleStartWaitTime);
        // HonorScore copies the team when it is made, so Team has to be set on every contender
        // before this.
        foreach (var fighter in Channel.Contenders) _scores.Add(new HonorScore(fighter, fighter is Bot bot ? bot.Character : Participants.First(one => one.Session.Hero == fighter).Character));
        foreach (var one in Participants.Where(static one => one.IsPresent))
        {
            one.Player.Do(deed =>
            {
                var hand = deed.Of(one.Character);
                // The count lasts until the next midnight; the lobby compares it with the daily
                // limit before it lets anybody search.
                hand.Count(eResetDateType.PvPPlayCount, deed.Now.Date.AddDays(1), (int)ePVPType.Honor);
                hand.Advance(eQuestObjectiveTargetType.PvpEntrance, Channel.Stage.GameModeID);
                hand.ServeGuild(eGuildActivitiesType.PvPHonorEntry);
            });
        }
        var end = Began + Limit!.Value;
        Channel.Tell(client => client.OnPvPHonorStart(end));
    }

    private static eTeamType Other(eTeamType team) => team == eTeamType.Blue ? eTeamType.Red : eTeamType.Blue;

    private static PvPHonorBattleScore ScoreOf(ePvPHonorBattleScoreType type, int times = 1, int streak = 0)
    {
        var row = BattleScore.Map_.GetValueOrDefault(type);
        // A type without a row brings 0. Repeats count up to BattleScoreMaxStack, which is taken
        // as at least 1: a Score of 10 with a stack of 3 brings 30 for five times.
        return new PvPHonorBattleScore { ScoreType = type, Score = (row?.Score ?? 0) * Math.Min(times, Math.Max(1, (int)(row?.BattleScoreMaxStack ?? 1))), ContinuedKillCount = streak };
    }

    /// <summary>Everything that makes a victory worth more.</summary>
    private List<PvPHonorBattleScore> Judge(HonorScore killer, HonorScore victim)
    {
        List<PvPHonorBattleScore> scores = [ScoreOf(ePvPHonorBattleScoreType.Kill)];
        if (victim.Fighter.IsOverboard) scores.Add(ScoreOf(ePvPHonorBattleScoreType.RingOut));
        if (!_hasBlood) scores.Add(ScoreOf(ePvPHonorBattleScoreType.FirstBlood));
        // This and the next two checks read streaks and Nemesis as they were before this kill, so
        // they must stay above Defeat, which resets them.
        if (victim.KillStreak >= LongStreak) scores.Add(ScoreOf(ePvPHonorBattleScoreType.Stopper));
        if (killer.Nemesis == victim) scores.Add(ScoreOf(ePvPHonorBattleScoreType.Revenge));
        if (killer.DeathStreak >= LongStreak) scores.Add(ScoreOf(ePvPHonorBattleScoreType.Comeback));
        _hasBlood = true;
        killer.Defeat(victim);
        // Needs the streak that Defeat has just raised: the second kill in a row counts once, the
        // fourth three times.
        if (killer.KillStreak > 1) scores.Add(ScoreOf(ePvPHonorBattleScoreType.NKillStreak, killer.KillStreak - 1, killer.KillStreak));
        return scores;
    }

    private void Score(HonorScore who, List<PvPHonorBattleScore> scores)
    {
        who.Points += scores.Sum(static score => score.Score);
        Channel.Tell(client => client.OnPvPHonorCharacterKill(scores, who.Fighter.SceneId, who.Team));
    }

    private void Finish(eGameEndReason reason)
    {
        // Stored before End is called, so that whatever runs within End already finds it.
        _reason = reason;
        End(eGameResult.GameResult_Draw);
    }

    private HonorScore? Of(Fighter fighter) => _scores.Find(score => score.Fighter == fighter);

    /// <summary>
    /// Points of those who have left still count for their team.
    /// </summary>
    private int PointsOf(eTeamType team) => _scores.Where(score => score.Team == team).Sum(static score => score.Points);

    private bool HasSide(eTeamType team) => _scores.Exists(score => score.Team == team && score.LeftAt == null);

    /// <summary>
    /// Whoever has no noted fall gets the earliest possible date and so counts as rested.
    /// </summary>
    private bool IsRested(Contender fallen) => DB.RecordHost.Now() + s_early >= _fell.GetValueOrDefault(fallen) + TimeSpan.FromSeconds(_rules.ReviveTime);

    private Position LadderOf(Contender fallen) => Crews.PlaceOf(Channel, fallen.Team, fallen.Order, ePositionType.RespawnPoint);
}
