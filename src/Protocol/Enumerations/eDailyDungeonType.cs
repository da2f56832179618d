/// <summary>Kinds of daily dungeon.</summary>
public enum eDailyDungeonType : byte
{
    None = 0,
    Treasure = 10,
    MagicLab = 20,
    DarkForest = 30,
}
