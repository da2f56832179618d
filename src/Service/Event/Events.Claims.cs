/*
 * Checks the claims of event rewards and books them. Each method finds the table row of the event
 * through Running and the character's progress in Held, and notes the reward as taken before it
 * returns the number of it. Nothing is handed out here: FieldSession gives the reward in the same
 * deed. Need ends a claim with its error, so the checks stand before the booking.
 */
using TBL.EventReward;

namespace Service;

// Rewards are taken one after the other. Each claim notes that one is taken and tells the number of what it brings.
internal sealed partial class Events
{
    /// <summary>Clients count the time themselves.</summary>
    private const int SecondsOfTolerance = 3;

    /// <summary>One reward a day.</summary>
    public int ClaimAttendance(EventId id, int step)
    {
        // Removes a record of an earlier season first, or its steps would count as taken in this
        // one.
        Renew();
        var row = Need(SeasonalAttendance.Map_.GetValueOrDefault(Running(id, eEventRewardType.SeasonalAttendanceReward)), eSERVER_ERROR.EVENT_NOT_EVENT_PERIOD);
        var held = Held.event_attendance.Find(held => held.seasonal_attendance_id == row.SeasonalAttendanceID);
        var next = Next(row.Steps, held?.continue_index ?? 0, step, static step => step.SeasonalAttendanceRewardInfoID);
        // Calendar days are compared, not 24 hours: claims at 23:59 and at 00:01 are both allowed.
        Need(held == null || held.date.Date != deed.Now.Date, eSERVER_ERROR.EVENT_NOT_ENOUGH_CONDITIONS);
        if (held == null) Held.event_attendance.Add(held = new() { seasonal_attendance_id = row.SeasonalAttendanceID });
        (held.continue_index, held.date) = (held.continue_index + 1, deed.Now);
        return next.RewardID;
    }

    public int ClaimPlayTime(EventId id, int step)
    {
        Renew();
        var row = Running(id, eEventRewardType.SeasonalPlayTimeReward);
        // Renew has made a record for each SeasonalPlayTime row, so none is found only if the
        // number is not in that table, as with the 0 that Running gives for an event that is over.
        var held = Need(Held.event_playtime.Find(held => held.seasonal_play_time_id == row), eSERVER_ERROR.EVENT_NOT_EVENT_PERIOD);
        var next = Next(SeasonalPlayTime.Map_[row].Steps, held.continue_index, step, static step => step.SeasonalPlayTimeRewardInfoID);
        // A step that asks for 600 seconds can be taken at 597. A claim uses up no time, so
        // Seconds is a total since the period began.
        Need(held.accumulate_second + SecondsOfTolerance >= next.Seconds, eSERVER_ERROR.EVENT_NOT_ENOUGH_CONDITIONS);
        held.continue_index++;
        return next.RewardID;
    }

    public int ClaimCharging(EventId id, int step)
    {
        // Sets total and steps back to 0 if a new period or season has begun since pearls were
        // last counted, so an old total earns nothing.
        Renew();
        var row = Need(SeasonalCumulativeCharging.Map_.GetValueOrDefault(Running(id, eEventRewardType.SeasonalCumulativeCharging)), eSERVER_ERROR.EVENT_NOT_EVENT_PERIOD);
        var held = Need(Held.event_charging_cash.Find(held => held.seasonal_cumulative_charging_id == row.SeasonalCumulativeChargingID), eSERVER_ERROR.EVENT_NOT_ENOUGH_CONDITIONS);
        var next = Next(row.Steps, held.reward_list_no, step, static step => step.SeasonalCumulativeChargingInfoID);
        Need(held.accumulate_value >= next.ChargingAccumulationValue, eSERVER_ERROR.EVENT_NOT_ENOUGH_CONDITIONS);
        held.reward_list_no++;
        return next.RewardID;
    }

    public int ClaimFirstPurchase(EventId id)
    {
        var row = Need(FirstCharging.Map_.GetValueOrDefault(Running(id, eEventRewardType.FirstChargingReward)), eSERVER_ERROR.EVENT_NOT_EVENT_PERIOD);
        var held = Held.event_first_purchase.Find(held => held.first_charging_id == row.FirstChargingID);
        // A missing record fails this pattern, too, so held is not null below.
        Need(held is { is_purchase: true, is_reward: false }, eSERVER_ERROR.EVENT_NOT_ENOUGH_CONDITIONS);
        (held!.is_reward, held.reward_update_date) = (true, deed.Now);
        return row.RewardID;
    }

    public int ClaimLevelUp(EventId id, int step)
    {
        var row = Need(DefaultLevelUpPackage.Map_.GetValueOrDefault(Running(id, eEventRewardType.DefaultLevelUpPackage)), eSERVER_ERROR.EVENT_NOT_EVENT_PERIOD);
        var held = Need(Held.event_level_up.Find(held => held.default_level_up_package_id == row.DefaultLevelUpPackageID), eSERVER_ERROR.EVENT_NOT_ENOUGH_CONDITIONS);
        var next = Next(row.Steps, held.reward_step, step, static step => step.DefaultLevelUpPackageInfoID);
        Need(Held.character.level >= next.NeedLevel, eSERVER_ERROR.EVENT_NOT_ENOUGH_CONDITIONS);
        (held.reward_step, held.last_reward_update_date) = ((short)(held.reward_step + 1), deed.Now);
        return next.RewardID;
    }

    /// <summary>
    /// The count of steps taken is also the index of the next one: after 2 only steps[2] can be
    /// claimed, and the client must name it by its own number. A request sent twice therefore fails
    /// the second time, and so does one after the last step.
    /// </summary>
    private static T Next<T>(T[] steps, int taken, int asked, Func<T, int> numberOf) where T : class
    {
        var next = Need(steps.ElementAtOrDefault(taken), eSERVER_ERROR.EVENT_NOT_ENOUGH_CONDITIONS);
        Need(numberOf(next) == asked, eSERVER_ERROR.EVENT_NOT_ENOUGH_CONDITIONS);
        return next;
    }

    /// <summary>The row of an event that runs; 0 when it is over, or of another kind.</summary>
    private int Running(EventId id, eEventRewardType kind) => Array.Find(_running, season => season.Id == id && season.Kind == kind)?.Row.RefEventID ?? 0;
}
