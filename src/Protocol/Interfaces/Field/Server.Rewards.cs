/*
 * Declares the requests that collect rewards for events, attendance, collections and levels, and
 * the one that sets a title. Event rewards come back as RewardInfo, while the others return only
 * the error, so their gain has to reach the client by another message.
 */
using DB.account;
using OutGame;
using Shared;

namespace MultiGame;

/// <summary>Rewards for attendance, events, titles and collections.</summary>
partial interface Server
{
    eSERVER_ERROR RequestEventsList(out List<t_event_manage_info> event_list);
    /// <summary>
    /// Takes two ids, the event and the reward within it; EventFirstPurchaseReward needs the event
    /// alone.
    /// </summary>
    eSERVER_ERROR EventAttendanceReward(EventId event_manage_info_id, int seasonal_attendance_reward_id, out RewardInfo out_reward_info);
    eSERVER_ERROR EventChargingCashReward(EventId event_manage_info_id, int cumulative_charging_reward_id, out RewardInfo out_reward_info);
    eSERVER_ERROR EventFirstPurchaseReward(EventId event_manage_info_id, out RewardInfo out_reward_info);
    eSERVER_ERROR EventLevelUpPackageReward(EventId event_manage_info_id, int default_level_up_package_reward_id,
        out RewardInfo out_reward_info);
    eSERVER_ERROR EventPlayTimeReward(EventId event_manage_info_id, int seasonal_playtime_reward_id, out RewardInfo out_reward_info);

    eSERVER_ERROR RefreshAttendance();
    eSERVER_ERROR AttendanceReward(int reward_index);

    /// <summary>
    /// Collects one reward, picked by the entry and its place in the array; ItemDictionaryRewardAll
    /// needs neither.
    /// </summary>
    eSERVER_ERROR ItemDictionaryReward(int itemDictionaryID, int arrayIndex);
    eSERVER_ERROR ItemDictionaryGroupReward(int itemDictionaryID);
    eSERVER_ERROR ItemDictionaryRewardAll();
    /// <summary>
    /// The same monster has separate rewards for hard and normal, so isHard is part of the choice.
    /// </summary>
    eSERVER_ERROR BossDictionaryReward(int monsterID, bool isHard, int rewardLevel);
    eSERVER_ERROR StyleUpgradeReward(short nextStyleLevel);

    eSERVER_ERROR SetTitle(short titleID);
    eSERVER_ERROR VIPLevelReward(byte vipLevel);
}
