namespace TBL.ClientOnlyTable;

/// <summary>An event of achievements that the HUD offers.</summary>
[Sheet]
public sealed partial class EventHUD
{
    [Key] public readonly int AchievementGruopID;
    public readonly int Title; // word id of the event's name
    [Length(12)] public readonly int[] refAchievementID; // the event's achievements, in order
    [Length(12)] public readonly int[] MessageID;
}
