using DB;

namespace Game;

public partial class UICostButton
{
    private Color? _drawnColor;

    /// <summary>Shows what something costs, in red while the player cannot pay.</summary>
    public void ShowPrice(eCostType type, long price)
    {
        costType = type;
        costValue = price;
        _drawnColor ??= _txtCostValue.Live()?.Color;
        SetCostValueColor(RecordHost.Player.GetCostType(type) < price ? Const.UIColor.Red_NotEnoughValue : _drawnColor ?? Palette.Ink);
    }
}
