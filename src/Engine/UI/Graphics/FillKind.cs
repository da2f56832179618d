namespace Engine.UI;

/// <summary>Which part of an image its fill shows first.</summary>
public enum FillKind
{
    None,
    LeftToRight,
    RightToLeft,
    BottomToTop,
    TopToBottom,
    /// <summary>Around the centre from the top, against the clock.</summary>
    Radial,
    /// <summary>Around the centre from the top, with the clock.</summary>
    RadialClockwise,
}
