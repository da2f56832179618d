namespace AI;

/// <summary>What a character that is driven by its mind does.</summary>
public enum AiState
{
    /// <summary>Waits until it may act.</summary>
    None = 0,

    /// <summary>Waits until nothing holds it any more.</summary>
    CC = 1,

    /// <summary>Decides what comes next.</summary>
    Idle = 2,
    PoseChange = 3,
    AutoMove = 4,
    MoveToLeader = 5,
    Chase = 6,
    Attack = 7,
    Skill = 8,

    /// <summary>Breaks or uses what the level asks for.</summary>
    Work = 9,
}
