namespace Game;

/// <summary>How fast the menu's button lets the game run.</summary>
public enum TIME_SCALE_TYPE
{
    SINGLE_SPEED = 0,
    HALF_SPEED = 1,
    TENTH_SPEED = 2,
    MAX_INDEX = 3,
}
