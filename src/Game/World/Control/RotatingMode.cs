namespace Game;

/// <summary>What turns a character.</summary>
public enum RotatingMode
{
    NONE = 0,
    MOVING = 1,
    FORCE = 2,
}
