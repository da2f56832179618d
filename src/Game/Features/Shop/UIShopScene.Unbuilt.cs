namespace Game;

/// <summary>The shop.</summary>
public partial class UIShopScene : UIScene
{
    /// <summary>Opens the page on which a currency is sold.</summary>
    public void SelectGoods(eCostType costType) => Unbuilt.Tell();

    /// <summary>Whether the page in front sells this currency.</summary>
    public bool IsSelectedCostCategory(eCostType costType) => Unbuilt.Answer(false);

    public void SelectShopMenu(eCashShopCategoryType shopCategoryType_, int shopSubGroupId_) => Unbuilt.Tell();

    /// <summary>Opens the page of a product and scrolls there.</summary>
    public void SelectShopItem(eCashShopCategoryType shopCategoryType_, int id_) => Unbuilt.Tell();
}
