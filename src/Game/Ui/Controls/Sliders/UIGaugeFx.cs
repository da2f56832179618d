/*
 * Places an effect in the world where the fill of a gauge ends, halfway up its rectangle. The
 * value setter and the check in each frame both lead to UpdateGaugeFx, which compares the image's
 * fill with the last one seen, so a fill set directly on the image is followed too. Edge then
 * turns the fill into a point.
 */
using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Lets an effect ride on the edge of a gauge's fill.</summary>
public sealed partial class UIGaugeFx : UIComponent
{
    [Authored] private SceneObject _objFx = null!;
    [Authored] private Image _imgGauge = null!;

    /// <summary>How far beside the edge the effect stands: x at the empty end, y at the full one.</summary>
    [Authored] private Vector2 _offsetX;

    public FxVisibleType visibleType = FxVisibleType.ZeroValueHide;

    /// <summary>
    /// Starts at a number that no ordinary fill equals, so that the first update gets through.
    /// </summary>
    private float _fillAmount = float.MinValue;

    public enum FxVisibleType
    {
        None = 0,
        ZeroValueHide = 1,
        Awalys = 2,
    }

    public float value
    {
        get => _imgGauge ? _imgGauge.FillAmount : 0;
        set
        {
            _imgGauge.FillAmount = value;
            UpdateGaugeFx(forceRefresh: false);
        }
    }

    public void UpdateGaugeFx(bool forceRefresh)
    {
        // A gauge that moved or changed size with the same fill needs forceRefresh.
        if (_imgGauge == null || _imgGauge.FillAmount == _fillAmount && !forceRefresh) return;
        _fillAmount = _imgGauge.FillAmount;
        if (_objFx == null) return;
        // None leaves the effect shown or hidden as it was.
        if (visibleType != FxVisibleType.None) _objFx.SetActive(visibleType == FxVisibleType.Awalys || _fillAmount != 0);
        if (_objFx.ActiveSelf) _objFx.Transform.Position = Edge(_imgGauge.Rect);
    }

    protected override void OnCreated()
    {
        if (_imgGauge == null || _objFx == null) Enabled = false;
    }

    protected override void OnFrame() => UpdateGaugeFx(forceRefresh: false);

    private Vector3 Edge(Rect gauge)
    {
        var start = gauge.ToWorld(new Vector3(gauge.Min.X + _offsetX.X, gauge.Center.Y, 0));
        var end = gauge.ToWorld(new Vector3(gauge.Max.X + _offsetX.Y, gauge.Center.Y, 0));
        return Vector3.Lerp(start, end, Math.Clamp(_fillAmount, 0, 1));
    }
}
