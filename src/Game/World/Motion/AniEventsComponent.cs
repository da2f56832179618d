namespace Game;

/// <summary>Carries events of movements for its object.</summary>
public sealed partial class AniEventsComponent : Component
{
    public List<AniEvent> aniEvents = [];
}
