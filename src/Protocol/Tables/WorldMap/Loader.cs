namespace TBL.WorldMap;

[TableFile(typeof(World), typeof(Chapter), typeof(Zone), typeof(ZoneScheduler), typeof(ZoneSchedulerEndAlarm))]
public sealed partial class Loader;
