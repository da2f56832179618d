using Engine.Timeline;

namespace Game;

/// <summary>Cuts from camera to camera.</summary>
public sealed partial class CutTrack : TimelineTrack<CutTrack.Shot>
{
    [Authored]
    public sealed partial class Shot : TimelineClip
    {
        /// <summary>Is active while the shot lasts.</summary>
        public SceneObject Camera { get; set; } = null!;

        protected override void OnStarted(TimelineDirector director) => Camera.SetActive(true);

        protected override void OnStopped(TimelineDirector director) => Camera.Show(false);
    }
}
