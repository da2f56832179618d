/*
 * Shows the present tower level with its reward, the sum of the climb so far, and a list of levels
 * that a tap folds out. The game manager calls SetRoomDataInfo when the intro has closed; that
 * fills the level's part and goes on to SetTotalRewardInfo, which ends by refreshing the list. The
 * result widget calls SetTotalRewardInfo alone before the next level. Both read the live
 * ChallengeTowerGameManager and change nothing without one.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>The present level and what it pays, and all that the climb has brought.</summary>
public sealed partial class ChallengeTowerBriefWidget : UIHUD
{
    [Authored] private TextGraphic roomName_Txt = null!;
    [Authored] private Image rewardCostIcon_Img = null!;
    [Authored] private TextGraphic rewardCostValue_Txt = null!;
    [Authored] private Image rewardItemIcon_Img = null!;
    [Authored] private TextGraphic rewardItemValue_Txt = null!;
    [Authored] private Image totalRewardCostIcon_Img = null!;
    [Authored] private TextGraphic totalRewardCostValue_Txt = null!;
    [Authored] private Image totalRewardItemIcon_Img = null!;
    [Authored] private TextGraphic totalRewardItemValue_Txt = null!;

    /// <summary>Every level with what it has brought, for who asks.</summary>
    [Authored] private SceneObject floors = null!;
    [Authored] private Transform floorList = null!;
    [Authored] private ScrollView floorScroll = null!;
    [Authored] private SceneObject more = null!;

    private static ChallengeTowerGameManager? Tower => Level.Instance.Live()?.GetGameMgr<ChallengeTowerGameManager>();

    public void SetRoomDataInfo()
    {
        if (Tower is not { } tower) return;
        roomName_Txt.SetText(TowerTexts.Floor, tower.CurrentFloor);
        TowerTexts.Show(rewardCostIcon_Img, rewardCostValue_Txt, rewardItemIcon_Img, rewardItemValue_Txt, tower.BaseReward, tower.RewardMultiply);
        SetTotalRewardInfo();
    }

    public void OnTapFloors()
    {
        floors.SetActive(!floors.ActiveSelf);
        // Reads the state just switched above, so this is seen only while the list is folded.
        more.SetActive(!floors.ActiveSelf);
        ShowFloors();
    }

    public void SetTotalRewardInfo()
    {
        if (Tower is not { } tower) return;
        tower.GetTotalRewardValue(out var experience, out var cost, out var items);
        // GetTotalRewardValue adds up only the first cost type and first item of this same
        // BaseReward, so the icons must be taken from those entries too.
        var type = tower.BaseReward?.CostType.FirstOrDefault() ?? eCostType.None;
        // There is one place for both, so experience hides money as soon as any has been won.
        if (experience > 0) TowerTexts.Show(totalRewardCostIcon_Img, totalRewardCostValue_Txt, Global.UIManager.GetNonCostIconSprite(eNonCostValueType.Exp), experience);
        else TowerTexts.Show(totalRewardCostIcon_Img, totalRewardCostValue_Txt, type == eCostType.None ? null : Global.UIManager.GetCostIconSprite(type), cost);
        var item = TBL.ItemTable.Item.Map_.GetValueOrDefault(tower.BaseReward?.ItemID.FirstOrDefault() ?? 0);
        TowerTexts.Show(totalRewardItemIcon_Img, totalRewardItemValue_Txt, Global.UIManager.GetIconSprite(item?.IconName, true), items);
        ShowFloors();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        GetComponent<Button>()?.OnClick.Set(OnTapFloors);
    }

    private void ShowFloors()
    {
        // A folded list is not filled; OnTapFloors comes here again once it is open.
        if (!floors.ActiveSelf) return;
        using (var rows = new PooledRows<UIChallengeTowerRewardSlotContainer>(floorList))
            foreach (var level in TBL.PveChallengeTower.Level.Array_.OrderBy(static level => level.Floor))
            {
                var row = rows.Next();
                row.floor = level.Floor;
                row.SetData();
            }
        // The present level in sight.
        var last = TBL.PveChallengeTower.Level.Array_.Length - 1;
        // Counts on rows sorted by floor and floors numbered from 1. With 11 levels, floor 1 gives
        // 1, floor 6 gives 0.5 and floor 11 gives 0. A single level is left out, since it would
        // divide by zero.
        if (last > 0) floorScroll.VerticalPosition = 1 - Math.Clamp((float)((Tower?.CurrentFloor ?? 1) - 1) / last, 0, 1);
    }
}
