namespace ContentCompiler.Sounds;

/// <summary>A burst of noise that runs along a string and back, losing its highs on the way.</summary>
internal sealed class PluckedString
{
    private readonly float[] _string;
    private readonly float _keep;
    private readonly float _part;
    private int _at;
    private float _before;
    private float _tuned;
    private float _tunedBefore;

    /// <param name="fade">Seconds until it is silent.</param>
    public PluckedString(float hertz, float fade, int rate, Random random)
    {
        // Averaging two neighbours takes half a sample; an all-pass takes what a whole number of samples leaves.
        var length = rate / hertz - 0.5f;
        var whole = (int)(length - 0.1f);
        _part = (1 - (length - whole)) / (1 + (length - whole));
        _keep = MathF.Pow(10, -3 / (hertz * fade));
        _string = new float[whole];
        Pluck(random);
    }

    public float Next()
    {
        var sample = _string[_at];
        var softer = (sample + _before) * 0.5f * _keep;
        _before = sample;
        _tuned = _part * (softer - _tuned) + _tunedBefore;
        _tunedBefore = softer;
        _string[_at] = _tuned;
        if (++_at == _string.Length) _at = 0;
        return sample;
    }

    /// <summary>A finger is soft and wide, and it plucks at a fifth of the length.</summary>
    private void Pluck(Random random)
    {
        var noise = new float[_string.Length];
        var soft = 0f;
        for (var pass = 0; pass < 2; pass++)
            for (var i = 0; i < noise.Length; i++) noise[i] = soft += (random.NextSingle() * 2 - 1 - soft) * 0.45f;
        var place = Math.Max(1, noise.Length / 5);
        for (var i = 0; i < noise.Length; i++) _string[i] = noise[i] - noise[(i + place) % noise.Length];
        var loudest = _string.Max(MathF.Abs);
        if (loudest > 0)
            for (var i = 0; i < _string.Length; i++) _string[i] /= loudest;
    }
}
