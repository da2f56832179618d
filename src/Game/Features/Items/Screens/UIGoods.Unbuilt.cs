namespace Game;

/// <summary>How much of a currency the player holds.</summary>
public partial class UIGoods : Component
{
    public Action<eCostType>? OnClickCallback { get; set; }

    public void Init(eCostType costType) => Unbuilt.Tell();
}
