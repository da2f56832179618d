namespace TBL.FieldSpawnSchedule;

[TableFile(typeof(SpawnScheduleInfo))]
public sealed partial class Loader;
