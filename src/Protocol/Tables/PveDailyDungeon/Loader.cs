namespace TBL.PveDailyDungeon;

[TableFile(typeof(BaseValue), typeof(DailyDungeonTotalInfo), typeof(DungeonPlayInfo), typeof(InitializeInfo))]
public sealed partial class Loader;
