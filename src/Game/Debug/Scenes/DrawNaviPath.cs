namespace Game;

/// <summary>Marks two ends of a way in a test scene.</summary>
public sealed partial class DrawNaviPath : Component
{
    public SceneObject? startPos;
    public SceneObject? EndPos;
}
