/*
 * Answers what a client asks about events, their rankings and attendance. A claim runs as one deed
 * of the player: Events or Attendance checks and books it and returns the number of a reward,
 * which is then given in the same deed. GetEventRankingList only reads, and answers without a
 * deed.
 */
using DB.account;
using DB.game.ranking;

namespace Service;

internal sealed partial class FieldSession
{
    /// <summary>Begins anew what belongs to earlier seasons before it tells of the present ones.</summary>
    public override void RequestEventsList(Delegate_RequestEventsList__out__ return_action__, Current current__)
    {
        // Settling opens deeds of its own through the service, so it is done before the player's
        // deed begins and not within it.
        EventRankings.Settle(Service);
        _player.Do(deed =>
        {
            // Changes the character's records, so it needs the deed. The list below does not
            // depend on it, as it comes from the tables and the time alone.
            deed.Mine.Events.Renew();
            return EventSeason.At(deed.Now).Select(season => season.Describe(Service.WebAddress, _player.Language)).ToList();
        }, (code, list) => return_action__(code, list ?? new List<t_event_manage_info>()));
    }

    /// <summary>
    /// The claim is the argument of Give and so runs first: if it is refused, nothing is given. The
    /// other event claims work the same way.
    /// </summary>
    public override void EventAttendanceReward(EventId event_manage_info_id, int seasonal_attendance_reward_id, Delegate_EventAttendanceReward__out__ return_action__, Current current__) =>
        _player.Do(deed => Give(deed, deed.Mine.Events.ClaimAttendance(event_manage_info_id, seasonal_attendance_reward_id)), return_action__.Invoke);

    public override void EventPlayTimeReward(EventId event_manage_info_id, int seasonal_playtime_reward_id, Delegate_EventPlayTimeReward__out__ return_action__, Current current__) =>
        _player.Do(deed => Give(deed, deed.Mine.Events.ClaimPlayTime(event_manage_info_id, seasonal_playtime_reward_id)), return_action__.Invoke);

    public override void EventChargingCashReward(EventId event_manage_info_id, int cumulative_charging_reward_id, Delegate_EventChargingCashReward__out__ return_action__, Current current__) =>
        _player.Do(deed => Give(deed, deed.Mine.Events.ClaimCharging(event_manage_info_id, cumulative_charging_reward_id)), return_action__.Invoke);

    public override void EventFirstPurchaseReward(EventId event_manage_info_id, Delegate_EventFirstPurchaseReward__out__ return_action__, Current current__) =>
        _player.Do(deed => Give(deed, deed.Mine.Events.ClaimFirstPurchase(event_manage_info_id)), return_action__.Invoke);

    public override void EventLevelUpPackageReward(EventId event_manage_info_id, int default_level_up_package_reward_id, Delegate_EventLevelUpPackageReward__out__ return_action__, Current current__) =>
        _player.Do(deed => Give(deed, deed.Mine.Events.ClaimLevelUp(event_manage_info_id, default_level_up_package_reward_id)), return_action__.Invoke);

    public override void GetEventRankingList(Delegate_GetEventRankingList__out__ return_action__, Current current__)
    {
        // A season that is over no longer shows here, even if its record still waits to be
        // settled.
        var seasons = Array.FindAll(EventSeason.At(Service.Now), static season => season.Kind == eEventRewardType.SeasonalChargingRanking);
        // The rankings of several seasons follow each other in one list. Ranks start at 1 again in
        // each, and event_id tells them apart.
        List<t_event_ranking> ranking = [.. seasons.SelectMany(season => EventRankings.Rank(Service, season, Service.Now))];
        // Sent apart, because a character beyond the last listed rank would not find itself in the
        // ranking. Seasons in which it has no record add nothing.
        List<t_event_record> own = [.. seasons.Select(season => EventRankings.Find(Service, season, Me.Uid)).OfType<t_event_record>()];
        return_action__(eSERVER_ERROR.SUCCESS, ranking.Sent(), own.Sent());
    }

    public override void RefreshAttendance(Delegate_RefreshAttendance__out__ return_action__, Current current__) =>
        _player.Do(static deed => deed.Mine.Attendance.Renew(), return_action__.Invoke);

    public override void AttendanceReward(int reward_index, Delegate_AttendanceReward__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            // This attendance is kept by the Attendance class, apart from the seasonal attendance
            // event, and its rewards are given for a reason of their own.
            deed.Mine.GiveFixed(eRewardReasonType.Attendance, [deed.Mine.Attendance.Claim(reward_index)], eSERVER_ERROR.ATTENDANCE_REWARD_OVERFLOW_COST);
        }, return_action__.Invoke);

    private static OutGame.RewardInfo Give(Deed deed, int reward) => deed.Mine.GiveFixed(eRewardReasonType.Event, [reward], eSERVER_ERROR.ATTENDANCE_REWARD_OVERFLOW_COST);
}
