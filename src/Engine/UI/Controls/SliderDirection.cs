namespace Engine.UI;

/// <summary>Where a slider's value grows to.</summary>
public enum SliderDirection
{
    Right,
    Left,
    Up,
    Down,
}
