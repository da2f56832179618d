using Maths;

namespace Engine.UI;

/// <summary>Tints for the states of a control.</summary>
[Authored]
public sealed partial class ControlColors
{
    /// <summary>A little below full brightness, so that hovering can lighten it.</summary>
    public Color Normal = new(0.94f, 0.94f, 0.94f);
    public Color Highlighted = Color.White;
    public Color Pressed = new(0.82f, 0.82f, 0.82f);
    public Color Selected = new(0.94f, 0.94f, 0.94f);
    public Color Disabled = new(0.62f, 0.62f, 0.66f, 0.75f);

    /// <summary>Seconds from one tint to the next.</summary>
    public float FadeTime = 0.1f;

    public Color For(ControlState state) => state switch
    {
        ControlState.Highlighted => Highlighted,
        ControlState.Pressed => Pressed,
        ControlState.Selected => Selected,
        ControlState.Disabled => Disabled,
        _ => Normal,
    };
}
