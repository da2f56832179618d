namespace ContentCompiler.Sounds;

/// <summary>The level of a tone over time: it swells, fades or holds, and is let go after its note.</summary>
internal struct Envelope(Tone tone, double held, int rate)
{
    private readonly int _attack = (int)(tone.Attack * rate);
    private readonly int _held = (int)(held * rate);
    private readonly float _fade = tone.Fade > 0 ? Silence(tone.Fade * rate) : 1;
    private readonly float _release = tone.Release > 0 ? Silence(tone.Release * rate) : 1;
    private int _at;
    private float _level = 1;

    public float Next()
    {
        if (_at > _held) _level *= _release;
        if (_at++ >= _attack)
        {
            _level *= _fade;
            return _level;
        }
        var t = (float)_at / _attack;
        return _level * t * t * (3 - 2 * t);
    }

    /// <summary>The factor that leaves a thousandth after so many samples.</summary>
    private static float Silence(float samples) => MathF.Pow(10, -3 / samples);
}
