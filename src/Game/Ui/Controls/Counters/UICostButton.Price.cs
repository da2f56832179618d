using DB;

namespace Game;

public partial class UICostButton
{
    /// <summary>Shows what something costs, in red while the player cannot pay.</summary>
    public void ShowPrice(eCostType type, long price)
    {
        costType = type;
        costValue = price;
        SetCostValueColor(RecordHost.Player.GetCostType(type) < price ? Const.UIColor.Red_NotEnoughValue : Color.White);
    }
}
