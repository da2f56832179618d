namespace TBL.BattleConditionTable;

[TableFile(typeof(BattleConditionInfoGroup), typeof(BattleConditionInfo))]
public sealed partial class Loader;
