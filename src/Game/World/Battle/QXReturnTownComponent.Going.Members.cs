namespace Game;

public partial class QXReturnTownComponent
{
    /// <summary>Begins the way to a town.</summary>
    public void ReturnTown(int zoneID) => Unbuilt.Tell();
}
