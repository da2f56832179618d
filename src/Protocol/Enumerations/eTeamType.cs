namespace Shared;

/// <summary>The sides of a game.</summary>
public enum eTeamType
{
    NONE = 0,
    Blue = 1,
    Red = 2,
}
