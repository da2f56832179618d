using Engine.UI;

namespace Game;

/// <summary>Explains a character's buffs for as long as the player presses on them.</summary>
public sealed partial class BuffTooltipPointHandler : UIComponent, IPointerDown, IPointerUp
{
    private BuffToolTip? _open;

    /// <summary>Whose buffs they are; without one, that of the gauge above.</summary>
    public Commander? TargetCharacter { get; set; }

    public void OnPointerDown(PointerEvent eventData)
    {
        var target = TargetCharacter.Live() ?? Owner.GetComponentInParent<HpGaugeWidget>()?.TargetCharacter.Live();
        if (target == null || target.Battle.BuffList.Count == 0 || Global.UIManager.OpenUI<BuffToolTip>(false) is not { } tooltip) return;
        tooltip.SetBuffTooltip(target.Battle.BuffList);
        tooltip.trans.Position = Rect.Position;
        _open = tooltip;
    }

    public void OnPointerUp(PointerEvent eventData) => Close();

    /// <summary>The release of a finger on what has gone is not heard.</summary>
    protected override void OnDisabled() => Close();

    private void Close()
    {
        if (_open) _open.OnCloseToolTip();
        _open = null;
    }
}
