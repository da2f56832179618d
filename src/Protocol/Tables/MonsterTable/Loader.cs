namespace TBL.MonsterTable;

[TableFile(typeof(Monster), typeof(AttackInfo), typeof(MonsterGroupCondition), typeof(LevelGapReward), typeof(Resistance))]
public sealed partial class Loader;
