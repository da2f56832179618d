namespace Game;

/// <summary>Holds the routine that yields it until somebody sets <see cref="isWaiting"/> to false.</summary>
public sealed class RoutineOperation : IWaitable
{
    public bool isWaiting = true;

    public bool keepWaiting => isWaiting;

    public bool Done => !isWaiting;
}
