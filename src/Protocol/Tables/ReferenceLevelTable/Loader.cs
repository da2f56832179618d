namespace TBL.ReferenceLevelTable;

[TableFile(typeof(ReferenceTable))]
public sealed partial class Loader;
