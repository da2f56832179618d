namespace TBL.GuardianExploration;

[TableFile(typeof(BaseValue), typeof(ExplorationInfo))]
public sealed partial class Loader;
