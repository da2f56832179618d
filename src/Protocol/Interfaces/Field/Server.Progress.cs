/*
 * Declares the requests that move quests, missions, achievements, tutorials and popups forward.
 * Rewards come back as RewardInfo where a request has them; other requests return only the error.
 */
using System.Numerics;
using DB.game;
using OutGame;
using Shared;

namespace MultiGame;

/// <summary>Quests, missions and tutorials.</summary>
partial interface Server
{
    /// <summary>
    /// The accepted quest comes back as a row. QuestGroupAbandon returns none, so there the caller
    /// has only the questID to go by.
    /// </summary>
    eSERVER_ERROR QuestGroupAccept(int questID, Vector3 playerPosition, out t_quest out_t_quest);
    eSERVER_ERROR QuestGroupAbandon(int questID);
    eSERVER_ERROR QuestGroupAlarmOff(int questID, out t_quest out_t_quest);
    eSERVER_ERROR RequestQuestTaskCompleteAsync(int questID);

    eSERVER_ERROR RefreshMission();
    eSERVER_ERROR RewardMission(eMissionType mission_type, int mission_id, int reward_index, out RewardInfo out_reward_info);
    eSERVER_ERROR ChangeDailyMission(short daily_mission_id);
    /// <summary>
    /// The parameter is called daily_mission_id here too, although the request concerns a repeat
    /// mission.
    /// </summary>
    eSERVER_ERROR ChangeRepeatMission(short daily_mission_id);
    eSERVER_ERROR RefreshRepeatMission(short daily_mission_id);

    eSERVER_ERROR AchievementCompleted(List<int> achievement_list, bool is_all_level_accept, out List<RewardInfo> out_reward_info_list);

    [Waiting("The records of the character hold it.", For = "Game")]
    eSERVER_ERROR GetForceTutorial(out int tutorialID, out bool isCompleted);
    eSERVER_ERROR SetForceTutorial(int tutorialID, bool isCompleted);

    eSERVER_ERROR RegisterContentsPopupHistory(int contentsIndex);
    eSERVER_ERROR RegisterContentsPopupProgressing(int contentsIndex);
    /// <summary>
    /// Expects an index that RegisterContentsPopupProgressing has entered before.
    /// </summary>
    eSERVER_ERROR MoveContentsPopupProgressToHistory(int contentsIndex);
}
