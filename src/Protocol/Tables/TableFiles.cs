namespace TBL;

/// <summary>Every table file of the game.</summary>
[TableCatalogue]
public static partial class TableFiles;
