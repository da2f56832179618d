namespace TBL.PveVelmarch;

/// <summary>Rules of the climb; the first row counts.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly int ID;
    public readonly int GameModeID; // game mode of the floor-climbing scene
    public readonly byte EntranceLevel; // lowest character level that opens the mode
    public readonly short DailyEntryCount; // entries per day
    public readonly TimeSpan DailyResetEntry;
    public readonly float AutoProgressTime;
}
