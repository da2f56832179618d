using DB.game;

namespace Game;

public sealed partial class EventRewardInfoManager
{
    /// <summary>Tells of events, once a day.</summary>
    public void ShowEventNotiPopup() => Unbuilt.Tell();

    public void UpdateEventInfo() => Unbuilt.Tell();

    public void ResetRankingInfo() => Unbuilt.Tell();

    /// <summary>Begins with the records of a character.</summary>
    public void RefreshInfo() => Unbuilt.Tell();

    /// <summary>There are other events now.</summary>
    public void EventInfoChanged() => Unbuilt.Tell();

    public void RefreshHasReward() => Unbuilt.Tell();

    public void SetCumulativeChargingInfo(List<t_event_cumulative_charging> changedInfoList_) => Unbuilt.Tell();

    public bool HasEvent() => Unbuilt.Answer(false);

    /// <summary>An event's reward waits.</summary>
    public bool HasReward() => Unbuilt.Answer(false);
}
