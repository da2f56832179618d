namespace Game;

/// <summary>The service lets nobody in, or not this player.</summary>
/// <param name="message">What the player shall read.</param>
public sealed class ServerMaintenanceException(string message) : Exception
{
    public override string Message => message;
}
