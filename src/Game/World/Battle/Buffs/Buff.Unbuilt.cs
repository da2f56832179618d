using CharacterSystem;

namespace Game;

/// <summary>A buff at work.</summary>
public partial class Buff : ActionTask<BuffInfo>
{
    public int stackCount = 1;

    /// <summary>Seconds to its end when it came or was refreshed.</summary>
    public float remainTime;

    public void CreateBuffSustainEffects() => Unbuilt.Tell();

    public void DestroySustainEffects() => Unbuilt.Tell();

    /// <summary>Moves the effects to another body.</summary>
    public void ResetEffectAnchor(ActorObject body) => Unbuilt.Tell();
}
