/*
 * Fills the popup's two sets of reward places from the fixed reward of the selected quest group,
 * narrowed to the player's class. SelectGroup has to store the quest before UpdateReward runs,
 * since it is read here without a null check.
 */
using TBL.RewardTable;

namespace Game;

// What the quest gives. What finds no place is not shown.
public sealed partial class UIQuestViewerPopup
{
    /// <summary>Places for experience and currencies.</summary>
    [Authored] private UICostButton[] rewardGoodsList = [];

    /// <summary>Places for items, a title and a guardian.</summary>
    [Authored] private RewardItemSlot[] rewardSlotList = [];

    private void UpdateReward()
    {
        var parts = FixedReward.Map_.GetValueOrDefault(selectQuestInfo!.tblQuestGroup.RewardID);
        var type = DB.RecordHost.Player.class_type;
        var shown = 0;
        // With three places and two parts, shown ends at 2 and the loop below hides the third.
        // Without a reward row, parts is null, shown stays 0 and every place is hidden.
        foreach (var part in parts?.Parts(type, RewardKind.Experience, RewardKind.StylePoints, RewardKind.Cost) ?? [])
            if (shown < rewardGoodsList.Length) Fill(rewardGoodsList[shown++], part);
        for (; shown < rewardGoodsList.Length; shown++) rewardGoodsList[shown].Owner.SetActive(false);
        rewardSlotList.Show(parts?.Parts(type, RewardKind.Item, RewardKind.Title, RewardKind.ClassItem, RewardKind.Guardian) ?? []);
    }

    private static void Fill(UICostButton place, RewardPart part)
    {
        place.Owner.SetActive(true);
        // UpdateReward passes three kinds here, so what is neither Cost nor Experience is
        // StylePoints.
        if (part.Kind == RewardKind.Cost) place.costType = (eCostType)part.Id;
        else place.nonCostType = part.Kind == RewardKind.Experience ? eNonCostValueType.Exp : eNonCostValueType.StyleExp;
        place.costValue = part.Count;
    }
}
