namespace Game;

/// <summary>Plays a cut scene of the world.</summary>
public partial class CutSceneTimeline : Component
{
    /// <summary>The boss that the running cut scene is about; 0 for none.</summary>
    public static int CurrentCutSceneBossMonsterId { get; private set; }
}
