using System.Numerics;
using ZozivuVIR;

namespace Game;

public static partial class Utility
{
    /// <summary>Logs why a task failed, on the main thread; for tasks that nobody awaits.</summary>
    public static void OnEventFailed(Task task) => GameThreadJobWorker.s_syncContext?.Post(
        static state =>
        {
            if (((Task)state!).Exception is { } error) Log.Exception(error);
        },
        task);

    /// <summary>A copy of the effect with this key; none when there is no such effect.</summary>
    public static SceneObject? LoadEffect(string? path) =>
        string.IsNullOrEmpty(path) ? null : Global.AssetBundleManager.LoadAssetByKey<SceneObject>(path).Live()?.Copy();

    /// <summary>A point between p1 and p2 of the smooth line through all four.</summary>
    public static Vector3 CatMullRomPosition(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float t) => 0.5f *
        (2 * p1 + (p2 - p0) * t + (2 * p0 - 5 * p1 + 4 * p2 - p3) * t * t + (3 * p1 - p0 - 3 * p2 + p3) * t * t * t);

    public static void Shuffle<T>(IList<T> list)
    {
        for (var n = list.Count; n > 1; n--) list.Swap(Random.Shared.Next(n), n - 1);
    }
}
