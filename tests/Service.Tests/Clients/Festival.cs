/*
 * Fills the tables for six kinds of events, a daily attendance and two coupons, and holds the
 * numbers by which they can be checked. SetRows puts the rows in place, called by
 * SmallWorld.Write, which adds Rewards to the fixed rewards of the world. One number per kind
 * joins an event, its type and its settings, and within an event the gold received tells which
 * step was paid.
 */
using TBL.AttendanceReward;
using TBL.EventCalendar;
using TBL.EventReward;
using TableRows = Protocol.Tests.Tables.Rows;

namespace Service.Tests;

/// <summary>Events of the small world. Each step gives as much gold as its reward's number says above 600.</summary>
internal static class Festival
{
    /// <summary>
    /// The first six serve as EventID, EventTypeID and RefEventID alike, so a new kind needs a
    /// number that none of them has. Days is no kind but the count of daily attendance rewards.
    /// </summary>
    public const int Attendance = 1, PlayTime = 2, Spending = 3, Ranking = 4, FirstPurchase = 5, Levels = 6, Days = 3;

    /// <summary>
    /// On Monday the first of these is within its dates, while the second ended on the first of
    /// January of that year.
    /// </summary>
    public const string Code = "THIRDLAMP", OldCode = "SECONDLAMP";

    /// <summary>A Monday, on which a season begins.</summary>
    public const string Monday = "2031-05-05T12:00:00";

    /// <summary>
    /// Range takes a start and a count, so these are 601 to 609, worth 1 to 9 gold. A step that
    /// names a reward beyond 609 needs a larger count here.
    /// </summary>
    public static readonly string[] Rewards = [.. Enumerable.Range(601, 9).Select(static id => $"ID={id} CostType=Gold CostValue={id - 600}")];

    /// <summary>The present season of an event, by its kind.</summary>
    public static EventId IdOf(MultiGame.ServerPrx.TwowayResponseObject_RequestEventsList__ list, int kind) => list.event_list.Find(info => info.event_type_id == kind)!.event_id;

    public static void SetRows()
    {
        TableRows.Set<EventType>(
            $"EventTypeID={Attendance} EventRewardEnum=SeasonalAttendanceReward", $"EventTypeID={PlayTime} EventRewardEnum=SeasonalPlayTimeReward",
            $"EventTypeID={Spending} EventRewardEnum=SeasonalCumulativeCharging", $"EventTypeID={Ranking} EventRewardEnum=SeasonalChargingRanking",
            $"EventTypeID={FirstPurchase} EventRewardEnum=FirstChargingReward", $"EventTypeID={Levels} EventRewardEnum=DefaultLevelUpPackage");
        // RefEventID leads to the row with the same number in the table of that kind: event 4 is
        // of type 4 and refers to ranking 4.
        TableRows.Set<TBL.EventCalendar.Event>([.. new[] { Attendance, PlayTime, Spending, Ranking, FirstPurchase, Levels }.Select(static id =>
            $"EventID={id} EventTypeID={id} RefEventID={id} OnType=Seasonal Begin=2031-05-05T00:00:00Z Days=14 Rest=7")]);
        TableRows.Set<SeasonalAttendance>($"SeasonalAttendanceID={Attendance} RefSeasonalAttendanceRewardGroupID=1");
        TableRows.Set<SeasonalAttendanceRewardInfo>(
            "SeasonalAttendanceRewardInfoID=11 SeasonalAttendanceRewardGroupID=1 RewardID=601", "SeasonalAttendanceRewardInfoID=12 SeasonalAttendanceRewardGroupID=1 RewardID=602");
        TableRows.Set<SeasonalPlayTime>($"SeasonalPlayTimeID={PlayTime} RefSeasonalPlayTimeRewardGroupID=1 PlayTimeAccumulationType=Day");
        // Ten minutes give reward 601, 1 gold, and one hour gives 602, 2 gold.
        TableRows.Set<SeasonalPlayTimeRewardInfo>(
            "SeasonalPlayTimeRewardInfoID=21 SeasonalPlayTimeRewardGroupID=1 PlayTimeAccumulationCheckType=Minute PlayTimeAccumulationCheckValue=10 RewardID=601",
            "SeasonalPlayTimeRewardInfoID=22 SeasonalPlayTimeRewardGroupID=1 PlayTimeAccumulationCheckType=Hour PlayTimeAccumulationCheckValue=1 RewardID=602");
        TableRows.Set<SeasonalCumulativeCharging>($"SeasonalCumulativeChargingID={Spending} RefSeasonalCumulativeChargingGroupID=1 ChargingAccumulationType=UsingCash ChargingAccumulationResetType=Total");
        TableRows.Set<CumulativeChargingRewardInfo>("SeasonalCumulativeChargingInfoID=31 SeasonalCumulativeChargingGroupID=1 ChargingAccumulationValue=50 RewardID=603");
        TableRows.Set<SeasonalChargingRanking>($"SeasonalChargingChargingRankingID={Ranking} RefSeasonalChargingRankingGroupID=1 SeasonalChargingRankingType=UsingCash SeasonEndRewardSendMailType=Event");
        // First place gives 4 gold and places two to nine give 5, so the amount shows on which
        // side of the rival somebody ended.
        TableRows.Set<ChargingRankingRewardInfo>("SeasonalChargingRankingInfoID=41 SeasonalChargingRankingGroupID=1 StartRanking=1 EndRanking=1 RewardID=604", "SeasonalChargingRankingInfoID=42 SeasonalChargingRankingGroupID=1 StartRanking=2 EndRanking=9 RewardID=605");
        TableRows.Set<Rival>($"RivalID=1 RefEventID={Ranking} Name=Tobb Value=140");
        // Days 1 to 3 give rewards 601 to 603, which is 1, 2 and 3 gold.
        TableRows.Set<DailyAttendanceReward>([.. Enumerable.Range(1, Days).Select(static day => $"ID={day} DayIndex={day} RewardID={600 + day}")]);
        TableRows.Set<Coupon>($"Code={Code} RewardID=606 Begin=2031-01-01T00:00:00Z End=2032-01-01T00:00:00Z", $"Code={OldCode} RewardID=606 Begin=2030-01-01T00:00:00Z End=2031-01-01T00:00:00Z");
    }
}
