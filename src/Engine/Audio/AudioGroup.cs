namespace Engine;

/// <summary>A part of the mix with a level of its own below its parent's.</summary>
public sealed class AudioGroup(string name, string levelName, AudioGroup? parent = null)
{
    /// <summary>Levels from here down are silence.</summary>
    private const float SilentDecibels = -80;

    public string Name { get; } = name;

    /// <summary>The name under which the mixer exposes the level.</summary>
    public string LevelName { get; } = levelName;

    public AudioGroup? Parent { get; } = parent;

    public float Decibels
    {
        get;
        set
        {
            field = value;
            _factor = value <= SilentDecibels ? 0 : MathF.Pow(10, (value + Trim) / 20);
        }
    }

    /// <summary>What the mixer's place adds to the level from its next change on.</summary>
    internal float Trim { get; set; }

    private float _factor = 1;

    /// <summary>What this group and all above it leave of a sound.</summary>
    internal float Gain => _factor * (Parent?.Gain ?? 1);
}
