/*
 * Both methods only call Unbuilt.Tell; the list passed in is not read.
 */
using DB.game;

namespace Game;

// What follows from changed records.
public sealed partial class EventRewardInfoManager
{
    public void RefreshHasReward() => Unbuilt.Tell();

    public void SetCumulativeChargingInfo(List<t_event_cumulative_charging> changedInfoList_) => Unbuilt.Tell();
}
