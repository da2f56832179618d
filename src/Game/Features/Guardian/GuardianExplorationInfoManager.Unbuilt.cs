namespace Game;

public sealed partial class GuardianExplorationInfoManager
{
    /// <summary>Begins with the records of a character.</summary>
    public void Initialize() => Unbuilt.Tell();
}
