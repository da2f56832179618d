namespace TBL.ConstTable;

[TableFile(typeof(Const))]
public sealed partial class Loader;
