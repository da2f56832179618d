using System.Globalization;
using TBL;

namespace Protocol.Tests.Tables;

/// <summary>Fills sheets for a test by naming the columns that matter to it.</summary>
internal static class Rows
{
    /// <summary>Replaces the rows of a sheet. A row is written "ID=5 Level=3 Values=1|2".</summary>
    public static T[] Set<T>(params string[] rows)
    {
        var sheet = SheetOf<T>();
        var made = Array.ConvertAll(rows, row => Parse(sheet, row));
        sheet.SetRows(made);
        return [.. made.Cast<T>()];
    }

    public static T One<T>(string row) => (T)Parse(SheetOf<T>(), row);

    private static ISheet SheetOf<T>() => (ISheet)typeof(T).BaseType!.GetProperty("Sheet_")!.GetValue(null)!;

    private static object Parse(ISheet sheet, string row)
    {
        var cells = new string?[sheet.Columns.Count];
        foreach (var pair in row.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var (name, value) = (pair[..pair.IndexOf('=')], pair[(pair.IndexOf('=') + 1)..]);
            cells[sheet.Columns.Index().Single(column => column.Item.Name == name).Index] = value;
        }
        return sheet.ParseRow(cells);
    }

    /// <summary>Shows which text a rule asked for, and with what.</summary>
    public static string ShowText(int id, object[] arguments) =>
        string.Join(' ', arguments.Select(argument => Convert.ToString(argument, CultureInfo.InvariantCulture)).Prepend($"#{id}"));
}
