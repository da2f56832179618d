using Engine.UI;
using TBL.RewardTable;

namespace Game;

/// <summary>A line of a list of rewards: for what, what, and whether the player is there.</summary>
public sealed partial class UIPVPCrimsonRewardSlot : Component
{
    /// <summary>What does not fit any more is left out, titles first.</summary>
    private static readonly RewardKind[] s_order = [RewardKind.Item, RewardKind.Experience, RewardKind.Cost, RewardKind.ClassItem, RewardKind.Title];

    [Authored] private RewardItemSlot[] linkSlots = null!;
    [Authored] private TextGraphic linkRankingText = null!;
    [Authored] private SceneObject linkSelected = null!;
    [Authored] private SceneObject linkPassed = null!;

    public void Init(PvpReward reward)
    {
        linkRankingText.Text = reward.Heading;
        linkSelected.SetActive(reward.IsPresent);
        linkPassed.SetActive(reward.IsReached);
        SetReward(reward.Reward);
    }

    public void SetReward(int rewardID) => linkSlots.Show(FixedReward.Map_.TryGetValue(rewardID, out var row) ? row.Parts(DB.RecordHost.Player.class_type, s_order) : []);
}
