namespace TBL.FieldSpawnSchedule;

/// <summary>A monster that comes at set times.</summary>
[Sheet]
public sealed partial class SpawnScheduleInfo
{
    [Key] public readonly int ID;
    public readonly int WorldMapID;
    public readonly int MonsterID;
    public readonly int MonsterLevel;
    public readonly float PositionX;
    public readonly float PositionY;
    public readonly float PositionZ;
    [Length(8)] public readonly eDayOfWeek[] DayOfWeek;
    [Length(8)] public readonly TimeSpan[] SpawnTime;
    [Length(8)] public readonly float[] Prob;
}
