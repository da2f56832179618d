namespace TBL.TargetApplyTable;

[TableFile(typeof(TargetApplyInfo))]
public sealed partial class Loader;
