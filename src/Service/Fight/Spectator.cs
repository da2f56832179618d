using System.Numerics;
using DB;

namespace Service;

/// <summary>
/// Whoever is shown a cut scene can do nothing meanwhile, so monsters wait for him. Clients leave out what their player has seen before:
/// he walks on or strikes, and the fight goes on.
/// </summary>
internal sealed class Spectator(Hero hero)
{
    /// <summary>How far somebody runs on before his client stops him.</summary>
    private const float Drift = 2;

    private static readonly TimeSpan s_longestScene = TimeSpan.FromSeconds(20), s_lastStroke = TimeSpan.FromSeconds(1);

    private DateTime _begin, _end;
    private Vector3 _place;

    public bool IsWatching => RecordHost.Now() < _end && Vector3.Distance(hero.Position, _place) < Drift;

    public void Begin()
    {
        (_begin, _place) = (RecordHost.Now(), hero.Position);
        _end = _begin + s_longestScene;
    }

    /// <summary>The character strikes. What it had begun before does not count.</summary>
    public void Act()
    {
        if (RecordHost.Now() > _begin + s_lastStroke) _end = default;
    }
}
