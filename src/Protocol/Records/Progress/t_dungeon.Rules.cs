namespace DB.game;

public partial class t_dungeon
{
    /// <summary>The entries that still count at a level.</summary>
    public short GetValidEntryCount(int dungeonLevel) =>
        RecordHost.Now() < reset_date.ElementAtOrDefault(dungeonLevel) ? entry_count.ElementAtOrDefault(dungeonLevel) : (short)0;
}
