namespace TBL.PveVelmarch;

/// <summary>Rules of the climb; the first row counts.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly int ID;
    public readonly int GameModeID;
    public readonly byte EntranceLevel;
    public readonly short DailyEntryCount;
    public readonly TimeSpan DailyResetEntry;
    public readonly float AutoProgressTime;
}
