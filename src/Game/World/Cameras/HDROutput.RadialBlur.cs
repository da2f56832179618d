using System.Collections;

namespace Game;

// Streaks away from the middle, for a blow or a moment of haste.
public partial class HDROutput
{
    /// <summary>What a blur does with its strength: it changes and stays, changes and ends, or comes and goes. Others hold where they began.</summary>
    private const int Stays = 0, Ends = 1, ComesAndGoes = 2;

    private Routine? _ramp;

    /// <summary>Blurs the picture for some seconds, or for good. It takes the place of the blur that runs.</summary>
    public void RadialBlurEffect(float duration, float startStrength, float endStrength, int blurType)
    {
        if (!Owner.Active) return;
        StopRamp();
        _ramp = StartRoutine(Ramp(duration, startStrength, endStrength, blurType));
    }

    /// <summary>Blurs the picture until <see cref="UseRadialBlur"/> is taken back: the blur of a blow that ends meanwhile does not end this one.</summary>
    public void KeepRadialBlur(float strength)
    {
        StopRamp();
        (UseRadialBlur, RadialBlurSampleStrength) = (true, strength);
    }

    private void StopRamp()
    {
        if (_ramp is not null) StopRoutine(_ramp);
        _ramp = null;
    }

    private IEnumerator Ramp(float duration, float from, float to, int kind)
    {
        (UseRadialBlur, RadialBlurSampleStrength) = (true, from);
        yield return null;
        for (var time = Clock.Delta; time < duration; time += Clock.Delta)
        {
            RadialBlurSampleStrength = Numbers.Lerp(from, to, kind switch
            {
                Stays or Ends => time / duration,
                ComesAndGoes => MathF.Sin(MathF.PI * time / duration),
                _ => 0,
            });
            yield return null;
        }
        if (kind is Stays or Ends) RadialBlurSampleStrength = to;
        else if (kind == ComesAndGoes) RadialBlurSampleStrength = from;
        if (kind is Ends or ComesAndGoes) UseRadialBlur = false;
        _ramp = null;
    }
}
