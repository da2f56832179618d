namespace TBL.ClientOnlyTable;

/// <summary>An event of achievements that the HUD offers.</summary>
[Sheet]
public sealed partial class EventHUD
{
    [Key] public readonly int AchievementGruopID;
    public readonly int Title;
    [Length(12)] public readonly int[] refAchievementID;
    [Length(12)] public readonly int[] MessageID;
}
