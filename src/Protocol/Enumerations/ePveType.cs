/// <summary>The challenges that one plays alone, as their entries are counted.</summary>
public enum ePveType
{
    NONE = 0,
    ChallengeTower = 1,
    Velmarch = 2,
    DailyDungeon = 3,
}
