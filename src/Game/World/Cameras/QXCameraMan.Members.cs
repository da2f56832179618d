namespace Game;

/// <summary>Carries the world's camera.</summary>
public partial class QXCameraMan : Component
{
    public Camera? Camera => null;

    /// <summary>The layers that are seen as long as no screen hides the world.</summary>
    public int DefaultCullingMask => ~0;
}
