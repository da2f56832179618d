namespace TBL;

/// <summary>Every table file of the game.</summary>
[TableCatalogue]
public static partial class TableFiles
{
    /// <summary>Forgets all rows and what the rules were told of the program, as before the first load.</summary>
    public static void Reset()
    {
        foreach (var sheet in All.SelectMany(file => file.Sheets)) sheet.SetRows([]);
        TableHost.Reset();
    }
}
