namespace TBL.RewardReferenceTable;

[TableFile(typeof(ReferenceTable))]
public sealed partial class Loader;
