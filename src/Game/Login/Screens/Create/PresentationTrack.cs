using Engine.Timeline;

namespace Game;

/// <summary>Lets somebody on a stage show movements one after the other.</summary>
public sealed partial class PresentationTrack : TimelineTrack<PresentationTrack.Movement>
{
    [Authored]
    public sealed partial class Movement : TimelineClip
    {
        /// <summary>The animator's state.</summary>
        public string State { get; set; } = "";

        /// <summary>Where it begins; none for where the last movement ended.</summary>
        public Transform? From { get; set; }

        internal StagePresenter? Presenter { get; set; }

        protected override void OnStarted(TimelineDirector director) => Presenter.Live()?.Play(State, From);
    }

    protected override void OnBuilt(TimelineDirector director)
    {
        foreach (var movement in Clips) movement.Presenter = Find<StagePresenter>();
    }
}
