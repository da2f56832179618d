namespace Engine.UI;

/// <summary>The pointer events that a <see cref="PointerTrigger"/> hands on.</summary>
public enum PointerKind
{
    Enter = 0,
    Exit = 1,
    Down = 2,
    Up = 3,
    Click = 4,
    Drag = 5,
    BeginDrag = 6,
    EndDrag = 7,
    Scroll = 8,
}
