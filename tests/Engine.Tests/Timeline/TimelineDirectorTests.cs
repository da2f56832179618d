/*
 * Checks when a timeline director starts, stops, blends and ends its clips. Build puts a recording
 * track and a director on one object, and the track's notes log each notice with their index, so
 * order can be compared as a single string.
 */
using Engine.Timeline;

namespace Engine.Tests.Timeline;

public sealed partial class TimelineDirectorTests : HeadlessHost
{
    [Fact]
    public void ClipsPlayInTimeAndHearWhatHappensToThem()
    {
        // The clips run from 0.125 to 0.375 and from 0.375 to 0.625, so they touch without
        // overlapping.
        var (director, track) = Build((0.125, 0.25), (0.375, 0.25));
        director.Play();
        Frames(60);
        Assert.False(director.IsPlaying);
        // At the shared moment the first clip stops before the second starts, and the end is told
        // only once both are over.
        Assert.Equal("built0 built1 start0 stop0 start1 stop1 end0 end1", string.Join(' ', track.Calls));
    }

    [Fact]
    public void OverlappingClipsShareTheirWeight()
    {
        var (director, track) = Build((0, 1), (0.5, 1));
        director.Play();
        // The clips overlap from 0.5 to 1, and 0.75 is halfway, so each weighs 0.5.
        director.Time = 0.75;
        director.Evaluate();
        Assert.Equal(0.5f, track.Clips[0].Weight, 0.01);
        Assert.Equal(0.5f, track.Clips[1].Weight, 0.01);
    }

    [Fact]
    public void AnActivationTrackShowsItsTargetWhileAClipPlays()
    {
        var shown = new SceneObject("shown");
        var owner = new SceneObject("director");
        var track = owner.AddComponent<ActivationTrack>();
        track.Target = shown;
        track.Add(new ActivationTrack.Span { Start = 0.2, Duration = 0.2 });
        track.Add(new ActivationTrack.Span { Start = 0.6, Duration = 0.2 });
        owner.AddComponent<TimelineDirector>().Play();
        var seen = "";
        // Looks before each step of about 0.1 s, so the digits stand for 0, 0.1 and so on to 0.6.
        // A clip's start counts as shown, its end at 0.4 does not.
        for (var i = 0; i < 7; i++)
        {
            seen += shown.ActiveSelf ? '1' : '0';
            Frames(6);
        }
        Assert.Equal("0011001", seen);
    }

    private static (TimelineDirector, Recorder) Build(params (double Start, double Duration)[] clips)
    {
        var owner = new SceneObject("director");
        var track = owner.AddComponent<Recorder>();
        foreach (var (start, duration) in clips) track.Add(new Recorder.Note { Track = track, Start = start, Duration = duration });
        var director = owner.AddComponent<TimelineDirector>();
        // Stopping and then clearing drops whatever the setup logged, so a test sees only what
        // follows its own Play.
        director.Stop();
        track.Calls.Clear();
        return (director, track);
    }

    private sealed partial class Recorder : TimelineTrack<Recorder.Note>
    {
        public List<string> Calls { get; } = [];

        public sealed partial class Note : TimelineClip
        {
            public Recorder Track { get; init; } = null!;

            protected internal override void OnBuilt(TimelineDirector director) => Tell("built");
            protected internal override void OnStarted(TimelineDirector director) => Tell("start");
            protected internal override void OnStopped(TimelineDirector director) => Tell("stop");
            protected internal override void OnTimelineStopped(TimelineDirector director) => Tell("end");

            /// <summary>
            /// The number is the clip's place in the track, so Track must be set when a note is
            /// created.
            /// </summary>
            private void Tell(string what) => Track.Calls.Add(what + Track.Clips.ToList().IndexOf(this));
        }
    }
}
