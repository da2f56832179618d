namespace Game;

/// <summary>A player's character.</summary>
public partial class Player : Commander
{
    /// <summary>Starts to return to a town; done a second later.</summary>
    public Task ReturnTownAction(int zoneID)
    {
        Unbuilt.Tell();
        return Task.CompletedTask;
    }
}
