using LevelDesign;

namespace Service;

/// <summary>
/// Whoever is shown a cut scene can do nothing meanwhile, so monsters wait for him. Clients leave out what their player has seen before:
/// he walks on or strikes, and the fight goes on.
/// </summary>
internal sealed class Spectator(Hero hero) : Distraction(hero, Drift, TimeSpan.FromSeconds(1))
{
    /// <summary>How far somebody runs on before his client stops him.</summary>
    private const float Drift = 2;

    private static readonly TimeSpan s_longestScene = TimeSpan.FromSeconds(20);

    private readonly HashSet<LDOperateBase> _shown = [];

    /// <summary>Each scene is shown once, however often somebody crosses the place where it begins.</summary>
    public void Begin(LDOperateBase scene)
    {
        if (_shown.Add(scene)) Begin(s_longestScene);
    }
}
