using Engine.Timeline;
using Game;
using UIExtension;

namespace QXTimeline;

/// <summary>Says something below the picture, on the page with which the cut scene is skipped.</summary>
public sealed partial class CaptionTrack : TimelineTrack<CaptionTrack.Caption>
{
    [Authored]
    public sealed partial class Caption : TimelineClip
    {
        public int TextID;

        protected override void OnStarted(TimelineDirector director) => Show(TextExtension.GetText(TextID));

        protected override void OnStopped(TimelineDirector director) => Show("");

        private static void Show(string text)
        {
            if (Global.Instance && Global.UIManager.GetCurScene() is UISkipScene page) page.Say(text);
        }
    }
}
