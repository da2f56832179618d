namespace TBL.ManageToolsTable;

[TableFile(typeof(Message), typeof(DisplayName), typeof(Language))]
public sealed partial class Loader;
