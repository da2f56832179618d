namespace TBL.LoadingTable;

[TableFile(typeof(Loading), typeof(LoadingTip), typeof(LoadingImg))]
public sealed partial class Loader;
