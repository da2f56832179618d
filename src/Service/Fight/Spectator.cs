using LevelDesign;
using TBL.Quest;

namespace Service;

/// <summary>
/// Whoever is shown a cut scene can do nothing meanwhile, so monsters wait for him and nobody harms him. Clients leave out what their player
/// has seen before: he walks on or strikes, and the fight goes on.
/// </summary>
internal sealed class Spectator(Hero hero) : Distraction(hero, Drift, TimeSpan.FromSeconds(1))
{
    /// <summary>How far somebody runs on before his client stops him.</summary>
    private const float Drift = 2;

    private static readonly TimeSpan s_longestScene = TimeSpan.FromSeconds(20), s_longestFilm = TimeSpan.FromSeconds(60);

    /// <summary>Each is shown once, however often somebody crosses the place where it begins.</summary>
    private readonly HashSet<object> _shown = [];

    /// <summary>Films of quests that have yet to begin.</summary>
    private int _toCome;

    public void Begin(LDOperateBase scene)
    {
        if (_shown.Add(scene)) Begin(s_longestScene);
    }

    /// <summary>A quest has come to one of its films. The window with a reward may open before it, so the client tells when it begins.</summary>
    public void Expect(QuestEvent film)
    {
        if (film.QuestEventType is eQuestEventType.CutScene or eQuestEventType.ClientOnlyMovieClipPlay && _shown.Add(film)) _toCome++;
    }

    /// <summary>The player cannot mind his character now. Only what a quest has announced protects him as a film does.</summary>
    public void BeginFilm()
    {
        if (_toCome == 0) return;
        _toCome--;
        Begin(s_longestFilm);
    }
}
