/*
 * Fills a row with an achievement's objective and the reward parts for the player's class, both
 * taken at the same level.
 */
using DB;
using Engine.UI;
using TBL.AchievementTable;
using TBL.RewardTable;
using UIExtension;

namespace Game;

/// <summary>An achievement and its reward without buttons. No screen shows it yet.</summary>
[Waiting("All lists show achievements with their buttons.")]
public sealed partial class UISimpleAchievementListItem : Component
{
    private const int Objective = 68400000;

    [Authored] private TextGraphic? txtAchievementName;
    [Authored] private RewardItemSlot[] rewardSlotList = [];

    public void Init(int achievementLevel, Achievement tblAchievement)
    {
        // The description is looked up first and then put into the Objective text as its argument.
        // A level outside the array gives the default value instead of an exception, as it does
        // for the reward.
        txtAchievementName.SetText(Objective, TextExtension.GetText(tblAchievement.ObjectiveDescription.ElementAtOrDefault(achievementLevel)));
        rewardSlotList.Show(FixedReward.Map_.GetValueOrDefault(tblAchievement.RewardID.ElementAtOrDefault(achievementLevel))
            ?.Parts(RecordHost.Player.class_type, RewardKind.Experience, RewardKind.Cost, RewardKind.Item, RewardKind.Title, RewardKind.ClassItem) ?? []);
    }
}
