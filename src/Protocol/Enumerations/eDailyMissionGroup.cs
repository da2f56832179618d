/// <summary>Groups of daily missions.</summary>
public enum eDailyMissionGroup
{
    Field = 10,
    Dungeon = 20,
    Contents = 30,
    DailyMissionClear = 100,
}
