namespace TBL.AchievementTable;

[TableFile(typeof(Achievement), typeof(AchievementType))]
public sealed partial class Loader;
