namespace Game;

/// <summary>Takes the hits of a thing.</summary>
public partial class QXBodyColliderProp : Component
{
    public void InitializeForIngame(bool isEnable) => Unbuilt.Tell();
}
