namespace TBL.CostTable;

[TableFile(typeof(Cost))]
public sealed partial class Loader;
