/*
 * Gives every sound clip the one audio source found from the target, then lets each clip load and
 * play its sound there when the director starts it. Stopping the timeline stops the source.
 */
namespace Engine.Timeline;

/// <summary>Plays sounds on its target's audio source.</summary>
public sealed partial class AudioTrack : TimelineTrack<AudioTrack.Sound>
{
    /// <summary>A timeline that begins further on finds its sounds there too.</summary>
    private const double Late = 0.1;

    public AudioSource? Source => Find<AudioSource>();

    [Authored]
    public sealed partial class Sound : TimelineClip
    {
        public AudioClip? Clip { get; set; }

        public float Volume { get; set; } = 1;

        internal AudioSource? Source { get; set; }

        protected internal override void OnStarted(TimelineDirector director)
        {
            if (Source.Live() is not { } source) return;
            source.Clip = Clip;
            source.Volume = Volume;
            source.Play();
            // A clip that starts at 2 and is entered at 5 continues from second 3; a delay of up
            // to 0.1 plays from the beginning.
            if (director.Time - Start > Late) source.Time = (float)(director.Time - Start);
        }
    }

    protected internal override void OnBuilt(TimelineDirector director)
    {
        // The director builds tracks before it starts clips, so the source is set by then.
        foreach (var clip in Clips) clip.Source = Source;
    }

    protected internal override void OnTimelineStopped(TimelineDirector director) => Source.Live()?.Stop();
}
