/*
 * Answers two lobby requests, each as one deed on the player: resetting the daily dungeon entries,
 * and collecting repeat rewards for Velmarch floors. Both limit themselves through counters that
 * lapse at the next midnight, and both make their Need checks before they pay, count or reward.
 */
using DB.game;
using MultiGame;
using OutGame;
using TBL.PveDailyDungeon;

namespace Service;

// What the lobbies of the challenges sell.
internal sealed partial class FieldSession
{
    /// <summary>The day's errands can all be run once more.</summary>
    public override void PvEDailyDungeonRechargeEnterance(Delegate_PvEDailyDungeonRechargeEnterance__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var tables = deed.Mine.Tables;
            var used = tables.UsedCount(eResetDateType.PvePlayResetCount, (int)ePveType.DailyDungeon);
            // The number of resets so far is also the index of the price row, so the first costs
            // row 0 and the second row 1. Without VIP data the comparison with null is false and
            // the request is refused.
            Need(used < tables.vipInfo.tblVipInfo?.PveDailyDungeonInitializeEnteranceCount && used < InitializeInfo.Array_.Length);
            deed.Once(nameof(PvEDailyDungeonRechargeEnterance));
            deed.Mine.Pay(InitializeInfo.Array_[used].CostType, InitializeInfo.Array_[used].CostValue);
            deed.Mine.Count(eResetDateType.PvePlayResetCount, deed.Now.Date.AddDays(1), (int)ePveType.DailyDungeon);
            tables.reset_date_list.Find(static used => used is { type: eResetDateType.PvePlayCount, id: (int)ePveType.DailyDungeon })?.count = 0;
        }, return_action__.Invoke);

    /// <summary>Friends clear the lower floors for a patron, once a day. What has paid today does not pay again.</summary>
    public override void VelmarchUseSweep(Delegate_VelmarchUseSweep__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var tables = deed.Mine.Tables;
            var patron = Need(tables.vipInfo.tblVipInfo);
            Need(tables.UsedCount(eResetDateType.PvEDailyVelmarchUseSweep) == 0);
            var highest = Climbs.HighestFloor(tables);
            // At VIP level 0 the end floor must have been reached: with an end floor of 20, a
            // highest of 15 is refused, while level 1 may sweep up to 15.
            Need(highest > 0 && (patron.VIPLevel > 0 || highest >= patron.PveVelmarch_EndFloor));
            // Nobody pays for floors that have paid him today.
            Need(Climbs.SweptBy(patron, highest).Any(floor => Climbs.MarkOf(tables, floor.ID, deed.Now) == eVelmarchReward.None));
            if (patron.PveVelmarch_CostType != eCostType.None) deed.Mine.Pay(patron.PveVelmarch_CostType, patron.PveVelmarch_CleanCost);
            deed.Mine.Count(eResetDateType.PvEDailyVelmarchUseSweep, deed.Now.Date.AddDays(1));
            var shown = new List<RewardInfo>();
            // Mark is a filter that also writes, so this sequence must be enumerated only once; a
            // second pass would find the floors already marked.
            foreach (var floor in Climbs.SweptBy(patron, highest).Where(floor => Climbs.Mark(deed.Mine, floor.ID, eVelmarchReward.StageClear)))
            {
                var reward = deed.Mine.Reward(eRewardReasonType.PveVelmarchStageClear);
                reward.AddFixed(floor.Repeat_Reward_ID);
                shown.Add(reward.Shown);
            }
            return shown;
        }, return_action__.Invoke);
}
