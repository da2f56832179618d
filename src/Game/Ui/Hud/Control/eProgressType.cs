namespace Game;

/// <summary>How far the player is with what takes time.</summary>
public enum eProgressType
{
    None = 0,
    Progress = 1,
    Complete = 2,
}
