namespace Game;

/// <summary>All events of the movements of one kind of body.</summary>
public sealed partial class ActorAniEventTable : DataAsset
{
    public List<AniEvent> aniEvents = [];
}
