namespace TBL.FieldSpawnSchedule;

/// <summary>A monster that comes at set times.</summary>
[Sheet]
public sealed partial class SpawnScheduleInfo
{
    [Key] public readonly int ID;
    /// <summary>The place of the spawn in the world map's ids.</summary>
    public readonly int WorldMapID;
    public readonly int MonsterID;
    /// <summary>The monster's level.</summary>
    public readonly int MonsterLevel;
    /// <summary>Spawn position, x.</summary>
    public readonly float PositionX;
    /// <summary>Spawn position, y.</summary>
    public readonly float PositionY;
    /// <summary>Spawn position, z.</summary>
    public readonly float PositionZ;
    /// <summary>Days of the schedule.</summary>
    [Length(8)] public readonly eDayOfWeek[] DayOfWeek;
    /// <summary>Times of the schedule.</summary>
    [Length(8)] public readonly TimeSpan[] SpawnTime;
    /// <summary>Probabilities of the schedule.</summary>
    [Length(8)] public readonly float[] Prob;
}
