namespace Engine;

public enum VideoFit
{
    /// <summary>Fills the target's width; bars or a cut make up for the height.</summary>
    Width,

    /// <summary>Fills the whole target, whatever becomes of the shapes.</summary>
    Stretch,
}
