/*
 * Runs a solo climb through the tower's levels, lowest floor first. Open draws a random entry for
 * the level and goes to Lead, which moves the climber into its room, or straight to Begin, which
 * announces the level and brings the monsters after a delay. Pay rewards a cleared level; Rest
 * then steps to the next, draws again and leads there. All of them share _current and _entry, so
 * these two must change together, and timed steps go through After.
 */
using DB;
using LevelDesign;
using MultiGame;
using OutGame;
using TBL.PveChallengeTower;

namespace Service;

/// <summary>The Lamp Tower: each level draws who waits there, and what its light does to the one who comes.</summary>
internal sealed class TowerMatch(FieldChannel channel) : ClimbMatch(channel, ePveType.ChallengeTower)
{
    /// <summary>A buff that makes slow; how much, the level says.</summary>
    private const int HeavyAir = 9241;

    /// <summary>So many rooms higher up, whoever waits there is a level stronger.</summary>
    private const int RoomsToALevel = 2;

    /// <summary>How long clients show what is coming, what was won, and the way up.</summary>
    private static readonly TimeSpan s_intro = TimeSpan.FromSeconds(3.2), s_result = TimeSpan.FromSeconds(3.5), s_way = TimeSpan.FromSeconds(2.6);

    /// <summary>
    /// Sorted once, so that _current is a place in this order and not a floor number: floors 5, 10
    /// and 20 would stand at 0, 1 and 2.
    /// </summary>
    private readonly Level[] _levels = [.. Level.Array_.OrderBy(static level => level.Floor)];
    private int _current;
    /// <summary>
    /// Null when the drawn ID has no row; Lead then uses area 0, Pay multiplies by 1, and Begin
    /// starts nothing.
    /// </summary>
    private RandomEntry? _entry;

    private Level Current => _levels[_current];

    /// <summary>
    /// Rest raises _current without a check of its own, so it may run only while this is true.
    /// </summary>
    protected override bool HasNext => _current + 1 < _levels.Length;

    protected override void TakeEntry(Hand hand)
    {
        // The pattern matches only a price that is not null; otherwise nothing is paid.
        if (Entries.TowerPrice(hand.Tables) is var (type, price)) hand.Pay(type, price);
    }

    protected override void Open()
    {
        Pause();
        Draw();
        // A missing entry compares as false here, just as area 0 does, and both skip the move.
        if (_entry?.Area > 0) Lead();
        else Begin();
    }

    protected override void Rest()
    {
        // Begin gives the buff only on levels that drew slowness, so without this the last level's
        // slowness would reach into the next.
        Climber.Session.Hero.Buffs.End(HeavyAir);
        After(s_result, () =>
        {
            // Raised before Draw, which reads Current, and only after the delay, so that the
            // result shown belongs to the level just cleared.
            _current++;
            Draw();
            Lead();
        });
    }

    protected override void Pay(Participant who, eGameResult result, Hand hand, List<RewardInfo> rewards)
    {
        var reward = hand.Reward(eRewardReasonType.PveChallengeTowerStageClear);
        if (RewardGroup.Map_.TryGetValue(Current.RewardGroupID, out var group))
        {
            var level = hand.Tables.character.level;
            // Finds the reward by level range: with MinLV 1, 31 and MaxLV 30, 60, level 45 gives
            // place 1, while level 70 gives -1 and no fixed reward.
            var band = Enumerable.Range(0, group.DropReward.Length).FirstOrDefault(i => group.MinLV[i] <= level && level <= group.MaxLV[i], -1);
            if (band >= 0) reward.AddFixed(group.DropReward[band], _entry?.RewardMultiply ?? 1);
        }
        hand.Advance(eQuestObjectiveTargetType.ChallengeTower, Current.Floor);
        hand.ServeGuild(eGuildActivitiesType.ChallengeTowerClear);
        rewards.Add(reward.Shown);
    }

    protected override GameEndBase Tell(Participant who, eGameResult result, List<RewardInfo> rewards) =>
        new ChallengeTowerStageClear { result = result, out_reward_info = rewards.FirstOrDefault() ?? new RewardInfo() };

    private void Draw() => _entry = RandomEntry.Map_.GetValueOrDefault(Draw(Current.RandomEntryID, Current.RandomEntryRate.Select(static rate => (float)rate)));

    /// <summary>Into the room of the level that was drawn.</summary>
    private void Lead()
    {
        var place = Climber.Player.Service.World.Levels.Arrival(Channel.Stage, _entry?.Area ?? 0);
        // The hold lasts through the way and the intro, until the delayed step in Begin lifts it.
        Hold(true);
        Climber.Session.Stand(place);
        Client.Warp([new PlayerWarpInfo(place.position, place.radY, Climber.Session.SceneId)], true);
        After(s_way, Begin);
    }

    /// <summary>Shows the level first; whoever waits there comes when that is over.</summary>
    private void Begin()
    {
        // Taken into locals so that the delayed step uses the same level, entry and handicaps that
        // the client was shown.
        var (level, entry, handicaps) = (Current, _entry, DrawHandicaps());
        if (entry == null) return;
        Client.PVEChallengeTowerLevelStart(level.LevelID, entry.RandomEntryID, handicaps);
        var slowness = handicaps.Find(static handicap => handicap.HandicapType == eHandicapType.SlowDown)?.HandicapArgument ?? 0;
        After(s_intro, () =>
        {
            if (!Continue()) return;
            // Whole-number division: a character of level 40 on floor 7 meets strength 40 + 3 =
            // 43.
            var strength = (short)(Climber.Character.Tables.character.level + level.Floor / RoomsToALevel);
            Channel.Bring(Standing.Of(entry.GroupID, entry.MonsterID, _ => strength), new Temper(entry.IsOffensive, entry.ActiveRange, entry.WanderRange, entry.SearchRange));
            if (slowness > 0) Climber.Session.Hero.Buffs.Receive(HeavyAir, Climber.Session.Hero, new BuffGain(slowness, 0, 0));
            Hold(false);
        });
    }

    private List<PVEChallengeTowerHandicap> DrawHandicaps()
    {
        var drawn = new List<PVEChallengeTowerHandicap>();
        if (!HandicapGroup.Map_.TryGetValue(Current.HandicapGroupID, out var group)) return drawn;
        // A copy, because drawn places are set to zero below and the table row must keep its
        // rates.
        var chances = group.HandicapRate.ToArray();
        for (var i = 0; i < group.HandicapQuantity; i++)
        {
            // Draws a place instead of a type, so that its argument can be read and its chance
            // struck out. Since 0 is a valid place, -1 stands for nothing drawn.
            var index = Draw([.. Enumerable.Range(0, chances.Length)], chances, none: -1);
            // Drawing NONE ends the whole loop, so there may be fewer handicaps than
            // HandicapQuantity.
            if (index < 0 || group.Hadicap[index] == eHandicapType.NONE) break;
            drawn.Add(new PVEChallengeTowerHandicap { HandicapType = group.Hadicap[index], HandicapArgument = group.HandicapArgument[index] });
            chances[index] = 0;
        }
        return drawn;
    }

    /// <summary>
    /// Weighted draw whose chances need not add up to 1. With weights 30, 50, 20 and a random 0.6,
    /// drawn is 60; the first weight leaves 30, which is below 50, so the second value comes out.
    /// Negative chances and those beyond the end of values weigh nothing, and if all weigh nothing
    /// the result is none.
    /// </summary>
    private static int Draw(int[] values, IEnumerable<float> chances, int none = 0)
    {
        var weights = chances.Select((chance, i) => i < values.Length ? Math.Max(0, chance) : 0).ToArray();
        var drawn = Random.Shared.NextSingle() * weights.Sum();
        for (var i = 0; i < weights.Length; i++)
        {
            if (weights[i] > 0 && drawn < weights[i]) return values[i];
            drawn -= weights[i];
        }
        return none;
    }

    /// <summary>Between the levels the character stands still.</summary>
    private void Hold(bool isHeld) => Client.OnLevelDesignOperate(new LDOperatePlayerFreezing { _isFreeze = isHeld });

    /// <summary>
    /// Presence is checked when the time comes, not when the step is planned, so a climber who has
    /// gone in between ends the chain.
    /// </summary>
    private void After(TimeSpan time, Action next) => Channel.Timetable.Add(RecordHost.Now() + time, () =>
    {
        if (Climber.IsPresent) next();
    });
}
