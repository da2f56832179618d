/// <summary>What is counted for a period.</summary>
public enum eResetDateType : short
{
    None = 0,
    HonorDetailNew = 1,
    /// <summary>
    /// The values have gaps, such as 2 and 4, so a number cast to this type may match no member.
    /// </summary>
    PvPPlayCount = 3,
    PvePlayCount = 5,
    TransportationPoint = 6,
    PvPDailyPoint = 10,
    PvPDailyPointRewardID = 11,
    PvPDailyRechargeCount = 14,
    PvEDailyVelmarchUseSweep = 16,
    PvePlayResetCount = 25,
}
