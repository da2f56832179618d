namespace TBL.ExpTable;

[TableFile(typeof(Exp))]
public sealed partial class Loader;
