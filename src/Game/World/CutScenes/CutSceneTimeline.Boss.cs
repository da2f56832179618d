using System.Collections;
using System.Numerics;

namespace Game;

// How a boss appears that has no cut scene of its own.
public sealed partial class CutSceneTimeline
{
    /// <summary>
    /// Shows a boss where the level lets it appear, without a cut scene of its own. The screen stays black until the boss is really there,
    /// but never for good.
    /// </summary>
    public static IEnumerator DefaultCutScene(int bossMonsterId, Vector3 bossPosition, Quaternion bossRotation, Action? onEnd)
    {
        var entrance = new SceneObject("BossEntrance").AddComponent<BossEntrance>();
        entrance.Begin(bossMonsterId, bossPosition, bossRotation);
        while (entrance && !entrance.IsOver) yield return null;
        if (entrance) Destroy(entrance.Owner);
        onEnd?.Invoke();
    }
}
