namespace TBL.PlayerControlInfoTable;

[TableFile(typeof(PlayerControlInfo), typeof(Town))]
public sealed partial class Loader;
