namespace Game;

/// <summary>Marks two ends of a way in a test scene.</summary>
[Waiting("Developers put it into scenes of their own.")]
public sealed partial class DrawNaviPath : Component
{
    public SceneObject? startPos;
    public SceneObject? EndPos;
}
