namespace TBL.PCConnectCondition;

[TableFile(typeof(ConnectCondition))]
public sealed partial class Loader;
