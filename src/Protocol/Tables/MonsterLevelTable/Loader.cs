namespace TBL.MonsterLevelTable;

[TableFile(typeof(MonsterBaseLevel), typeof(MonsterType))]
public sealed partial class Loader;
