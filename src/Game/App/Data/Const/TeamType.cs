namespace Const;

/// <summary>The sides of a fight.</summary>
public enum TeamType
{
    None = 0,
    TeamA = 1,
    TeamB = 2,
}
