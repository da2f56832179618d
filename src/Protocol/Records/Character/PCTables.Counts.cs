namespace DB.game;

public partial class PCTables
{
    /// <summary>How often the character did this in the present period; 0 once the period is over.</summary>
    /// <param name="id">Which of the counters of this type; without one, the first that there is.</param>
    public int UsedCount(eResetDateType type, int? id = null) =>
        reset_date_list.Find(used => used.type == type && (id == null || used.id == id)) is { } found && found.reset_date > RecordHost.Now() ? found.count : 0;
}
