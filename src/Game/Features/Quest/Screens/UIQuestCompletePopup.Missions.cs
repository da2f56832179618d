/*
 * Lets the quest window also show what a mission gave. Init looks up the mission's row by type and
 * hands its text, amount and reward id to ShowMission, which fills the name, the first line and
 * the reward. A row that is not found still gives a window, with zeros in place of its values.
 */
using OutGame;
using TBL.Mission;
using UIExtension;

namespace Game;

// What a mission has given.
public sealed partial class UIQuestCompletePopup
{
    private const int MissionCompleted = 46000170;
    private const int Daily = 46000180, Weekly = 46000190, Monthly = 46000200, Repeated = 46000205, MissionsOfMonth = 46000040;

    /// <summary>Shows at once what a mission gave.</summary>
    /// <param name="rewardIndex_">The step of the month's mission; of others 0.</param>
    public void Init(eMissionType missionType_, int missionID_, int rewardIndex_, RewardInfo out_reward_info_)
    {
        _reward_info = out_reward_info_;
        // Lines left from an earlier use are hidden first; Fill switches the first one on again.
        foreach (var line in _content) line.Owner.SetActive(false);
        _textTitleType.SetText(MissionCompleted);
        switch (missionType_)
        {
            case eMissionType.Daily:
                var daily = DailyMissionList.Map_.GetValueOrDefault(missionID_);
                ShowMission(Daily, TextExtension.GetText(daily?.MissionDescription ?? 0), daily?.Quantity, daily?.RewardID);
                break;
            case eMissionType.Weekly:
                var weekly = WeeklyMission.Map_.GetValueOrDefault(missionID_);
                // The weekly text takes the amount as an argument, unlike the daily and repeated
                // ones.
                ShowMission(Weekly, TextExtension.GetText(weekly?.MissionDescription ?? 0, weekly?.Quantity ?? 0), weekly?.Quantity, weekly?.RewardID);
                break;
            case eMissionType.Monthly:
                var monthly = MonthlyMission.Map_.GetValueOrDefault(missionID_);
                // The step picks amount and reward at the same position in two lists; a step
                // beyond a list gives 0.
                ShowMission(Monthly, TextExtension.GetText(MissionsOfMonth), monthly?.Quantity.ElementAtOrDefault(rewardIndex_), monthly?.RewardID.ElementAtOrDefault(rewardIndex_));
                break;
            case eMissionType.Repeat:
                var repeated = RepeatMissionList.Map_.GetValueOrDefault(missionID_);
                ShowMission(Repeated, TextExtension.GetText(repeated?.MissionDescription ?? 0), repeated?.Quantity, repeated?.RewardID);
                break;
        }
    }

    private void ShowMission(int kind, string description, int? quantity, int? reward)
    {
        ShowName(TextExtension.GetText(kind), eQuestType.Main);
        // An amount of 5 reads "5 / 5"; a missing one becomes 0, which Fill shows as "1 / 1".
        if (_content is [var line, ..]) line.Fill(description, quantity ?? 0);
        _SetReward(reward ?? 0);
    }
}
