/*
 * Shows rage as the fill of an image and moves that fill over game time. InitRP puts both numbers
 * at rest, while ConsumeRP and AddRP start a glide that OnLateFrame draws and ends. When points
 * are spent, _curRP holds the new total at once; when they are gained, _targetRP holds it until
 * FinishGain moves it over.
 */
using System.Diagnostics;
using Engine.UI;

namespace Game;

/// <summary>The bar of the character's rage points, which glides when points are gained or spent.</summary>
[Waiting("No class has rage.")]
public sealed partial class RagePointWidget : UIComponent
{
    private const float ConsumeSeconds = 0.5f, GainSeconds = 0.1f;

    [Authored] private Image? _image;
    private float _maxRP;

    /// <summary>The points shown at rest; those spent are taken off as soon as the bar begins to sink.</summary>
    private float _curRP;
    private float _targetRP;
    private float _consumedFrom;
    private double _begun;
    private Motion _motion;

    private enum Motion
    {
        None,
        Consume,
        Gain,
    }

    public void InitRP(float rp, float maxRp)
    {
        _motion = Motion.None;
        _maxRP = maxRp;
        _curRP = rp;
        Show(rp);
    }

    public void ConsumeRP(float rpToConsume)
    {
        // Settles a gain that is still gliding, since its points are not in _curRP yet and would
        // be lost.
        FinishGain();
        _consumedFrom = _curRP;
        _curRP -= rpToConsume;
        Begin(Motion.Consume);
    }

    public void AddRP(float rp)
    {
        // A gain during a sink only raises the point where the sink ends: with 80 points, spending
        // 50 and then adding 10 lets the bar glide on to 40 instead of 30.
        if (_motion == Motion.Consume)
        {
            _curRP = MathF.Min(_maxRP, _curRP + rp);
            return;
        }
        FinishGain();
        _targetRP = MathF.Min(_maxRP, _curRP + rp);
        Begin(Motion.Gain);
        // A widget that is not active has no frames to glide in, so the gain is settled and shown
        // at once.
        if (ActiveAndEnabled) return;
        FinishGain();
        Show(_curRP);
    }

    protected override void OnLateFrame()
    {
        FillOnKey();
        if (_motion == Motion.None) return;
        var share = (float)Math.Min((Clock.GameTime - _begun) / (_motion == Motion.Consume ? ConsumeSeconds : GainSeconds), 1);
        Show(_motion == Motion.Consume ? float.Lerp(_consumedFrom, _curRP, share) : float.Lerp(_curRP, _targetRP, share));
        if (share < 1) return;
        // Must come before the motion is cleared, because it acts only while that is still Gain.
        FinishGain();
        _motion = Motion.None;
    }

    /// <summary>A cheat, which only developers' builds have.</summary>
    [Conditional("DEBUG")]
    private void FillOnKey()
    {
        if (!Input.WentDown(Key.F9) || OwnPlayer.Current is not { } player) return;
        var most = player.Battle.Stat?.RpMaxPoint ?? 0;
        player.Battle.RpCurPoint = most;
        InitRP(most, most);
    }

    private void Begin(Motion motion)
    {
        _motion = motion;
        _begun = Clock.GameTime;
    }

    private void FinishGain()
    {
        if (_motion != Motion.Gain) return;
        _curRP = _targetRP;
        _motion = Motion.None;
    }

    private void Show(float points)
    {
        if (_image) _image.FillAmount = _maxRP > 0 ? points / _maxRP : 0;
    }
}
