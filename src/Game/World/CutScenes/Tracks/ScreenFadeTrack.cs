using Engine.Timeline;

namespace QXTimeline;

/// <summary>Covers the screen and shows it again. When the cut scene ends, however it does, the screen is lit.</summary>
public sealed partial class ScreenFadeTrack : TimelineTrack<ScreenFadeTrack.ScreenFadeAsset>
{
    [Authored]
    public sealed partial class ScreenFadeAsset : TimelineClip
    {
        public ScreenFadeType FadeType = ScreenFadeType.Out;

        /// <summary>The fade takes <see cref="FixedTime"/>, not as long as the clip.</summary>
        public bool UseFixedTime;
        public float FixedTime;

        public enum ScreenFadeType
        {
            Wait = 0,
            Out = 1,
            In = 2,
        }

        protected override void OnStarted(TimelineDirector director)
        {
            if (!Game.Global.Instance) return;
            var seconds = UseFixedTime ? FixedTime : (float)Duration;
            if (FadeType == ScreenFadeType.Out) Game.FadeInOut.current.FadeOut(seconds);
            else if (FadeType == ScreenFadeType.In) Game.FadeInOut.current.FadeIn(seconds);
        }
    }

    protected override void OnTimelineStopped(TimelineDirector director)
    {
        if (Game.Global.Instance) Game.FadeInOut.current.FadeIn(0);
    }
}
