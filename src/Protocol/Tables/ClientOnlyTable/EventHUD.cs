namespace TBL.ClientOnlyTable;

/// <summary>An event of achievements that the HUD offers.</summary>
[Sheet]
public sealed partial class EventHUD
{
    [Key] public readonly int AchievementGruopID;
    /// <summary>Word id of the event's name.</summary>
    public readonly int Title;
    /// <summary>The event's achievements, in order.</summary>
    [Length(12)] public readonly int[] refAchievementID;
    [Length(12)] public readonly int[] MessageID;
}
