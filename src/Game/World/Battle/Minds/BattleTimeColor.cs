namespace AI;

/// <summary>What a clock over a fight may look like.</summary>
public enum BattleTimeColor
{
    None = 0,
    Default = 1,
    Red = 2,
    Orange = 3,
    Yellow = 4,
    Green = 5,
    Cyan = 6,
    Purple = 7,
    Grey = 8,
    Black = 9,
    White = 10,
}
