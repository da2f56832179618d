/*
 * Takes an image's alpha from minAlpha to maxAlpha, holds it and takes it back, by a clock that
 * OnEnabled resets. OnFrame advances the clock and UpdateAlpha picks the phase from it; at the end
 * the object switches itself off, so switching it on again replays the effect.
 */
using Engine.UI;

namespace Game;

/// <summary>Lets an image appear, stay for a moment and vanish, once each time its object is switched on.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class AlphaFadeInFadeOutEffect : UIComponent
{
    [Authored] private Image? _image;
    public float minAlpha;
    public float maxAlpha = 1;
    public float fadeInTime = 0.3f;
    public float maxSustainTime = 0.1f;
    public float fadeOutTime = 0.6f;

    private float _elapsedTime;

    public void UpdateAlpha()
    {
        var fadeOutAt = fadeInTime + maxSustainTime;
        // Tested first, so a fadeOutTime of 0 never reaches the division below. With the defaults,
        // 0.7 s gives 1 - 0.3 / 0.6 = 0.5.
        if (_image == null || _elapsedTime >= fadeOutAt + fadeOutTime)
        {
            Show(0);
            Owner.SetActive(false);
        }
        else if (_elapsedTime < fadeInTime) Show(_elapsedTime / fadeInTime);
        else if (_elapsedTime < fadeOutAt) Show(1);
        else Show(1 - (_elapsedTime - fadeOutAt) / fadeOutTime);
    }

    protected override void OnEnabled()
    {
        if (_image == null) _image = GetComponent<Image>();
        _elapsedTime = 0;
        if (_image) Show(0);
        else Owner.SetActive(false);
    }

    protected override void OnFrame()
    {
        _elapsedTime += Clock.Delta;
        UpdateAlpha();
    }

    private void Show(float share)
    {
        if (_image) _image.Color = _image.Color.WithAlpha(minAlpha + (maxAlpha - minAlpha) * Math.Clamp(share, 0, 1));
    }
}
