namespace Game;

/// <summary>Places effects on characters.</summary>
public partial class EffectManager : Component
{
    /// <summary>Takes an effect from its pool and places it; none when it cannot be placed.</summary>
    public SceneObject? CreateEffectObject(
        SceneObject effectResource, EffectInfo effectInfo, Transform effectAnchor, Transform? effectTargetAnchor, bool activate)
    {
        Unbuilt.Tell();
        return null;
    }
}
