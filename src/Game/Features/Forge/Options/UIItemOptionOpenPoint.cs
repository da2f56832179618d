using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Where on the gauge a line opens.</summary>
public sealed partial class UIItemOptionOpenPoint : UIComponent
{
    [Authored] private SceneObject objOn = null!;

    private float _openPercent;

    /// <param name="share">Of the whole gauge.</param>
    public void Place(float share)
    {
        _openPercent = share;
        Rect.AnchorMin = Rect.AnchorMax = new Vector2(share, 0.5f);
        Rect.AnchoredPosition = Vector2.Zero;
    }

    public void UpdateOn(float percent) => objOn.Show(percent >= _openPercent);
}
