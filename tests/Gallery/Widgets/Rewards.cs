/*
 * Fills the common reward popup with 1200 gold and items 1 to 8, each in an amount equal to its
 * id: item 3 comes three times.
 */
using Game;
using TBL.Shop;

namespace Gallery.Widgets;

[Exhibit("rewards", "What the player was given")]
internal static class Rewards
{
    public static void Build(Stage stage)
    {
        if (Client.Start(stage).OpenUI<UICommonRewardPopup>(false) is not { } popup) return;
        var reward = new ShopRewardInfo();
        reward.AddCost(eCostType.Gold, 1200);
        for (var item = 1; item < 9; item++) reward.AddItem(item, item);
        popup.InitRewardList(reward, 1);
    }
}
