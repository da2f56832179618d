using System.Collections;
using System.Numerics;

namespace Game;

/// <summary>Plays a cut scene of the world.</summary>
public partial class CutSceneTimeline : Component
{
    /// <summary>The boss that the running cut scene is about; 0 for none.</summary>
    public static int CurrentCutSceneBossMonsterId { get; private set; }

    /// <summary>Makes the cut scene of a path; none where there is none.</summary>
    public static CutSceneTimeline? GetCutSceneTimeline(string cutscenePath) => Unbuilt.Answer<CutSceneTimeline?>(null);

    /// <summary>Shows a boss where the level lets it appear, without a cut scene of its own.</summary>
    public static IEnumerator DefaultCutScene(int bossMonsterId, Vector3 bossPosition, Quaternion bossRotation, Action? onEnd)
    {
        Unbuilt.Tell();
        onEnd?.Invoke();
        yield break;
    }

    public void StartCutScene(int bossMonsterId, Action? onEnd)
    {
        Unbuilt.Tell();
        onEnd?.Invoke();
    }
}
