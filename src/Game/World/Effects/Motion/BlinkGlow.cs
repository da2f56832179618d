namespace Game;

/// <summary>Lets the materials of its object shine in two colours by turns, every two seconds.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class BlinkGlow : Component
{
    private static readonly PropertyId s_glow = "_GlowColor";

    public Color startColor = Color.White;
    public Color endColor = Color.White;

    /// <summary>Radians by which it runs ahead of others.</summary>
    public float timeoffset;

    private Material[] _matlist = [];
    private float _elapsedTime;

    protected override void OnStarted()
    {
        _matlist = GetComponent<Renderer>()?.Materials ?? [];
        Shine();
    }

    protected override void OnFrame()
    {
        _elapsedTime += Clock.Delta;
        Shine();
    }

    protected override void OnDestroyed()
    {
        foreach (var material in _matlist) EngineObject.Destroy(material);
    }

    private void Shine()
    {
        var color = Color.Lerp(startColor, endColor, MathF.Sin(_elapsedTime * MathF.PI + timeoffset) * 0.5f + 0.5f);
        foreach (var material in _matlist) material.Live()?.Set(s_glow, color);
    }
}
