namespace TBL.FieldSpawnSchedule;

/// <summary>A monster that comes at set times.</summary>
[Sheet]
public sealed partial class SpawnScheduleInfo
{
    [Key] public readonly int ID;
    public readonly int WorldMapID; // the place of the spawn in the world map's ids
    public readonly int MonsterID;
    public readonly int MonsterLevel; // the monster's level
    public readonly float PositionX; // spawn position, x
    public readonly float PositionY; // spawn position, y
    public readonly float PositionZ; // spawn position, z
    [Length(8)] public readonly eDayOfWeek[] DayOfWeek; // days of the schedule
    [Length(8)] public readonly TimeSpan[] SpawnTime; // times of the schedule
    [Length(8)] public readonly float[] Prob; // probabilities of the schedule
}
