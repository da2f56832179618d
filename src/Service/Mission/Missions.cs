/*
 * Keeps a character's daily, weekly, monthly and repeated missions in its t_mission_info, where
 * parallel arrays share an index, the slot, for each place. Renew deals what is due by date, Count
 * raises progress, and Claim checks it, marks the reward as taken and returns its number for the
 * caller to give. Claiming a daily or weekly mission calls Count again, which moves on the
 * missions that ask for other missions. Changes and refreshes deal anew through Draw. Renew has to
 * come before Count and Claim, because neither looks at the date.
 */
using DB;
using DB.game;
using TBL.Mission;

namespace Service;

/// <summary>
/// The missions of a character. Each day, week and month begins anew when somebody first asks in it, so nothing has to happen at
/// midnight. A mission counts for others when its reward is taken.
/// </summary>
internal sealed class Missions(Deed deed, Hand hand)
{
    /// <summary>
    /// The character's own row, which all methods here change in place. Hand.Missions makes a new
    /// object at each access, so whatever must last belongs in this row and not in a field of this
    /// class.
    /// </summary>
    private readonly t_mission_info _held = hand.Tables.mission_info;

    /// <summary>False before a character has been in the world.</summary>
    public bool HaveBegun => _held.last_update_date != default;

    /// <summary>Begins what is due, and fills places whose missions no longer exist.</summary>
    /// <returns>Whether the client still shows those of an earlier day.</returns>
    public bool Renew()
    {
        // The old date has to be read before the next line overwrites it, since every test for a
        // new day, week or month below compares with it.
        var (last, now) = (_held.last_update_date.Date, deed.Now.Date);
        if (last != now) _held.last_update_date = deed.Now;
        foreach (var (slot, place) in DailyMission.Array_.Take(_held.daily_mission_id.Length).Index())
            if (last != now || !DailyMissionList.Map_.ContainsKey(_held.daily_mission_list_id[slot])) DealDaily(slot, place);
        // Repeated missions outlive the day with their progress; only a mission that is gone from
        // the table is replaced here.
        foreach (var (slot, place) in RepeatMission.Array_.Take(_held.repeat_mission_id.Length).Index())
            if (!RepeatMissionList.Map_.ContainsKey(_held.repeat_mission_list_id[slot])) DealRepeated(slot, place);
        foreach (var (slot, mission) in WeeklyMission.Array_.Take(_held.weekly_mission_id.Length).Index())
            if (MondayOf(last) != MondayOf(now) || _held.weekly_mission_id[slot] != mission.WeeklyMissionID)
                (_held.weekly_mission_id[slot], _held.weekly_mission_progress_count[slot], _held.is_reward_weekly[slot]) = (mission.WeeklyMissionID, 0, false);
        // Only the first row of the table is the month's mission. The year is compared too, or a
        // character who returns after exactly twelve months would keep the old progress.
        if (MonthlyMission.Array_ is [var month, ..] && ((last.Year, last.Month) != (now.Year, now.Month) || _held.monthly_mission_id != month.MonthlyMissionID))
            (_held.monthly_mission_id, _held.monthly_mission_progress_count, _held.reward_monthly_index) = (month.MonthlyMissionID, 0, 0);
        return last != now;
    }

    /// <summary>
    /// One loop over the daily slots serves three kinds, so the weekly and repeated arrays must be
    /// at least as long as the daily one.
    /// </summary>
    public void Count(eMissionObjectType what, long count = 1, params ReadOnlySpan<int> facts)
    {
        // A place without a mission yields a default task whose Wanted is null, on which Means
        // would fail, so an event of no kind must not get that far.
        if (what == eMissionObjectType.NONE) return;
        for (var slot = 0; slot < _held.daily_mission_id.Length; slot++)
        {
            Count(Daily(slot), _held.is_reward_daily[slot], ref _held.daily_mission_progress_count[slot], what, count, facts);
            Count(Weekly(slot), _held.is_reward_weekly[slot], ref _held.weekly_mission_progress_count[slot], what, count, facts);
            Count(Repeated(slot), _held.is_reward_repeat[slot], ref _held.repeat_mission_progress_count[slot], what, count, facts);
        }
        // Not capped, unlike the others, because one total is measured against several steps. The
        // facts play no part here.
        if (MonthlyMission.Map_.GetValueOrDefault(_held.monthly_mission_id)?.MissionObjectiveType == what) _held.monthly_mission_progress_count += (int)count;
    }

    /// <summary>Notes that a mission's reward is taken.</summary>
    /// <param name="step">Of the month's mission; its rewards come one after the other.</param>
    /// <returns>The number of the reward.</returns>
    public int Claim(eMissionType type, int id, int step) => type switch
    {
        eMissionType.Daily => ClaimDaily(SlotOf(_held.daily_mission_id, id)),
        eMissionType.Weekly => ClaimWeekly(SlotOf(_held.weekly_mission_id, id)),
        eMissionType.Monthly => ClaimMonthly(Need(_held.monthly_mission_id == id ? MonthlyMission.Map_.GetValueOrDefault(id) : null, eSERVER_ERROR.MISSION_NOT_EXIST_MISSION_ID), step),
        eMissionType.Repeat => ClaimRepeated(SlotOf(_held.repeat_mission_id, id)),
        _ => throw new Refusal(eSERVER_ERROR.MISSION_NOT_EXIST_MISSION_ID),
    };

    /// <summary>Deals another mission for a price.</summary>
    public void ChangeDaily(int id)
    {
        var slot = SlotOf(_held.daily_mission_id, id);
        // The slot found among the held ids also indexes the table, because Renew fills slot n
        // from row n.
        var place = DailyMission.Array_[slot];
        Need(!_held.is_reward_daily[slot], eSERVER_ERROR.MISSION_ALREADY_REWARDED);
        Pay(place.MissionGroup, eSERVER_ERROR.MISSION_NEED_MORE_CHANGE_DAILY_MISSON);
        var earlier = _held.daily_mission_list_id[slot];
        DealDaily(slot, place);
        // Draw may return the same mission when no other suits: if only 7 suits and 7 is held, 7
        // comes back and the change is refused.
        Need(_held.daily_mission_list_id[slot] != earlier, eSERVER_ERROR.MISSION_NEED_MORE_CHANGE_DAILY_MISSON);
    }

    /// <inheritdoc cref="ChangeDaily"/>
    public void ChangeRepeated(int id)
    {
        var slot = SlotOf(_held.repeat_mission_id, id);
        // Read before dealing, because the price depends on the mission that is given up and the
        // check at the end compares with it.
        var earlier = _held.repeat_mission_list_id[slot];
        Need(!_held.is_reward_repeat[slot], eSERVER_ERROR.MISSION_NO_CHANGE_WHEN_WAIT_TIME);
        Pay(RepeatMissionList.Map_.GetValueOrDefault(earlier)?.ChangeCostType ?? default, eSERVER_ERROR.MISSION_NEED_MORE_CHANGE_REPEAT_MISSON);
        DealRepeated(slot, RepeatMission.Array_[slot]);
        Need(_held.repeat_mission_list_id[slot] != earlier, eSERVER_ERROR.MISSION_NEED_MORE_CHANGE_REPEAT_MISSON);
    }

    /// <summary>Deals the next mission once the place has rested since its last reward.</summary>
    /// <param name="tolerance">Clients count the time themselves.</param>
    public void Refresh(int id, TimeSpan tolerance)
    {
        var slot = SlotOf(_held.repeat_mission_id, id);
        // Dealing clears this flag, so a second request for the same rest ends here and changes
        // nothing.
        if (!_held.is_reward_repeat[slot]) return;
        var rest = RepeatMissionList.Map_.GetValueOrDefault(_held.repeat_mission_list_id[slot])?.RepeatTime ?? 0;
        // With a reward taken at 12:00:00, a rest of 600 seconds and a tolerance of 5, this passes
        // from 12:09:55 on.
        Need(_held.repeat_last_reward_time[slot].AddSeconds(rest) <= deed.Now + tolerance, eSERVER_ERROR.MISSION_NO_CHANGE_WHEN_WAIT_TIME);
        DealRepeated(slot, RepeatMission.Array_[slot]);
    }

    private static void Count(MissionTask task, bool isClaimed, ref int progress, eMissionObjectType what, long count, ReadOnlySpan<int> facts)
    {
        // The sum is a long and is capped before the cast, so a large count cannot overflow: 8 of
        // 10 plus 5 gives 10. Claimed missions stand still.
        if (!isClaimed && task.Kind == what && task.Means(facts)) progress = (int)Math.Min(progress + count, task.Quantity);
    }

    /// <summary>
    /// DayOfWeek is 0 on Sunday, so Sunday goes back (0 + 6) % 7 = 6 days and Monday (1 + 6) % 7 =
    /// 0.
    /// </summary>
    private static DateTime MondayOf(DateTime day) => day == default ? day : day.AddDays(-(((int)day.DayOfWeek + 6) % 7));

    private static int SlotOf(int[] missions, int id)
    {
        // An unfilled slot can hold 0, which an id of 0 would otherwise find.
        var slot = id > 0 ? Array.IndexOf(missions, id) : -1;
        Need(slot >= 0, eSERVER_ERROR.MISSION_NOT_EXIST_MISSION_ID);
        return slot;
    }

    private static void Claim(MissionTask task, int progress, ref bool isClaimed)
    {
        Need(!isClaimed, eSERVER_ERROR.MISSION_ALREADY_REWARDED);
        // A place without a mission has quantity 0, which progress 0 would satisfy. Refusing it
        // here also lets the callers index the table afterwards without a missing key.
        Need(task.Quantity > 0 && progress >= task.Quantity, eSERVER_ERROR.MISSION_NEED_MORE_COUNT);
        isClaimed = true;
    }

    private MissionTask Daily(int slot) => MissionTask.Of(DailyMissionList.Map_.GetValueOrDefault(_held.daily_mission_list_id[slot]));

    private MissionTask Weekly(int slot) => MissionTask.Of(WeeklyMission.Map_.GetValueOrDefault(_held.weekly_mission_id[slot]));

    private MissionTask Repeated(int slot) => MissionTask.Of(RepeatMissionList.Map_.GetValueOrDefault(_held.repeat_mission_list_id[slot]));

    private int ClaimDaily(int slot)
    {
        // Marks the mission as claimed before anything is counted, so that its own claim cannot
        // move it on.
        Claim(Daily(slot), _held.daily_mission_progress_count[slot], ref _held.is_reward_daily[slot]);
        var mission = DailyMissionList.Map_[_held.daily_mission_list_id[slot]];
        Count(mission.MissionGroup switch
        {
            eDailyMissionGroup.Field => eMissionObjectType.Mission_WeeklyField,
            eDailyMissionGroup.Dungeon => eMissionObjectType.Mission_WeeklyDungeon,
            eDailyMissionGroup.Contents => eMissionObjectType.Mission_WeeklyContents,
            _ => eMissionObjectType.Mission_Daily_Clear_Count,
        });
        // A Field mission counts as Mission_WeeklyField and as Mission_Daily_Clear; one of the
        // group DailyMissionClear counts only as Mission_Daily_Clear_Count, so it does not add to
        // the daily clears itself.
        if (mission.MissionGroup != eDailyMissionGroup.DailyMissionClear) Count(eMissionObjectType.Mission_Daily_Clear);
        return mission.RewardID;
    }

    private int ClaimWeekly(int slot)
    {
        Claim(Weekly(slot), _held.weekly_mission_progress_count[slot], ref _held.is_reward_weekly[slot]);
        var mission = WeeklyMission.Map_[_held.weekly_mission_id[slot]];
        if (mission.MissionObjectiveType != eMissionObjectType.Mission_WeeklyClear) Count(eMissionObjectType.Mission_WeeklyClear);
        return mission.RewardID;
    }

    private int ClaimMonthly(MonthlyMission month, int step)
    {
        // With two rewards taken the index is 2: step 1 is already rewarded, step 3 is invalid,
        // and step 2 needs the total to reach Quantity[2]. Taking a reward uses up no progress.
        Need(step >= _held.reward_monthly_index, eSERVER_ERROR.MISSION_ALREADY_REWARDED);
        Need(step == _held.reward_monthly_index && step < month.Quantity.Length, eSERVER_ERROR.MISSION_INVALID_REWARD_INDEX);
        Need(_held.monthly_mission_progress_count >= month.Quantity[step], eSERVER_ERROR.MISSION_NEED_MORE_COUNT);
        _held.reward_monthly_index++;
        return month.RewardID[step];
    }

    private int ClaimRepeated(int slot)
    {
        Claim(Repeated(slot), _held.repeat_mission_progress_count[slot], ref _held.is_reward_repeat[slot]);
        // The rest that Refresh checks runs from this moment; until then the place keeps its
        // claimed mission.
        _held.repeat_last_reward_time[slot] = deed.Now;
        return RepeatMissionList.Map_[_held.repeat_mission_list_id[slot]].RewardID;
    }

    private void Pay(eDailyMissionGroup group, eSERVER_ERROR otherwise)
    {
        var price = Need(Array.Find(DailyChangeCost.Array_, row => row.MissionGroup == group), otherwise);
        hand.Pay(price.ChangeCostType, price.ChangeCost);
    }

    private void DealDaily(int slot, DailyMission place)
    {
        _held.daily_mission_id[slot] = place.DailyMissionID;
        // Draw sees the whole array, this slot's present mission included, so it avoids both that
        // one and those in other places. Each result is stored at once, so the next draw avoids it
        // too.
        _held.daily_mission_list_id[slot] = Draw(_held.daily_mission_list_id, DailyMissionList.Array_
            .Where(row => row.MissionGroup == place.MissionGroup && Suits(row.Min_Level, row.WorldMapID))
            .ToLookup(row => IsOutgrown(row.Max_Level), static row => row.DailyMissionListID));
        (_held.daily_mission_progress_count[slot], _held.is_reward_daily[slot]) = (0, false);
    }

    private void DealRepeated(int slot, RepeatMission place)
    {
        _held.repeat_mission_id[slot] = place.RepeatMissionID;
        _held.repeat_mission_list_id[slot] = Draw(_held.repeat_mission_list_id, RepeatMissionList.Array_
            .Where(row => Suits(row.Min_Level, row.WorldMapID)).ToLookup(row => IsOutgrown(row.Max_Level), static row => row.RepeatMissionID));
        (_held.repeat_mission_progress_count[slot], _held.is_reward_repeat[slot]) = (0, false);
    }

    /// <summary>Nobody is sent to where he cannot go.</summary>
    private bool Suits(int lowest, int zone) => lowest <= hand.Tables.character.level && (zone <= 0 || SharedProcess.IsOpenZone(hand.Tables, zone));

    /// <summary>
    /// The highest level still belongs to the range: with 20, a character of level 20 has not
    /// outgrown it, one of 21 has.
    /// </summary>
    private bool IsOutgrown(int highest) => highest < hand.Tables.character.level;

    /// <summary>One of those that the character does not have, as long as there are others.</summary>
    /// <param name="suitable">By whether the character has outgrown them. Who is far ahead of the story finds only such ones where he can go.</param>
    private int Draw(int[] held, ILookup<bool, int> suitable)
    {
        // If 3, 5 and 8 suit and 3 and 5 are held, 8 is drawn; if all three are held, any of them
        // may come. Outgrown missions are used only when no others suit, and 0 means that nothing
        // was found.
        var all = (suitable.Contains(false) ? suitable[false] : suitable[true]).ToArray();
        var others = all.Except(held).ToArray();
        var drawn = others.Length > 0 ? others : all;
        return drawn.Length > 0 ? drawn[deed.Random.Next(drawn.Length)] : 0;
    }
}
