namespace TBL.ContentsTable;

[TableFile(typeof(Contents))]
public sealed partial class Loader;
