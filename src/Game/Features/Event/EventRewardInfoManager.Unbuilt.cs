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

    /// <summary>An event has begun since then.</summary>
    public bool HasEvent(DateTime lastEventCheckTime_) => Unbuilt.Answer(false);

    public bool HasEvent(eEventRewardType eventRewardType_, EventId eventID_, DateTime lastEventCheckTime_) => Unbuilt.Answer(false);

    /// <param name="eventGroupID_">Below 0 for that of the event.</param>
    public bool HasReward(eEventRewardType eventRewardType_, EventId eventID_, int eventGroupID_) => Unbuilt.Answer(false);

    /// <summary>Tells of no events today.</summary>
    public void ResetShowEventNoti() => Unbuilt.Tell();

    /// <summary>The player has paid, so that the ranking of an event may have changed.</summary>
    public void RefreshEventRankingList(eChargingAccumulationType chargingAccumulationType_) => Unbuilt.Tell();
}
