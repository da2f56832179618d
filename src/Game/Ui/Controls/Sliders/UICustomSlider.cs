using Engine.UI;

namespace Game;

/// <summary>Confirms something by being pulled all the way; released earlier, it falls back.</summary>
public sealed partial class UICustomSlider : Slider
{
    public override void OnPointerUp(PointerEvent pointer)
    {
        base.OnPointerUp(pointer);
        if (Value != 1) Value = 0;
    }
}
