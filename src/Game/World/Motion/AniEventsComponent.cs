namespace Game;

/// <summary>Carries events of movements for its object.</summary>
[Waiting("For bodies; none needs it yet.")]
public sealed partial class AniEventsComponent : Component
{
    public List<AniEvent> aniEvents = [];
}
