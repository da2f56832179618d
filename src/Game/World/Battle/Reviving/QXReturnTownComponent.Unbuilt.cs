namespace Game;

/// <summary>Returns the character to its town after a while.</summary>
public partial class QXReturnTownComponent : QXComponent
{
    public void Interrupt() => Unbuilt.Tell();

    /// <summary>Begins the way to a town.</summary>
    public void ReturnTown(int zoneID) => Unbuilt.Tell();
}
