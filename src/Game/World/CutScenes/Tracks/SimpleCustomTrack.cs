/*
 * Writes one log line for each call that the timeline makes to the track or to a clip, so the
 * order of the calls can be read from the log. The frame calls write a line every time, which
 * fills the log quickly.
 */
using Engine.Timeline;

namespace QXTimeline;

/// <summary>Tells in the log when a timeline calls its tracks and clips, for those who write tracks.</summary>
[Waiting("For cut scenes; none needs it yet.")]
public sealed partial class SimpleCustomTrack : TimelineTrack<SimpleCustomTrack.SimpleCustomAsset>
{
    [Authored]
    public sealed partial class SimpleCustomAsset : TimelineClip
    {
        protected override void OnBuilt(TimelineDirector director) => Tell("built");
        protected override void OnTimelineStopped(TimelineDirector director) => Tell("timeline stopped");
        protected override void OnBeforeFrame(TimelineDirector director) => Tell("before frame");
        protected override void OnFrame(TimelineDirector director) => Tell("frame");
        protected override void OnStarted(TimelineDirector director) => Tell("started");
        protected override void OnStopped(TimelineDirector director) => Tell("stopped");

        /// <summary>
        /// Inside the clip this hides the track's method of the same name, so clips log as
        /// information with their own prefix.
        /// </summary>
        private static void Tell(string what) => Log.Info("Behaviour " + what);
    }

    protected override void OnBuilt(TimelineDirector director) => Tell("built");
    protected override void OnFrame(TimelineDirector director) => Tell("frame");
    protected override void OnTimelineStopped(TimelineDirector director) => Tell("timeline stopped");

    /// <summary>
    /// Serves the track's own callbacks alone, and logs them as errors, which sets them apart from
    /// the clips' lines.
    /// </summary>
    private static void Tell(string what) => Log.Error("TrackBehaviour " + what);
}
