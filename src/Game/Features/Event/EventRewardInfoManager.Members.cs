namespace Game;

public sealed partial class EventRewardInfoManager
{
    /// <summary>Tells of events, once a day.</summary>
    public void ShowEventNotiPopup() => Unbuilt.Tell();

    public void UpdateEventInfo() => Unbuilt.Tell();

    public void ResetRankingInfo() => Unbuilt.Tell();
}
