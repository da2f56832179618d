/*
 * Sorts its clips by start when the timeline is built, then asks each one every frame whether the
 * director's time must jump back to that clip's start.
 */
using Engine.Timeline;

namespace QXTimeline;

/// <summary>Plays stretches of the cut scene again.</summary>
[Waiting("For cut scenes; none needs it yet.")]
public sealed partial class LoopingTrack : TimelineTrack<LoopingTrack.LoopingAsset>
{
    private LoopingAsset[] _inOrder = [];

    [Authored]
    public sealed partial class LoopingAsset : TimelineClip
    {
        /// <summary>How often it is repeated; below 1 until somebody ends the cut scene.</summary>
        [Authored] private int _count = 1;

        private int _done;

        internal void Begin() => _done = 0;

        internal void JumpBack(TimelineDirector director)
        {
            // With a count of 1, the first arrival at End jumps back and the second passes, so the
            // stretch is seen twice. A count of 0 or less jumps every time.
            if (director.Time < End || _count > 0 && _done >= _count) return;
            director.Time = Start;
            _done++;
        }
    }

    protected override void OnBuilt(TimelineDirector director)
    {
        _inOrder = [.. Clips.OrderBy(static clip => clip.Start)];
        foreach (var clip in _inOrder) clip.Begin();
    }

    protected override void OnFrame(TimelineDirector director)
    {
        if (!director.IsPlaying) return;
        foreach (var clip in _inOrder) clip.JumpBack(director);
    }
}
