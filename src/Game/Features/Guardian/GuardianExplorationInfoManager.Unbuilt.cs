namespace Game;

public sealed partial class GuardianExplorationInfoManager
{
    /// <summary>Begins with the records of a character.</summary>
    public void Initialize() => Unbuilt.Tell();

    /// <summary>A guardian has come back with something.</summary>
    public bool HasExplorationReward() => Unbuilt.Answer(false);
}
