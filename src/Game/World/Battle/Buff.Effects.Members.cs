namespace Game;

public partial class Buff
{
    public void CreateBuffSustainEffects() => Unbuilt.Tell();

    public void DestroySustainEffects() => Unbuilt.Tell();

    /// <summary>Moves the effects to another body.</summary>
    public void ResetEffectAnchor(ActorObject body) => Unbuilt.Tell();
}
