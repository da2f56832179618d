namespace Game;

/// <summary>A buff at work.</summary>
public partial class Buff
{
    public BuffInfo? Info { get; set; }

    /// <summary>Seconds to its end when it came or was refreshed.</summary>
    public float remainTime;

    public void CreateBuffSustainEffects() => Unbuilt.Tell();

    public void DestroySustainEffects() => Unbuilt.Tell();

    /// <summary>Moves the effects to another body.</summary>
    public void ResetEffectAnchor(ActorObject body) => Unbuilt.Tell();
}
