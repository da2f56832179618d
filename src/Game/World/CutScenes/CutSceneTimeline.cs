using System.Collections;
using Engine.Timeline;

namespace Game;

/// <summary>Plays the cut scene of a boss, then goes. Whatever ends it, the world is as it was.</summary>
public sealed partial class CutSceneTimeline : Component
{
    private TimelineDirector? _director;
    private Action? _onEnd;
    private bool _isPlaying;

    /// <summary>The boss that the running cut scene is about; 0 for none.</summary>
    public static int CurrentCutSceneBossMonsterId { get; internal set; }

    /// <summary>A film has the screen, whoever shows it.</summary>
    public static bool IsInFilm => Main.IsInCutScene || CurrentCutSceneBossMonsterId != 0;

    /// <summary>Takes away any film, whoever shows it. Without its world it would go on over the next screen, and close that at its end.</summary>
    internal static void EndFilm()
    {
        Main.Instance.Live()?.TakeCutSceneAway();
        DestroyNow(Scenes.FindComponent<BossEntrance>().Live()?.Owner);
    }

    /// <summary>Makes the cut scene of a path; none where there is none.</summary>
    public static CutSceneTimeline? GetCutSceneTimeline(string cutscenePath)
    {
        if (Global.ResourceManager.LoadAsset<SceneObject>(cutscenePath, false)?.Copy() is not { } made) return null;
        if (made.GetComponent<CutSceneTimeline>() is { } timeline) return timeline;
        Log.Error($"The cut scene {cutscenePath} has no {nameof(CutSceneTimeline)}.");
        Destroy(made);
        return null;
    }

    public double GetPlayTime() => _director.Live()?.Duration ?? 0;

    public void StartCutScene(int bossMonsterId, Action? onEnd)
    {
        (_onEnd, _isPlaying, CurrentCutSceneBossMonsterId) = (onEnd, true, bossMonsterId);
        StartRoutine(Play());
    }

    protected override void OnCreated() => _director = GetComponent<TimelineDirector>();

    /// <summary>Who leaves the world in the middle of it finds everything as usual in the next one.</summary>
    protected override void OnDestroyed() => End();

    private IEnumerator Play()
    {
        if (_director.Live() is { } director)
        {
            Main.BeginCutScene(Owner, director);
            // The player may skip it, which ends the director.
            do
            {
                ShowAllCommanders(false);
                yield return null;
            } while (director && director.IsPlaying);
        }
        ShowAllCommanders(true);
        yield return null;
        End();
        Destroy(Owner);
    }

    private void End()
    {
        if (!_isPlaying) return;
        _isPlaying = false;
        CurrentCutSceneBossMonsterId = 0;
        ShowAllCommanders(true);
        _onEnd?.Invoke();
    }
}
