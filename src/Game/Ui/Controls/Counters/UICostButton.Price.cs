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
        var enough = _drawnColor ??= _txtCostValue.Color;
        var tooMuch = enough == Palette.Ink ? Palette.Debt : Palette.Danger;
        SetCostValueColor(RecordHost.Player.GetCostType(type) < price ? tooMuch : enough);
    }
}
