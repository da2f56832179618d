namespace Game;

/// <summary>How a fallen player may rise.</summary>
public enum eReviveState
{
    eNone = 0,

    /// <summary>Dead; companions can help.</summary>
    eHelpWating = 1,

    /// <summary>Dead; nobody can help.</summary>
    eDead = 2,

    /// <summary>A companion is helping.</summary>
    eReviveWating = 3,

    /// <summary>The help is done; the server will say so.</summary>
    eReviveComplete = 4,
}
