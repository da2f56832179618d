/*
 * Keeps the currency, the amount and the other kind of value behind properties that redraw the
 * icon or the text only when the value changes. ShowPrice sets the currency and the amount through
 * them, then colours the amount by what the player owns. A click on the inner button is handed to
 * the owner through onClickCallBack.
 */
using System.Globalization;
using Engine.UI;
using TBL.CostTable;
using UIExtension;

namespace Game;

/// <summary>A price or a reward: the icon of a currency, its name and an amount, perhaps to be clicked.</summary>
public sealed partial class UICostButton : UIComponent
{
    [Authored] private Image _imgCostIcon = null!;
    [Waiting("The sign says which money it is.")]
    [Authored] private TextGraphic? _txtCostName;
    [Authored] private TextGraphic _txtCostValue = null!;
    [Authored] private QXButton _button = null!;
    private long _costValue;
    private eCostType _costType;
    private eNonCostValueType _nonCostType;

    public Action<UICostButton>? onClickCallBack { get; set; }

    public eCostType costType
    {
        get => _costType;
        set
        {
            if (_costType == value) return;
            _costType = value;
            _imgCostIcon.Sprite = Global.UIManager.GetCostIconSprite(value);
            // The name changes only where there is a label and the cost table has a row for the
            // currency; otherwise the old text stays.
            if (_txtCostName && Cost.Map_.TryGetValue(value, out var row)) _txtCostName.Text = TextExtension.GetText(row.Name);
        }
    }

    /// <summary>What is shown instead of a currency.</summary>
    public eNonCostValueType nonCostType
    {
        get => _nonCostType;
        set
        {
            if (_nonCostType == value) return;
            _nonCostType = value;
            _imgCostIcon.Sprite = Global.UIManager.GetNonCostIconSprite(value);
        }
    }

    public long costValue
    {
        get => _costValue;
        set
        {
            if (_costValue == value) return;
            _costValue = value;
            SetCostValueText(value.ToString("n0", CultureInfo.InvariantCulture));
        }
    }

    public void ShowTooltip()
    {
        // A currency goes before the other kind, so the experience tooltip opens only while the
        // currency is None.
        if (_costType != eCostType.None) Global.UIManager.OpenItemTooltip(Transform.Position, _costType);
        else if (_nonCostType == eNonCostValueType.Exp) Global.UIManager.OpenEXPTooltip(Transform.Position);
    }

    /// <summary>For amounts that the owner formats.</summary>
    public void SetCostValueText(string str)
    {
        // The stored amount stays as it was, so ShowPrice still compares that one with what the
        // player owns.
        _txtCostValue.Text = str;
    }

    public void SetCostValueColor(Color color)
    {
        // OnLateFrame repaints only while the label has the colour that PaintPrice gave it last,
        // so a different colour set here holds until the next ShowPrice.
        _txtCostValue.Color = color;
    }

    public void ActiveCostImage(bool isActive) => _imgCostIcon.Show(isActive);

    protected override void OnCreated()
    {
        // The callback is read at the click, so the owner may set or replace it after creation.
        _button.OnClick.Set(() => onClickCallBack?.Invoke(this));
    }
}
