namespace Play.Driver;

/// <summary>As the window system numbers them; to it a notch of the wheel is a button.</summary>
internal enum PointerButton
{
    Left = 1,
    Right = 3,
    WheelUp = 4,
    WheelDown = 5,
}
