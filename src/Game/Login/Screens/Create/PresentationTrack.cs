using Engine.Timeline;

namespace Game;

/// <summary>Lets a class show its movements one after the other.</summary>
public sealed partial class PresentationTrack : TimelineTrack<PresentationTrack.Movement>
{
    [Authored]
    public sealed partial class Movement : TimelineClip
    {
        /// <summary>The animator's state.</summary>
        public string State { get; set; } = "";

        internal ClassPresenter? Presenter { get; set; }

        protected override void OnStarted(TimelineDirector director) => Presenter.Live()?.Play(State);
    }

    protected override void OnBuilt(TimelineDirector director)
    {
        foreach (var movement in Clips) movement.Presenter = Find<ClassPresenter>();
    }
}
