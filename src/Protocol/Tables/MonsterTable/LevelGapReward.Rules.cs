namespace TBL.MonsterTable;

public sealed partial class LevelGapReward
{
    /// <summary>What holds for a hunter whose field is so many levels above his own; null when he loses nothing.</summary>
    public static LevelGapReward? Of(int gap) => Array.Find(Array_, row => row.LevelGapMin <= gap && gap < row.LevelGapMax);
}
