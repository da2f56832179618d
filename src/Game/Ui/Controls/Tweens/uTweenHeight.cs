/*
 * Passes each value of the tween on to the Y of the rectangle's size delta; without a Rect, height
 * reads 0 and writing does nothing.
 */
using Engine.Tweens;
using Engine.UI;

namespace Game;

/// <summary>Changes the height of its rectangle.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class uTweenHeight : ValueTweener
{
    public float height
    {
        get => Transform is Rect rect ? rect.SizeDelta.Y : 0;
        set
        {
            if (Transform is Rect rect) rect.SetSizeDeltaY(value);
        }
    }

    protected override void Show(float value, bool finished) => height = value;
}
