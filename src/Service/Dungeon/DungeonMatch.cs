/*
 * Runs the rules of one dungeon at one difficulty: how tough its monsters are, who is paid what,
 * and what the result shows. Start decides who still has an entry and keeps that in _entitled; Pay
 * reads it after a victory to choose the drop, and only then counts the entry. Pay works on the
 * records of the Hand it is given, so its changes stand or fall with that deed. Tell builds the
 * closing message from the rewards handed to it and a ranking by damage. Strongest and Kindest are
 * worked out anew at each use, for the rewards as well as for the titles shown.
 */
using DB;
using DB.game;
using LevelDesign;
using MultiGame;
using OutGame;
using Shared;
using TBL.DungeonTable;

namespace Service;

/// <summary>A dungeon or a raid, alone or with a party. Its level's script brings the monsters and tells when it is won.</summary>
internal sealed class DungeonMatch(FieldChannel channel, DungeonInfo dungeon, short difficulty) : Match(channel)
{
    private const int NoEntriesLeft = 916000101;
    private const float NoEntriesSeconds = 6;

    /// <summary>
    /// How much tougher monsters are for each player who is away and whose character fights at full strength: without this one could leave everything to
    /// them. Raids are made for many anyway.
    /// </summary>
    private const float InDungeon = 0.35f, InRaid = 0.15f;

    /// <summary>How long the result can be read, and how long the film of a victory lasts before it.</summary>
    private static readonly TimeSpan s_result = TimeSpan.FromSeconds(20), s_film = TimeSpan.FromSeconds(10);

    /// <summary>
    /// The difficulty is the index into the dungeon's levels, so one that the dungeon lacks fails
    /// here, when the match is made.
    /// </summary>
    private readonly DungeonLevelInfo _level = DungeonLevelInfo.Map_[dungeon.LevelInfoID[difficulty]];

    /// <summary>Those who had an entry left today.</summary>
    private readonly HashSet<Participant> _entitled = [];

    /// <summary>
    /// The table is indexed by party size less one, and a missing or zero entry counts as 1. With a
    /// factor of 2 and two hired characters of players, a dungeon gives 2 * (1 + 2 * 0.35) = 3.4
    /// and a raid 2 * (1 + 2 * 0.15) = 2.6.
    /// </summary>
    public override float Toughness => (_level.MonsterHpCorrection.ElementAtOrDefault(Participants.Count - 1) is > 0 and var factor ? factor : 1)
        * (1 + Channel.Hirelings.Count(static helper => helper.Net is NetPlayer) * (dungeon.isDungeon ? InDungeon : InRaid));

    public override bool IsHard => difficulty > 0;

    /// <summary>
    /// Null for somebody alone, who therefore gets neither the reward nor the title for damage;
    /// null too when nobody did any.
    /// </summary>
    private Participant? Strongest => Participants.Count > 1 ? Participants.Where(static one => one.Damage > 0).MaxBy(static one => one.Damage) : null;

    private Participant? Kindest => Participants.Where(static one => one.Helps > 0).MaxBy(static one => one.Helps);

    /// <summary>
    /// The dungeon is looked up only when the channel calls for its match, not when this is called.
    /// </summary>
    public static Func<FieldChannel, Match> Of(int dungeon, short difficulty) => channel => new DungeonMatch(channel, DungeonInfo.Map_[dungeon], difficulty);

    /// <summary>Without an entry left, one plays for little.</summary>
    protected override void Start()
    {
        foreach (var one in Participants.Where(static one => one.IsPresent))
        {
            one.Player.Do(deed =>
            {
                var hand = deed.Of(one.Character);
                // FindRecord adds nothing, so merely entering leaves no record behind; without
                // one, no entries are used.
                var (vip, used) = (hand.Tables.vipInfo.tblVipInfo, FindRecord(hand.Tables)?.GetValidEntryCount(difficulty) ?? 0);
                // Without VIP data there is no limit. With three entries a day, two used still
                // entitle and three do not. The decision holds for the whole match, whatever the
                // count is when Pay runs.
                if (vip == null || used < (dungeon.isDungeon ? vip.DungeonEntryCount : vip.RaidEntryCount)) _entitled.Add(one);
                else deed.Then(() => one.Session.Client!.OnLevelDesignOperate(new LDOperateHudText { _textID = NoEntriesLeft, _duration = NoEntriesSeconds }));
            });
        }
    }

    protected override void Pay(Participant who, eGameResult result, Hand hand, List<RewardInfo> rewards)
    {
        if (result != eGameResult.GameResult_Win) return;
        // Both new values below are worked out before either is stored, so GetValidEntryCount
        // still sees the old reset date. Two valid entries become three, which last until the next
        // midnight.
        var record = RecordOf(hand.Tables);
        // Only what is paid counts: whoever tries the hard ones and loses has lost none of the day's entries.
        (record.entry_count[difficulty], record.reset_date[difficulty]) = ((short)(record.GetValidEntryCount(difficulty) + 1), hand.Deed.Now.Date.AddDays(1));
        // An entitled party of three takes the drop at index 2; whoever had no entry left gets the
        // same drop for any party size.
        Give(eRewardReasonType.DungeonClear, reward => reward.AddDrop(_entitled.Contains(who) ? _level.DropID.ElementAtOrDefault(Participants.Count - 1) : _level.NoEntryDropID));
        // This has to come before is_first_reward is set below. The flag belongs to the dungeon,
        // not to a difficulty, so the reward comes once for all of them, while is_clear keeps the
        // highest difficulty won.
        if (!record.is_first_reward) Give(eRewardReasonType.DungeonFirstClear, reward => reward.AddFixed(dungeon.FirstClearRewardID));
        if (who == Strongest) Give(eRewardReasonType.DungeonDamageRanker, reward => reward.AddFixed(_level.AttackContributionRewardID));
        if (who == Kindest) Give(eRewardReasonType.DungeonRevivalRanker, reward => reward.AddFixed(_level.RevivalContributionRewardID));
        (record.is_first_reward, record.is_clear, record.update_date) = (true, Math.Max(record.is_clear, difficulty), hand.Deed.Now);
        hand.Advance(eQuestObjectiveTargetType.DungeonClear, dungeon.DungeonID);
        hand.ServeGuild(ServiceOf(who));
        hand.TeachElite(dungeon.DungeonID, difficulty);

        // Each reason gets a reward of its own and so an entry of its own in the list. Shown is
        // read only after fill has put something in.
        void Give(eRewardReasonType reason, Action<Rewards> fill)
        {
            var reward = hand.Reward(reason);
            fill(reward);
            rewards.Add(reward.Shown);
        }
    }

    protected override GameEndBase Tell(Participant who, eGameResult result, List<RewardInfo> rewards)
    {
        // The restart comes 20 seconds after the end, or 30 after a victory whose level has a
        // film.
        return new DungeonGameEnd
        {
            elapsed = Ended - Began,
            result = result,
            out_reward_info_list = rewards,
            out_game_result_stat = RankEverybody(),
            out_restart_date = Ended + s_result + (result == eGameResult.GameResult_Win && _level.CutSceneName.Length > 0 ? s_film : TimeSpan.Zero),
        };
    }

    /// <summary>The strongest first, and whoever was hired among them.</summary>
    private List<GameResultStat> RankEverybody()
    {
        // Participants who did not come are left out. The sort is stable, so with equal damage
        // participants stand before helpers, and each still gets a rank of its own, from 1.
        List<GameResultStat> stats =
            [.. Participants.Where(static one => one.HasCome).Select(Describe).Concat(Channel.Helpers.Select(Describe)).OrderByDescending(static stat => stat.TotalDamage)];
        for (var i = 0; i < stats.Count; i++) stats[i].rank = i + 1;
        return stats;
    }

    /// <summary>
    /// A helper is no Participant, so the damage is looked up by scene id, and no titles are given.
    /// </summary>
    private GameResultStat Describe(NetCharacter helper) => new()
    {
        networkSceneId = helper.networkSceneID,
        titleList = [],
        TotalDamage = DamageOf(helper.networkSceneID),
        name = helper.name,
        name_index = helper.name_index,
        class_type = Hirelings.ClassOf(helper),
        level = helper.level,
    };

    private GameResultStat Describe(Participant one)
    {
        // level_up is the level reached, not the number of levels gained: from 12 to 13 it is 13,
        // and without a rise 0.
        var character = one.Character.Tables.character;
        return new GameResultStat
        {
            networkSceneId = one.Session.SceneId,
            titleList = [.. one == Strongest ? [eRewardReasonType.DungeonDamageRanker] : Array.Empty<eRewardReasonType>(), .. one == Kindest ? [eRewardReasonType.DungeonRevivalRanker] : Array.Empty<eRewardReasonType>()],
            TotalDamage = one.Damage,
            HelpRevival = one.Helps,
            level_up = character.level > one.LevelAtStart ? character.level : 0,
            name = one.Character.Name,
            class_type = one.Character.Tables.class_type,
            level = character.level,
        };
    }

    /// <summary>More for the guild when two of it went together.</summary>
    private eGuildActivitiesType ServiceOf(Participant who)
    {
        var guild = who.Character.Guild.guild_info.guild_uid;
        var isTogether = Participants.Any(other => other != who && other.HasCome && other.Character.Guild.guild_info.guild_uid == guild);
        // Raids are told apart only by company, whatever their difficulty; dungeons also by
        // whether they are hard.
        if (!dungeon.isDungeon) return isTogether ? eGuildActivitiesType.GuildRaidClear : eGuildActivitiesType.RaidClear;
        if (difficulty > 0) return isTogether ? eGuildActivitiesType.GuildHardDungeonClear : eGuildActivitiesType.HardDungeonClear;
        return isTogether ? eGuildActivitiesType.GuildNormalDungeonClear : eGuildActivitiesType.NormalDungeonClear;
    }

    private t_dungeon? FindRecord(PCTables tables) => tables.dungeon.Find(record => record.id == dungeon.DungeonID);

    private t_dungeon RecordOf(PCTables tables)
    {
        // Adding the record changes the character's tables, so it is kept and pushed with the
        // deed; call this only where a record should exist afterwards.
        var record = FindRecord(tables);
        if (record == null) tables.dungeon.Add(record = new t_dungeon { id = dungeon.DungeonID });
        return record;
    }
}
