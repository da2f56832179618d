/*
 * Fills one floor's row from the running tower manager, choosing by how the floor compares with
 * the current one. The owner sets floor first and then calls SetData, again whenever the climb
 * moves on.
 */
using Engine.UI;

namespace Game;

/// <summary>One level in the list beside a climb: what it has brought, or what the present one pays.</summary>
public sealed partial class UIChallengeTowerRewardSlotContainer : UIComponent
{
    public short floor;

    [Authored] private TextGraphic floorNumber_Txt = null!;
    [Authored] private Image rewardCostIcon_Img = null!;
    [Authored] private TextGraphic rewardCostValue_Txt = null!;
    [Authored] private Image rewardItemIcon_Img = null!;
    [Authored] private TextGraphic rewardItemValue_Txt = null!;
    [Authored] private SceneObject completeObj = null!;
    [Authored] private SceneObject presentObj = null!;

    public void SetData()
    {
        // Outside a tower the row keeps what it showed before.
        if (Level.Instance.Live()?.GetGameMgr<ChallengeTowerGameManager>() is not { } tower) return;
        floorNumber_Txt.Text = $"{floor}";
        completeObj.SetActive(tower.CompleteFloor >= floor);
        presentObj.SetActive(tower.CurrentFloor == floor);
        if (tower.CurrentFloor == floor)
        {
            TowerTexts.Show(rewardCostIcon_Img, rewardCostValue_Txt, rewardItemIcon_Img, rewardItemValue_Txt, tower.BaseReward, tower.RewardMultiply);
            return;
        }
        // Only floors below the current one are looked up. On floor 5, row 3 shows its recorded
        // first cost and first item, while row 7 has no record and passes no cost icon and amounts
        // of 0.
        var brought = tower.CurrentFloor > floor ? tower.GetRewardInfo(floor) : null;
        var (cost, item) = (brought?.costList?.FirstOrDefault(), brought?.consumeItems?.FirstOrDefault());
        TowerTexts.Show(rewardCostIcon_Img, rewardCostValue_Txt, cost is null ? null : Global.UIManager.GetCostIconSprite(cost.type), cost?.value ?? 0);
        TowerTexts.Show(rewardItemIcon_Img, rewardItemValue_Txt, Global.UIManager.GetIconSprite(item?.tbl_item?.IconName, true), item?.count ?? 0);
    }
}
