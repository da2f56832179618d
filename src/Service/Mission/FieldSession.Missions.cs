/*
 * Carries out a client's mission and achievement requests as deeds on the player, whose results go
 * to the return action. Taking a reward and changing a daily mission go through Today, which first
 * renews the missions in a deed of its own and then starts the second deed, telling it whether a
 * new day began. The other requests need no such news and take a single deed.
 */
namespace Service;

internal sealed partial class FieldSession
{
    /// <summary>
    /// Bounds the work of one request; ids past the first 200 distinct ones are left out without an
    /// error.
    /// </summary>
    private const int MostClaims = 200;

    public override void RefreshMission(Delegate_RefreshMission__out__ return_action__, Current current__) =>
        _player.Do(static deed => deed.Mine.Missions.Renew(), return_action__.Invoke);

    public override void RewardMission(eMissionType mission_type, int mission_id, int reward_index, Delegate_RewardMission__out__ return_action__, Current current__) =>
        Today(isNew => _player.Do(deed =>
        {
            // An id names a place, not the mission drawn for it, so after a renewal it would still
            // be found but mean another mission. Only daily ones all change with the day, so other
            // types go on.
            Need(!isNew || mission_type != eMissionType.Daily, eSERVER_ERROR.MISSION_INVALID_DATE);
            var reward = deed.Mine.Missions.Claim(mission_type, mission_id, reward_index);
            return deed.Mine.GiveFixed(eRewardReasonType.Mission, [reward], eSERVER_ERROR.MISSION_REWARD_OVERFLOW_COST);
        }, return_action__.Invoke));

    public override void ChangeDailyMission(short daily_mission_id, Delegate_ChangeDailyMission__out__ return_action__, Current current__) =>
        Today(isNew => _player.Do(deed =>
        {
            Need(!isNew, eSERVER_ERROR.MISSION_INVALID_DATE);
            deed.Mine.Missions.ChangeDaily(daily_mission_id);
            deed.Once(daily_mission_id);
        }, return_action__.Invoke));

    public override void ChangeRepeatMission(short daily_mission_id, Delegate_ChangeRepeatMission__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            deed.Mine.Missions.ChangeRepeated(daily_mission_id);
            deed.Once(daily_mission_id);
        }, return_action__.Invoke);

    public override void RefreshRepeatMission(short daily_mission_id, Delegate_RefreshRepeatMission__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.Missions.Refresh(daily_mission_id, s_tolerance), return_action__.Invoke);

    /// <summary>
    /// A null list counts as empty, and a repeated id is claimed once. ToList makes the lazy query
    /// run inside the deed; without it nothing would be claimed until somebody read the result.
    /// </summary>
    public override void AchievementCompleted(List<int> achievement_list, bool is_all_level_accept, Delegate_AchievementCompleted__out__ return_action__, Current current__) =>
        _player.Do(deed => (achievement_list ?? []).Distinct().Take(MostClaims).Select(id => deed.Mine.GiveFixed(
            eRewardReasonType.AchievementReward, deed.Mine.Achievements.Claim(id, is_all_level_accept), eSERVER_ERROR.ACHIEVEMENT_OVERFLOW_COST)).ToList(), return_action__.Invoke);

    /// <summary>Who asks for something of yesterday sees the missions of today before the answer.</summary>
    /// <param name="go">Hears whether the day is new.</param>
    private void Today(Action<bool> go)
    {
        var isNew = false;
        // The callback learns of the new day through the captured variable, not through its
        // argument, so the deed must have set it before go runs.
        _player.Do(deed => isNew = deed.Mine.Missions.Renew(), _ => go(isNew));
    }
}
