using TBL.AchievementTable;

namespace TBL.ClientOnlyTable;

public sealed partial class EventHUD
{
    /// <summary>The event's achievements in order, without ids that name none.</summary>
    public List<Achievement> tblAchievements => field ??= [.. refAchievementID
        .Select(id => Achievement.Map_.GetValueOrDefault(id)).OfType<Achievement>()];
}
