namespace Engine.UI;

/// <summary>How a control looks.</summary>
public enum ControlState
{
    Normal,
    Highlighted,
    Pressed,
    Selected,
    Disabled,
}
