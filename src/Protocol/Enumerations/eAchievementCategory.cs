/// <summary>Tabs of the achievements.</summary>
public enum eAchievementCategory : byte
{
    General = 0,
    Item = 1,
    Dungeon = 2,
    Battle = 3,
    PvP = 4,
    Guardian = 5,
    LevelUp = 6,
    None = 100,
}
