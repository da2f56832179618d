namespace Engine.Timeline;

/// <summary>Plays sounds on its target, an audio source.</summary>
public sealed partial class AudioTrack : TimelineTrack<AudioTrack.Sound>
{
    public AudioSource? Source => Target.Live() as AudioSource;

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
        }
    }

    protected internal override void OnBuilt(TimelineDirector director)
    {
        foreach (var clip in Clips) clip.Source = Source;
    }

    protected internal override void OnTimelineStopped(TimelineDirector director) => Source?.Stop();
}
