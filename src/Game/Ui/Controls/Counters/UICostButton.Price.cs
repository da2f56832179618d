using DB;

namespace Game;

public partial class UICostButton
{
    private Color? _drawnColor;

    /// <summary>The colour that the price has got; none before there is one.</summary>
    private Color? _priceColor;

    /// <summary>Shows what something costs, in red while the player cannot pay.</summary>
    public void ShowPrice(eCostType type, long price)
    {
        costType = type;
        costValue = price;
        _drawnColor ??= _txtCostValue.Color;
        PaintPrice();
    }

    /// <summary>Whoever comes back from the shop may be able to pay now. A price that somebody else has painted since stays so.</summary>
    protected override void OnLateFrame()
    {
        if (_priceColor == _txtCostValue.Color) PaintPrice();
    }

    private void PaintPrice()
    {
        var enough = _drawnColor!.Value;
        var tooMuch = enough == Palette.Ink ? Palette.Debt : Palette.Danger;
        _priceColor = RecordHost.Player.GetCostType(_costType) < _costValue ? tooMuch : enough;
        SetCostValueColor(_priceColor.Value);
    }
}
