namespace TBL.BossDictionary;

[TableFile(typeof(DungeonBoss), typeof(RaidBoss))]
public sealed partial class Loader;
