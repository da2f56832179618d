namespace TBL.AiInfoTable;

[TableFile(typeof(AiInfo), typeof(BattlePhaseInfo), typeof(DeathBuffInfo), typeof(DeathAttackInfo))]
public sealed partial class Loader;
