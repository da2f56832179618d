namespace TBL.EventReward;

public sealed partial class SeasonalPlayTimeRewardInfo
{
    private const int SecondsOfMinute = 60, SecondsOfHour = 3600;

    /// <summary>The time that has to be played.</summary>
    public int Seconds => PlayTimeAccumulationCheckValue * (PlayTimeAccumulationCheckType == ePlayTimeAccumulationType.Minute ? SecondsOfMinute : SecondsOfHour);
}
