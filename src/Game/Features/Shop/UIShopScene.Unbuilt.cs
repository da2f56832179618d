namespace Game;

/// <summary>The shop.</summary>
public partial class UIShopScene : UIScene
{
    /// <summary>Opens the page on which a currency is sold.</summary>
    public void SelectGoods(eCostType costType) => Unbuilt.Tell();

    /// <summary>Whether the page in front sells this currency.</summary>
    public bool IsSelectedCostCategory(eCostType costType) => Unbuilt.Answer(false);
}
