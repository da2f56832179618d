/*
 * Fills the tables of daily, weekly, monthly and repeated missions and of achievements, with
 * quantities so small that a test can reach them in a few steps. Missions and achievements name
 * their rewards by the numbers 501 to 503. SetRows does not set those rewards; Rewards offers them
 * as rows for the caller to add.
 */
using TableRows = Protocol.Tests.Tables.Rows;
using TBL.AchievementTable;
using TBL.Mission;

namespace Service.Tests;

/// <summary>Missions and achievements of the small world: nearly all ask for its monster.</summary>
internal static class Chores
{
    /// <summary>
    /// Rest and Price are no mission numbers: Rest is the RepeatTime of the repeated missions,
    /// Price the gold for changing a daily one.
    /// </summary>
    public const int Hunt = 1, Errand = 2, AllOfDay = 3, Week = 10, Month = 20, Again = 30, Kills = 40, Levels = 41, Travels = 42, Rest = 60, Price = 7;

    /// <summary>
    /// Each pair becomes one row, so (502, 20) gives "ID=502 CostType=Gold CostValue=20".
    /// </summary>
    public static readonly string[] Rewards = [.. new[] { (501, 10), (502, 20), (503, 30) }.Select(static reward => $"ID={reward.Item1} CostType=Gold CostValue={reward.Item2}")];

    public static void SetRows()
    {
        TableRows.Set<DailyMission>($"DailyMissionID={Hunt} MissionGroup=Field", $"DailyMissionID={Errand} MissionGroup=Contents", $"DailyMissionID={AllOfDay} MissionGroup=DailyMissionClear");
        // MissionGroup joins these to the daily missions above. Up to level 9 a Field mission can
        // be 11 or 12, from level 10 only 13. The Quantity of 2 in row 31 equals the number of the
        // other daily missions, Hunt and Errand.
        TableRows.Set<DailyMissionList>(
            $"DailyMissionListID=11 MissionGroup=Field MissionObjectiveType=Mission_Monster_ID_Kill_Quantity Argument={SmallWorld.Monster} Quantity=1 Min_Level=1 Max_Level=9 RewardID=501",
            "DailyMissionListID=12 MissionGroup=Field MissionObjectiveType=Mission_Monster_Total_Kill_Quantity Quantity=1 Min_Level=1 Max_Level=9 RewardID=501",
            "DailyMissionListID=13 MissionGroup=Field MissionObjectiveType=Mission_Monster_Total_Kill_Quantity Quantity=1 Min_Level=10 Max_Level=99 RewardID=501",
            "DailyMissionListID=21 MissionGroup=Contents MissionObjectiveType=Mission_Get_Cost_Quantity Argument=2 Quantity=5 Min_Level=1 Max_Level=9 RewardID=501",
            "DailyMissionListID=31 MissionGroup=DailyMissionClear MissionObjectiveType=Mission_Daily_Clear Quantity=2 Min_Level=1 Max_Level=9 RewardID=502");
        TableRows.Set<WeeklyMission>($"WeeklyMissionID={Week} MissionObjectiveType=Mission_WeeklyField Quantity=2 RewardID=503");
        // Quantities and rewards pair up by position: 1 gives reward 501, 2 gives 502. Both lists
        // must stay equally long.
        TableRows.Set<MonthlyMission>($"MonthlyMissionID={Month} MissionGroup=DailyMissionClear MissionObjectiveType=Mission_Daily_Clear_Count Quantity=1|2 RewardID=501|502");
        TableRows.Set<RepeatMission>($"RepeatMissionID={Again}");
        TableRows.Set<RepeatMissionList>(
            $"RepeatMissionID=51 ChangeCostType=Field MissionObjectiveType=Mission_Monster_Total_Kill_Quantity Quantity=1 Min_Level=1 Max_Level=9 RewardID=501 RepeatTime={Rest}",
            $"RepeatMissionID=52 ChangeCostType=Field MissionObjectiveType=Mission_Monster_Total_Kill_Quantity Quantity=1 Min_Level=1 Max_Level=9 RewardID=501 RepeatTime={Rest}");
        TableRows.Set<DailyChangeCost>($"ID=1 MissionGroup=Field ChangeCostType=Gold ChangeCost={Price}");
        // Kills has three steps, paired by position in the same way: 1, 2 and 9 kills give 10, 20
        // and 30 gold.
        TableRows.Set<Achievement>(
            $"AchievementID={Kills} AchievementType=Monster_Total_Kill_Quantity TypeAmount=1|2|9 RewardID=501|502|503 IsAllClear=1",
            $"AchievementID={Levels} AchievementType=Character_LevelUp TypeAmount=2 RewardID=503 IsAllClear=1",
            $"AchievementID={Travels} AchievementType=Entrance_GameMode_Count TypeAmount=2 RewardID=503 IsAllClear=1");
    }
}
