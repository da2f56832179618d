namespace TBL.ReferenceMonsterTable;

[TableFile(typeof(ReferenceTable))]
public sealed partial class Loader;
