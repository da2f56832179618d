/*
 * Runs a solo climb whose pace the client sets. Open sends an empty clear, the client answers
 * through Next, and Next brings the monsters of the floor; Pay rewards the clear and sets
 * _isCleared, which lets the following Next move up. Until then _floor stays where it is.
 */
using DB.game;
using MultiGame;
using OutGame;
using TBL.PveVelmarch;

namespace Service;

/// <summary>The floors of the ship that nobody has counted. The client asks for each one when it has shown the last.</summary>
internal sealed class VelmarchMatch(FieldChannel channel, short first) : ClimbMatch(channel, ePveType.Velmarch)
{
    private short _floor = first;
    private bool _isCleared;

    /// <summary>
    /// The indexer throws for a floor without a row, so _floor must name an existing one.
    /// </summary>
    private Floor Row => Floor.Map_[_floor];

    protected override bool HasNext => Floor.Map_.ContainsKey((short)(_floor + 1));

    /// <summary>An end without a reward lets the client show the first floor, and ask for it.</summary>
    protected override void Open()
    {
        Pause();
        Client.OnGameEnd(new VelmarchStageClear { stage = _floor, outRewardInfoList = [] });
    }

    public override void Next()
    {
        if (!Continue()) return;
        // Starting at 5, the first Next plays 5; after a clear the following one plays 6, and
        // without a clear it is 5 again.
        if (_isCleared) _floor++;
        _isCleared = false;
        var row = Row;
        Client.PVEVelmarchLevelStart(_floor);
        // Levels and boss marks are found by position; a place missing from the row gives level 0
        // and no boss.
        Channel.Bring(Standing.Of(row.GroupID, row.MonsterID, i => (short)row.GroupLevel.ElementAtOrDefault(i), row.IsBoss.ElementAtOrDefault), new Temper(row.IsOffensive, row.ActiveRange, row.WanderRange, row.SearchRange));
    }

    public override Rising? RisingOf(FieldSession fallen, bool isPaid)
    {
        if (base.RisingOf(fallen, isPaid) == null) return null;
        var count = fallen.Hero.Revivals + 1;
        // Counts past the end of the table cost what the highest listed one does: with rows 1 to
        // 3, the fifth revival is priced by row 3.
        var price = Array.Find(Revive.Array_, row => row.ReviveCount == count) ?? Revive.Array_.MaxBy(static row => row.ReviveCount);
        return new Rising(null, price?.ReviveCash ?? 0);
    }

    protected override void Pay(Participant who, eGameResult result, Hand hand, List<RewardInfo> rewards)
    {
        _isCleared = true;
        hand.Deed.Otherwise(() => _isCleared = false);
        // Read before Reach records the floor, since the reason, the mark and the reward all
        // depend on it.
        var isFirst = _floor > Climbs.HighestFloor(hand.Tables);
        var reward = hand.Reward(isFirst ? eRewardReasonType.PveVelmarchStageFirstClear : eRewardReasonType.PveVelmarchStageClear);
        // Whoever was here today finds it as he left it.
        if (Climbs.Mark(hand, _floor, isFirst ? eVelmarchReward.FirstClear : eVelmarchReward.StageClear)) reward.AddFixed(isFirst ? Row.First_Reward_ID : Row.Repeat_Reward_ID);
        if (isFirst) Climbs.Reach(hand, _floor);
        hand.Advance(eQuestObjectiveTargetType.Velmarch, _floor);
        hand.ServeGuild(eGuildActivitiesType.VelmarchClear);
        rewards.Add(reward.Shown);
    }

    protected override GameEndBase Tell(Participant who, eGameResult result, List<RewardInfo> rewards) => new VelmarchStageClear { stage = _floor, outRewardInfoList = rewards };
}
