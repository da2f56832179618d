namespace Game;

/// <summary>A mark on the ground that comes, fills while a skill is prepared, and goes.</summary>
public abstract partial class TimedIndicator : Component
{
    public bool isPlaying;

    // Seconds.
    public float showTime = 0.2f;
    public float delayTime = 0.2f;
    public float progressTime = 3;
    public float lifeTime = 5;

    /// <summary>The diameter, or a line's length.</summary>
    public virtual float Scale { get; set; } = 7;

    /// <summary>How wide a line is.</summary>
    public virtual float Width { get; set; }

    /// <summary>Degrees.</summary>
    public virtual float Angle { get; set; }

    public virtual void OnShow() => Unbuilt.Tell();

    public virtual void OnHide() => Unbuilt.Tell();
}
