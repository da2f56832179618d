/*
 * Collects changes in its setters and draws them in UpdateValue, with Enabled as the mark that
 * something is still to be drawn. A setter stores the value and enables the component, OnEnabled
 * calls UpdateValue, and that disables it again. The callbacks for the number and the limit run in
 * the setters, only on a real change, and do not wait for the drawing.
 */
using System.Globalization;
using Engine.UI;

namespace Game;

/// <summary>Shows a number, its limit or both, in another colour when the number is past the limit. It is enabled only until it has shown a change.</summary>
public sealed partial class UINumberValue : UIComponent
{
    public TextGraphic? txtValue;

    [Authored] private Color _normalColor = Color.White;
    [Authored] private Color _overflowColor = Color.White;

    /// <summary>Being below the limit counts instead, as for what a price asks.</summary>
    [Authored] private bool _inverse;

    /// <summary>Never shows more than the limit.</summary>
    [Authored] private bool _clampLimitValue;
    [Authored] private OverflowColorType _overflowColorType;
    [Authored] private ValueDisplayType _displayType;
    [Authored] private PrefixType _prefixType = PrefixType.None;
    [Authored] private long _value;
    [Authored] private long _limitValue;

    /// <summary>Follows the number, whatever its name says.</summary>
    [Authored] private string _prefix = "";
    [Authored] private string _textForamt = "{0:n0}";

    public Action<long>? onChangeValueCallback { get; set; }

    public Action<long>? onChangeLimitValueCallback { get; set; }

    public long numberValue
    {
        get => _value;
        set
        {
            if (_value == value) return;
            _value = value;
            // Comes before the callback, so a listener finds the new number stored and the redraw
            // already asked for.
            Enabled = true;
            onChangeValueCallback?.Invoke(value);
        }
    }

    public long limitValue
    {
        get => _limitValue;
        set
        {
            if (_limitValue == value) return;
            _limitValue = value;
            Enabled = true;
            onChangeLimitValueCallback?.Invoke(value);
        }
    }

    public string textFormat
    {
        set
        {
            if (_textForamt == value) return;
            _textForamt = value;
            Enabled = true;
        }
    }

    /// <summary>
    /// With clamping, 120 of at most 100 shows as 100. IsLimitOverflow still compares the unclamped
    /// 120, so the colour tells of the excess.
    /// </summary>
    public long displayValue => _clampLimitValue ? Math.Min(_value, _limitValue) : _value;

    /// <summary>
    /// A number equal to the limit is never past it, in either direction. With _inverse, 3 against
    /// a limit of 5 is past it and 7 is not.
    /// </summary>
    public bool IsLimitOverflow => _inverse ? _value < _limitValue : _value > _limitValue;

    public Color overflowColor => _overflowColorType == OverflowColorType.Custom ? _overflowColor : Const.UIColor.Red_NotEnoughValue;

    /// <summary>
    /// The form with both numbers never gets the extra text. SmallValue and OverFlow follow
    /// IsLimitOverflow, so _inverse turns them round as well.
    /// </summary>
    private bool HasPrefix => _displayType != ValueDisplayType.ValueAndLmitValue && _prefixType switch
    {
        PrefixType.Always => true,
        PrefixType.SmallValue => !IsLimitOverflow,
        PrefixType.OverFlow => IsLimitOverflow,
        _ => false,
    };

    public void UpdateValue()
    {
        // Without this, the next setter would enable what is enabled already, and OnEnabled would
        // not run for it.
        Enabled = false;
        if (txtValue == null) return;
        txtValue.Text = HasPrefix ? Number() + _prefix : Number();
        txtValue.Color = IsLimitOverflow ? overflowColor : _normalColor;
    }

    protected override void OnEnabled() => UpdateValue();

    /// <summary>
    /// Only the forms with a single number use _textForamt; the one with both is fixed, as in
    /// "1,200 / 5,000".
    /// </summary>
    private string Number() => _displayType switch
    {
        ValueDisplayType.LimitValue => string.Format(CultureInfo.InvariantCulture, _textForamt, _limitValue),
        ValueDisplayType.ValueAndLmitValue => string.Create(CultureInfo.InvariantCulture, $"{displayValue:n0} / {_limitValue:n0}"),
        _ => string.Format(CultureInfo.InvariantCulture, _textForamt, displayValue),
    };
}
