using Maths;

namespace Engine.UI;

/// <summary>Tints for the states of a control.</summary>
[Authored]
public sealed partial class ControlColors
{
    public Color Normal = Color.White;
    public Color Highlighted = new(1.12f, 1.12f, 1.12f);
    public Color Pressed = new(0.82f, 0.82f, 0.82f);
    public Color Selected = Color.White;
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
