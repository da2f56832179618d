namespace TBL.ServerList;

[TableFile(typeof(ServerList), typeof(ServerListTab))]
public sealed partial class Loader;
