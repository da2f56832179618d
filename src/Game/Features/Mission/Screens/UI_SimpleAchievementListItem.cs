/*
 * Shows the first step of an achievement, its reward, and whether that is taken, waiting or not
 * yet earned. Init stores the id on which UpdateButtonState and the click both rely, and the
 * tooltip calls UpdateButtonState again when the achievement changes. Taking the reward is left to
 * onGetRewardCallback.
 */
using DB;
using Engine.UI;
using TBL.AchievementTable;
using TBL.RewardTable;
using UIExtension;

namespace Game;

/// <summary>An achievement in the list of its group: its first step, and whether the reward can be taken.</summary>
public sealed partial class UI_SimpleAchievementListItem : Component
{
    [Authored] private TextGraphic? txtAchievementName;
    [Authored] private Button? btnComplete;
    [Authored] private Button? btnLackOfConditions;
    [Authored] private Button? btnAlreadyReward;
    [Authored] private RewardItemSlot[] rewardSlotList = [];

    public Action<int>? onGetRewardCallback { get; set; }

    public int achievementID { get; private set; }

    public void Init(Achievement tblAchievement, int achievement_level)
    {
        achievementID = tblAchievement.AchievementID;
        // This is the first description whatever the level, while the reward follows
        // achievement_level. The tooltip passes 0, so both belong to the first step.
        txtAchievementName.SetText(tblAchievement.ObjectiveDescription.FirstOrDefault());
        foreach (var slot in rewardSlotList) slot.ShowEllipsisItemName(false);
        rewardSlotList.Show(FixedReward.Map_.GetValueOrDefault(tblAchievement.RewardID.ElementAtOrDefault(achievement_level))
            ?.Parts(RecordHost.Player.class_type, RewardKind.Experience, RewardKind.Cost, RewardKind.Item, RewardKind.Title, RewardKind.ClassItem) ?? []);
        UpdateButtonState();
    }

    public void UpdateButtonState()
    {
        var (isTaken, waits) = (AchievementRewards.IsFirstTaken(achievementID), AchievementRewards.DoesFirstWait(achievementID));
        btnAlreadyReward.Show(isTaken);
        btnComplete.Show(waits);
        btnLackOfConditions.Show(!isTaken && !waits);
    }

    protected override void OnStarted()
    {
        // Callback and id are read at the click, so a row filled again for another achievement
        // needs no new handler.
        if (btnComplete) btnComplete.OnClick.Set(() => onGetRewardCallback?.Invoke(achievementID));
    }
}
