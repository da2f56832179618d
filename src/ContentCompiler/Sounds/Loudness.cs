namespace ContentCompiler.Sounds;

/// <summary>Measures how loud a sound seems: ears hardly hear the lowest tones, and pauses do not make music softer.</summary>
internal static class Loudness
{
    private const float WindowSeconds = 0.2f;

    /// <summary>Windows so much softer than the loudest are pauses.</summary>
    private const double Pause = 0.1;

    /// <summary>In decibels below the loudest possible.</summary>
    public static float Of(float[] left, float[] right, int rate)
    {
        var window = (int)(WindowSeconds * rate);
        var powers = new double[left.Length / window + 1];
        var (first, second) = (new Hearing(rate), new Hearing(rate));
        for (var i = 0; i < left.Length; i++)
        {
            var (a, b) = (first.Next(left[i]), second.Next(right[i]));
            powers[i / window] += (a * a + b * b) / 2 / window;
        }
        var loudest = powers.Max();
        return (float)(10 * Math.Log10(Math.Max(1e-12, powers.Where(power => power >= loudest * Pause).Average())));
    }

    private struct Hearing(int rate)
    {
        private float _deep;
        private float _dull;

        public float Next(float sample)
        {
            _deep += (sample - _deep) * MathF.Min(1, 900f / rate);
            var heard = sample - _deep;
            _dull += (heard - _dull) * MathF.Min(1, 9000f / rate);
            return heard + (heard - _dull) * 0.5f;
        }
    }
}
