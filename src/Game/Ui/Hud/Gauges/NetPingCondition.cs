namespace Game;

/// <summary>How good somebody's connection is.</summary>
public enum NetPingCondition
{
    None = 0,
    Good = 1,
    Warning = 2,
    Bad = 3,
    Worst = 4,
}
