using System.Numerics;

namespace Game;

/// <summary>The stick with which a finger leads the character.</summary>
public partial class TouchStickWidget : UIHUD
{
    /// <summary>How far the knob is from the middle, in units of the screen.</summary>
    public Vector2 StickOffset { get; protected set; }
}
