using Engine.Timeline;

namespace Game;

/// <summary>A film that is acted anew each time: a stage far below the world, with a timeline that cuts from camera to camera.</summary>
public sealed partial class FilmStage : Component
{
    [Authored] private TimelineDirector _director = null!;

    /// <summary>Takes the place of the present music; none to leave that.</summary>
    [Authored] private SceneObject? _music;

    /// <summary>Seconds from the beginning.</summary>
    public double Time => _director.Time;

    public bool IsPlaying => _director && _director.IsPlaying;

    /// <param name="picture">What the cameras draw into.</param>
    public void Play(RenderTexture picture)
    {
        foreach (var camera in Owner.GetComponentsInChildren<Camera>(includeInactive: true)) camera.Target = picture;
        BgmSound.PlayBGM(_music);
        _director.Play();
    }
}
