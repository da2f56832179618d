/// <summary>Kinds of event page.</summary>
public enum eEventRewardType : byte
{
    /// <summary>
    /// None is 0, so it is also what a field of this type holds before anyone sets it.
    /// </summary>
    None = 0,
    FirstChargingReward = 10,
    DefaultMonthlyAmountPackage = 20,
    DefaultLevelUpPackage = 30,
    /// <summary>
    /// No member has the value 40, so the kinds can't be walked in steps of ten.
    /// </summary>
    SeasonalAttendanceReward = 50,
    SeasonalPlayTimeReward = 60,
    SeasonalCumulativeCharging = 70,
    SeasonalChargingRanking = 80,
    SeasonalBuyPlusOne = 90,
    EventLink = 100,
}
