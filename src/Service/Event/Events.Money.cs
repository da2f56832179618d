/*
 * Passes the pearls that a character buys or spends on to the events that run. Charge also notes a
 * first purchase, and both ways end in Count, which picks the seasons whose table row watches that
 * kind of movement. Totals of the character go through Accumulate, those of a ranking to
 * EventRankings.
 */
using DB.game;
using TBL.EventReward;

namespace Service;

// What is bought and spent.
internal sealed partial class Events
{
    /// <summary>The character has bought pearls.</summary>
    public void Charge(int pearls)
    {
        foreach (var season in _running)
        {
            // One record is enough: a later purchase must not add another, which would be open for
            // a reward again.
            if (season.Kind != eEventRewardType.FirstChargingReward || Held.event_first_purchase.Exists(held => held.first_charging_id == season.Row.RefEventID)) continue;
            Held.event_first_purchase.Add(new t_event_first_purchase { first_charging_id = season.Row.RefEventID, is_purchase = true, purchase_update_date = deed.Now });
        }
        Count(eChargingAccumulationType.ChargingCash, pearls);
    }

    /// <summary>The character has paid with pearls.</summary>
    public void Spend(int pearls) => Count(eChargingAccumulationType.UsingCash, pearls);

    private void Count(eChargingAccumulationType what, int pearls)
    {
        if (pearls <= 0) return;
        foreach (var season in _running)
        {
            var id = season.Row.RefEventID;
            if (season.Kind == eEventRewardType.SeasonalCumulativeCharging && SeasonalCumulativeCharging.Map_.GetValueOrDefault(id) is { } row && row.ChargingAccumulationType == what) Accumulate(row, pearls);
            if (season.Kind == eEventRewardType.SeasonalChargingRanking && SeasonalChargingRanking.Map_.GetValueOrDefault(id)?.SeasonalChargingRankingType == what) EventRankings.Count(deed, season, hand.Uid, pearls);
        }
    }

    private void Accumulate(SeasonalCumulativeCharging row, int pearls)
    {
        // Has to come before update_date is set, which would hide that the old total is out of
        // date. In a daily event with 500 from yesterday, 200 more make 200, not 700.
        Renew();
        var held = Held.event_charging_cash.Find(held => held.seasonal_cumulative_charging_id == row.SeasonalCumulativeChargingID);
        if (held == null) Held.event_charging_cash.Add(held = new t_event_cumulative_charging { seasonal_cumulative_charging_id = row.SeasonalCumulativeChargingID, reset_type = row.ChargingAccumulationResetType });
        held.accumulate_value += pearls;
        held.update_date = deed.Now;
    }
}
