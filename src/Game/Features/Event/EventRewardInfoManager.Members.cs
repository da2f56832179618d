namespace Game;

public sealed partial class EventRewardInfoManager
{
    public void UpdateEventInfo() => Unbuilt.Tell();

    public void ResetRankingInfo() => Unbuilt.Tell();
}
