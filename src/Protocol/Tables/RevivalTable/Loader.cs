namespace TBL.RevivalTable;

[TableFile(typeof(Revival), typeof(FieldRevivalCostInfo))]
public sealed partial class Loader;
