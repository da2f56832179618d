namespace Engine;

public enum TouchPhase
{
    Began,
    Moved,
    Stationary,

    /// <summary>Lifted; the touch is gone in the next frame.</summary>
    Ended,
}
