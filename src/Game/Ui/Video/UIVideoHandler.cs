using System.Collections;
using Engine.UI;

namespace Game;

/// <summary>Plays a film on a picture of the screen as soon as it is there, and hides the picture at the end.</summary>
[Waiting("Films are acted in scenes.")]
public sealed partial class UIVideoHandler : Component
{
    [Authored] private RawImage? screen;
    [Authored] private VideoPlayer? videoPlayer;
    private AudioSource? audioSource;

    /// <summary>True from the call that plays the film until its end, so that it starts once.</summary>
    private bool isPlaying;

    public VideoPlayer? Player => videoPlayer.Live();

    public bool IsPlaying => videoPlayer && videoPlayer.IsPlaying;

    public void Play()
    {
        if (!IsPlaying && !isPlaying) StartRoutine(PlayVideo());
    }

    public void Stop()
    {
        if (IsPlaying) StopVideo();
    }

    public void StopVideo()
    {
        if (audioSource) audioSource.Stop();
        if (videoPlayer) videoPlayer.Stop();
        isPlaying = false;
    }

    /// <summary>Shows the film's first picture without playing it.</summary>
    public IEnumerator PrepareVideo()
    {
        if (videoPlayer == null) yield break;
        videoPlayer.Prepare();
        while (!videoPlayer.IsPrepared) yield return Wait.Seconds(0.5f);
        if (screen) screen.Texture = videoPlayer.Texture;
    }

    protected override void OnStarted()
    {
        audioSource = GetComponent<AudioSource>();
        Play();
    }

    /// <summary>A film that is switched off half-way can be played again.</summary>
    protected override void OnDisabled() => StopVideo();

    private IEnumerator PlayVideo()
    {
        if (videoPlayer == null || screen == null) yield break;
        isPlaying = true;
        yield return Wait.EndOfFrame;
        videoPlayer.Source = audioSource;
        screen.Color = Color.Black;
        videoPlayer.Prepare();
        while (!videoPlayer.IsPrepared) yield return null;

        screen.Color = Color.White;
        videoPlayer.Play();
        while (videoPlayer.IsPlaying)
        {
            screen.Texture = videoPlayer.Texture;
            yield return null;
        }
        StopVideo();
        screen.Color = new Color(0, 0, 0, 0);
        screen.Texture = null;
    }
}
