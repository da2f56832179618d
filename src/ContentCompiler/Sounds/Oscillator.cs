namespace ContentCompiler.Sounds;

/// <summary>Runs through a wave. Its corners are rounded by hand, since sharp ones would whistle in a recording.</summary>
internal struct Oscillator(Wave wave, Random random)
{
    private double _phase = random.NextDouble() * 0.1;

    /// <summary>Waves per sample.</summary>
    public double Step { get; set; }

    /// <param name="push">Shifts the phase, in waves.</param>
    public float Next(float push)
    {
        var at = _phase + push;
        var phase = (float)(at - Math.Floor(at));
        _phase += Step;
        if (_phase >= 1) _phase -= Math.Floor(_phase);
        return wave switch
        {
            Wave.Sine => MathF.Sin(phase * MathF.Tau),
            Wave.Triangle => 1 - 4 * MathF.Abs(phase - 0.5f),
            Wave.Saw => 2 * phase - 1 - Corner(phase),
            Wave.Pulse => (phase < 0.5f ? 1 : -1) + Corner(phase) - Corner((phase + 0.5f) % 1),
            _ => random.NextSingle() * 2 - 1,
        };
    }

    /// <summary>The difference that a jump's rounding makes around the wave's beginning.</summary>
    private readonly float Corner(float phase)
    {
        var step = (float)Step;
        if (phase < step)
        {
            var t = phase / step;
            return t + t - t * t - 1;
        }
        if (phase > 1 - step)
        {
            var t = (phase - 1) / step;
            return t * t + t + t + 1;
        }
        return 0;
    }
}
