namespace Game;

/// <summary>How wide an entry of the quest tracker is.</summary>
public enum eOpenState
{
    Close = 0,
    Closing = 1,
    Open = 2,
    Opening = 3,
}
