/*
 * Runs a duel between one player's hero and a bot, from the warp to the spawn points up to the
 * reward notice. Start counts the entry and places the fighters, Hurt adds up damage, and Fell or
 * Withdraw notes a reason and ends the match; if the clock runs out, TimeOut compares the health
 * left. Pay enters the outcome on the ladder through Enter and leaves the standings, ranking
 * result and rewards in fields, which Tell then reads, so Pay has to come before Tell. A player
 * who leaves while the duel is being played is entered as beaten by Leave instead.
 */
using DB.game.ranking;
using MultiGame;
using OutGame;
using Shared;
using TBL.Pvp;
using TBL.PvpCrimsonBattle;

namespace Service;

/// <summary>
/// A player's character against somebody's reflection. Both fight by themselves; the first fall decides, or when time is up who has kept more of
/// his health.
/// </summary>
internal sealed class DuelMatch(FieldChannel channel, Character opponent) : Match(channel)
{
    /// <summary>
    /// The first row of the table holds the rules of the duel; an empty table would make the
    /// construction of the match throw.
    /// </summary>
    private readonly BaseValue _rules = BaseValue.Array_[0];
    /// <summary>
    /// Keyed by who struck, not by who was hit, so the damage someone received is read from the
    /// other fighter's entry.
    /// </summary>
    private readonly Dictionary<Fighter, int> _dealt = [];
    /// <summary>
    /// Starts as TimeOut because an end by the clock passes through neither Fell nor Withdraw,
    /// which set the other reasons.
    /// </summary>
    private eGameEndReason _reason = eGameEndReason.TimeOut;
    /// <summary>
    /// Written by Enter and read by Pay and Tell; until then both standings hold ranks of 0.
    /// </summary>
    private (DuelStanding Challenger, DuelStanding Other) _standings;
    private ePvPGameRankingResult _ranking;
    private PvPGameEndRewardNotify[] _rewards = [];

    protected override TimeSpan? Limit => TimeSpan.FromSeconds(_rules.BattleTimeLimit);

    protected override int? LastSeconds => null;

    /// <summary>
    /// A tie is lost by the challenger: 300 of 1000 against 600 of 2000 is 0.3 on both sides, and
    /// 0.3 &gt; 0.3 is false.
    /// </summary>
    protected override eGameResult TimeOut => PartOf(Challenger) > PartOf(Reflection) ? eGameResult.GameResult_Win : eGameResult.GameResult_Lose;

    private Hero Challenger => Participants[0].Session.Hero;

    /// <summary>
    /// First throws when the channel holds no bot, so the reflection must be among the contenders
    /// before anything asks for it.
    /// </summary>
    private Bot Reflection => Channel.Contenders.OfType<Bot>().First();

    /// <summary>The duel is given up, which its player is told like any other end.</summary>
    public override void Withdraw(FieldSession player)
    {
        // The reason is set before End, because Tell puts it into the closing message.
        _reason = eGameEndReason.Withdraw;
        End(eGameResult.GameResult_Lose);
    }

    /// <summary>Who just goes away has lost, too.</summary>
    public override void Leave(FieldSession player)
    {
        // The check of the state keeps a duel that is already over from being entered a second
        // time, as a defeat.
        if (State == MatchState.Playing) player.Player.Do(deed => Enter(deed, Participants[0].Character, hasWon: false));
        base.Leave(player);
    }

    /// <summary>
    /// A fighter's first hit finds no entry and counts from 0: hits of 30 and 45 leave 75.
    /// </summary>
    public override void Hurt(Contender victim, Fighter by, int damage) => _dealt[by] = _dealt.GetValueOrDefault(by) + damage;

    public override void Fell(Contender fallen, Fighter by)
    {
        _reason = eGameEndReason.WinLose;
        // The bot is the reflection, so its fall is the player's victory; if anyone else falls,
        // the player has lost.
        End(fallen is Bot ? eGameResult.GameResult_Win : eGameResult.GameResult_Lose);
    }

    public override Rising? RisingOf(FieldSession fallen, bool isPaid) => null;

    protected override void Start()
    {
        foreach (var one in Participants)
        {
            one.Player.Do(deed =>
            {
                var hand = deed.Of(one.Character);
                // The count runs until the next midnight and goes up by at least 1, even where the
                // entrance cost in the rules is 0. PvPRechargeJoinCount sets this same counter
                // back to 0.
                hand.Count(eResetDateType.PvPPlayCount, deed.Now.Date.AddDays(1), (int)ePVPType.CrimsonBattle, Math.Max(1, (int)_rules.EnterancePVPCost));
                hand.Advance(eQuestObjectiveTargetType.PvpEntrance, Channel.Stage.GameModeID);
            });
        }
        var places = new List<PlayerWarpInfo>();
        foreach (var fighter in Channel.Contenders)
        {
            // Team and order choose the spawn point. The places are gathered first, so that one
            // Warp message carries both fighters.
            var place = Crews.PlaceOf(Channel, fighter.Team, fighter.Order, ePositionType.SpawnPoint);
            places.Add(new PlayerWarpInfo(place.position, place.radY, fighter.SceneId));
            fighter.Protect(_rules.StartInvinciblityBuffID, _rules.StartInvinciblityBuffTime);
        }
        // Limit is nullable in the base class, but the override above gives a value, so Value
        // can't throw here.
        var limit = Limit!.Value;
        Channel.Tell(client => client.Warp(places, false));
        Channel.Tell(client => client.OnPvPRoundStart(1, limit));
    }

    protected override void Pay(Participant who, eGameResult result, Hand hand, List<RewardInfo> rewards)
    {
        var hasWon = result == eGameResult.GameResult_Win;
        // Enter has to run first: it sets the standings from which the best rank below is
        // rewarded, and the ranking result that Tell sends.
        Enter(hand.Deed, who.Character, hasWon);
        if (hasWon) PvpRewards.Praise(hand, Channel.Stage.GameModeID, opponent.Tables.class_type);
        // Points are given for a defeat too, by their own rule. The rank reward looks at the
        // challenger's rank after the duel.
        _rewards =
        [
            .. PvpRewards.AddPoints(hand, ePVPType.CrimsonBattle, hasWon ? _rules.BattlePointWin : _rules.BattlePointLose, eMailType.PvpCrimsonPoint,
                PointReward.Array_.Select(static tier => (tier.ID, (int)tier.BattlePointUnder, tier.RewardID))),
            .. PvpRewards.Reach(hand, eContentsInfoType.PvPCrimsonBattleBestRank, _standings.Challenger.After, eMailType.PvpCrimsonFirstRank,
                FirstRankReward.Array_.Select(static tier => (tier.ID, tier.RankingMax, tier.RewardID))),
        ];
    }

    protected override GameEndBase Tell(Participant who, eGameResult result, List<RewardInfo> rewards) => new PvPCrimsonBattleGameEnd
    {
        elapsed = Ended - Began,
        result = result,
        gameRankingResult = _ranking,
        gameEndReason = _reason,
        out_reward_info_list = rewards,
        playerStats = [Describe(Challenger, Reflection, _standings.Challenger), Describe(Reflection, Challenger, _standings.Other)],
        rewardNotify = [.. _rewards],
    };

    /// <summary>
    /// The cast makes this a division with fractions: 450 of 1000 gives 0.45, where whole numbers
    /// would give 0.
    /// </summary>
    private static float PartOf(Fighter fighter) => (float)fighter.Health / fighter.MaxHealth;

    private PVPCrimsonBattlePlayerStat Describe(Contender one, Contender other, DuelStanding standing) => new()
    {
        old_rank = standing.Before,
        new_rank = standing.After,
        network_scene_id = one.SceneId,
        team_type = one.Team,
        DeathCount = one.IsAlive ? 0 : 1,
        KillPlayerCount = other.IsAlive ? 0 : 1,
        TotalAttackDamage = _dealt.GetValueOrDefault(one),
        TotalReceiveDamage = _dealt.GetValueOrDefault(other),
    };

    /// <summary>Moves both on the ladder, and notes the duel for each of them who has a player.</summary>
    private void Enter(Deed deed, Character challenger, bool hasWon)
    {
        // Inside the daily span from DailyStartTime to DailyEndTime the duel isn't counted, and
        // the player is told Maintenance. The ladder gets the flag, and the notes are written
        // either way.
        var isCounted = !new CountingTime(_rules.DailyStartTime, _rules.DailyEndTime).Holds(deed.Now);
        _ranking = isCounted ? ePvPGameRankingResult.Success : ePvPGameRankingResult.Maintenance;
        _standings = DuelLadder.Enter(deed, challenger, opponent, hasWon, isCounted);
        Note(deed, challenger, opponent, ePvpCrimsonBattleChallengeType.Attack, hasWon, _standings.Challenger);
        // The opponent's note is the mirror image: Defense, the opposite outcome and his own
        // standing. People.IsOne picks out characters nobody plays, who need no list.
        if (!People.IsOne(opponent.Uid)) Note(deed, opponent, challenger, ePvpCrimsonBattleChallengeType.Defense, !hasWon, _standings.Other);
    }

    private void Note(Deed deed, Character owner, Character enemy, ePvpCrimsonBattleChallengeType type, bool hasWon, DuelStanding standing)
    {
        var duels = deed.TouchOrAdd(deed.Service.Pvp, owner.Uid.Value).pvp_crimson_battle_result;
        var (tables, guild) = (enemy.Tables, CharacterRecords.DescribeGuild(enemy));
        // The newest note goes in front. Its number is one above the highest kept, so 5, 4, 3 is
        // followed by 6, and an empty list begins with 1.
        duels.Insert(0, new t_pvp_crimson_battle_result
        {
            character_uid = owner.Uid,
            pos = duels.Select(static duel => duel.pos).DefaultIfEmpty().Max() + 1,
            challenge_type = type,
            win = hasWon,
            enemy_character_uid = enemy.Uid,
            enemy_character_level = tables.character.level,
            enemy_item_level = (short)SharedProcess.CalculateAvgEquipItemLevel(tables.equipment),
            enemy_nick_name = enemy.Name,
            enemy_class_type = tables.class_type,
            enemy_guild_uid = guild.guild_uid,
            enemy_guild_name = guild.guild_name,
            enemy_guild_mark = guild.guild_mark,
            before_rank = standing.Before,
            after_rank = standing.After,
            battle_date = deed.Now,
        });
        // The newest stand in front, so cutting the tail drops the oldest: with a limit of 20 and
        // 21 notes, the one at index 20 goes.
        if (duels.Count > _rules.GameResultCount) duels.RemoveRange(_rules.GameResultCount, duels.Count - _rules.GameResultCount);
    }
}
