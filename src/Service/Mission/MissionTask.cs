using TBL.Mission;

namespace Service;

/// <summary>What a mission asks for; nothing when there is no mission.</summary>
internal readonly record struct MissionTask(eMissionObjectType Kind, int[] Wanted, int Quantity)
{
    public static MissionTask Of(DailyMissionList? row) => row == null ? default : new MissionTask(row.MissionObjectiveType, row.Argument, row.Quantity);

    public static MissionTask Of(WeeklyMission? row) => row == null ? default : new MissionTask(row.MissionObjectiveType, row.Argument, row.Quantity);

    public static MissionTask Of(RepeatMissionList? row) => row == null ? default : new MissionTask(row.MissionObjectiveType, row.Argument, row.Quantity);

    /// <param name="facts">The number of a monster, an item, a place. Tasks that name none mean every one.</param>
    public bool Means(ReadOnlySpan<int> facts) => !Array.Exists(Wanted, static wanted => wanted > 0) || facts.ContainsAny(Wanted);
}
