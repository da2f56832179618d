namespace TBL.DungeonTable;

[TableFile(typeof(AreaInfo), typeof(DungeonInfo), typeof(DungeonLevelInfo), typeof(MissionInfo), typeof(MissionGroup), typeof(Revive))]
public sealed partial class Loader;
