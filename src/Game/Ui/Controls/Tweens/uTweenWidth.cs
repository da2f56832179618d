/*
 * Passes each value of the tween on to the X of the rectangle's size delta; without a Rect nothing
 * changes.
 */
using Engine.Tweens;
using Engine.UI;

namespace Game;

/// <summary>Changes the width of its rectangle.</summary>
public sealed partial class uTweenWidth : ValueTweener
{
    public float width
    {
        get => Transform is Rect rect ? rect.SizeDelta.X : 0;
        set
        {
            if (Transform is Rect rect) rect.SetSizeDeltaX(value);
        }
    }

    protected override void Show(float value, bool finished) => width = value;
}
