namespace Engine.UI;

/// <summary>Where the rows after the first one follow.</summary>
public enum ListDirection
{
    Down,
    Up,
    Right,
    Left,
}
