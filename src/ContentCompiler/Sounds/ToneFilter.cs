namespace ContentCompiler.Sounds;

/// <summary>Parts a sound at an edge into what lies below and above. The edge may move without clicks.</summary>
internal struct ToneFilter(int rate, float peak)
{
    private readonly float _damping = 1 / MathF.Max(0.3f, peak);
    private float _edge;
    private float _first;
    private float _second;

    public void MoveTo(float hertz) => _edge = MathF.Tan(MathF.PI * Math.Clamp(hertz / rate, 0.0005f, 0.45f));

    public (float Low, float High) Next(float sample)
    {
        var high = (sample - (_damping + _edge) * _first - _second) / (1 + _edge * (_edge + _damping));
        var middle = _first + _edge * high;
        var low = _second + _edge * middle;
        _first = middle + _edge * high;
        _second = low + _edge * middle;
        return (low, high);
    }
}
