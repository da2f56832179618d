namespace Engine;

public enum PathStatus
{
    /// <summary>There is no way, or the start is nowhere near one.</summary>
    Invalid,

    /// <summary>The path ends at the reachable place nearest to the goal.</summary>
    Partial,

    Complete,
}
