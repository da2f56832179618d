namespace Game;

/// <summary>Whatever lives in the world.</summary>
public partial class QXObject : Component
{
    /// <summary>The number under which the servers know it.</summary>
    public int NetworkSceneId => -1;
}
