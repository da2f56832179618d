namespace TBL.EventReward;

[TableFile(
    typeof(EventType),
    typeof(FirstCharging),
    typeof(DefaultMonthlyAmountPackage),
    typeof(DefaultLevelUpPackage),
    typeof(DefaultLevelUpPackageRewardInfo),
    typeof(SeasonalAttendance),
    typeof(SeasonalAttendanceRewardInfo),
    typeof(SeasonalPlayTime),
    typeof(SeasonalPlayTimeRewardInfo),
    typeof(SeasonalCumulativeCharging),
    typeof(CumulativeChargingRewardInfo),
    typeof(SeasonalChargingRanking),
    typeof(ChargingRankingRewardInfo),
    typeof(SeasonalBuyPlusOne),
    typeof(SeasonalBuyPlusOneRewardInfo),
    typeof(EventLink))]
public sealed partial class Loader;
