namespace Game;

/// <summary>How far a step of the login is.</summary>
public enum LoginTaskStatus
{
    None = 0,
    Running = 1,
    Succeeded = 2,

    /// <summary>The login stays where it is.</summary>
    Failed = 3,

    /// <summary>The step is run again.</summary>
    Retry = 4,
}
