namespace AI;

public partial class AIController
{
    /// <summary>The phase that the server named last.</summary>
    public int NetworkPhaseIndex { get; set; } = -1;

    public void OnPhaseChangedFromNetwork() => Game.Unbuilt.Tell();
}
