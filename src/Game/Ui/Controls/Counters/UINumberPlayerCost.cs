/*
 * Reads the player's amount of one currency and hands it to a UINumberValue, which does the
 * drawing. UpdateValue runs on enabling, on a new currency and on every UpdateCosts event heard
 * while the component is enabled.
 */
using DB;
using Engine.UI;

namespace Game;

/// <summary>Shows how much of a currency the player has, always up to date.</summary>
public sealed partial class UINumberPlayerCost : UIComponent
{
    public Image? imgIcon;
    public UINumberValue? numberValue;
    public NumberValueType valueType;

    [Authored] private eCostType _costType;
    private QXEventTrigger? _onCosts;

    public eCostType costType
    {
        get => _costType;
        set
        {
            if (_costType == value) return;
            _costType = value;
            if (imgIcon) imgIcon.Sprite = Global.UIManager.GetCostIconSprite(value);
            UpdateValue();
        }
    }

    public long limitValue
    {
        set
        {
            if (numberValue) numberValue.limitValue = value;
        }
    }

    /// <summary>
    /// The explicit currency wins; valueType counts only while that is None, and None remains if it
    /// stands for no currency either. UpdateValue then shows 0.
    /// </summary>
    private eCostType Shown => _costType != eCostType.None ? _costType : valueType.IsCostType(out var ofValue) ? ofValue : eCostType.None;

    protected override void OnCreated()
    {
        if (numberValue == null) numberValue = GetComponent<UINumberValue>();
        // The delegate is kept in a field so that OnDisabled can detach the very one that
        // OnEnabled added.
        _onCosts = _ => UpdateValue();
    }

    protected override void OnEnabled()
    {
        Global.EventTriggerManager?.AddListener(_onCosts, QXEventTriggerType.UpdateCosts);
        // Events sent while it was disabled were not heard, so the amount is read anew.
        UpdateValue();
    }

    protected override void OnDisabled() => Global.EventTriggerManager?.DetachListener(_onCosts!, QXEventTriggerType.UpdateCosts);

    private void UpdateValue()
    {
        if (numberValue) numberValue.numberValue = Shown == eCostType.None ? 0 : RecordHost.Player.GetCostType(Shown);
    }
}
