/*
 * Times the reading of tables from memory, first those of the compiled content if there are any,
 * then generated large ones, and after that single lookups. Load feeds each file to its loader and
 * sets up the message tables, as a whole round. The lookups work on what the last Load left in the
 * static tables, so they have to come after it.
 */
using System.Globalization;
using Engine;
using TBL;
using TBL.ItemTable;
using UIExtension;

namespace Bench.Data;

/// <summary>What the login reads, and how texts and rows are found afterwards.</summary>
[Bench("data")]
public static class DataBench
{
    private const int ManyRows = 200_000;

    public static void Run(Report report)
    {
        using var host = new Host(new HostSettings());
        if (Shipped() is { Length: > 0 } shipped) Load(report, "the tables of the present content", shipped, 1000);
        Load(report, "tables with 200,000 rows", Grown(), 3000);

        // Takes the keys of the last rows, which exist only once the tables are filled.
        var (word, item) = (TBL.Message_UI.Word.Array_[^1].ID, Item.Array_[^1].ID);
        TextExtension.InitMessageTables();
        Free(report, report.Time("a text by its number", () => Repeat(() => TextExtension.GetText(word).Length), 1000));
        Free(report, report.Time("a row by its key", () => Repeat(() => Item.Find(item)!.Grade), 1000));
        TableFiles.Reset();
    }

    private static void Repeat(Func<int> look)
    {
        var sum = 0;
        for (var i = 0; i < 1000; i++) sum += look();
        // Makes the result depend on the sum, so that the lookups cannot be dropped as unused
        // work.
        GC.KeepAlive(sum == int.MinValue ? look : null);
    }

    private static void Free(Report report, Figure figure) =>
        report.Line($"allocates {figure.BytesPerOperation:F0} bytes, promised none");

    private static void Load(Report report, string name, (TableLoader Loader, byte[] File)[] files, double promised)
    {
        // Lives outside the timed action, so it keeps the slowest single file of all rounds and
        // not of the last one alone.
        var longest = (Name: "", Milliseconds: 0.0);
        var figure = report.Time(name, () =>
        {
            foreach (var (loader, file) in files)
            {
                var start = System.Diagnostics.Stopwatch.GetTimestamp();
                loader.ReadStream(new MemoryStream(file));
                var time = System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalMilliseconds;
                if (time > longest.Milliseconds) longest = (loader.GetFileName(), time);
            }
            TextExtension.InitMessageTables();
        });
        report.Line($"{files.Sum(file => file.File.Length) / 1024} KiB; promised below {promised} ms: {(figure.Milliseconds < promised ? "holds" : "MISSED")}");
        report.Line($"the longest is {longest.Name} with {longest.Milliseconds:F0} ms, beside the frames");
    }

    /// <summary>None where the content is not compiled.</summary>
    private static (TableLoader, byte[])[] Shipped() =>
    [
        .. from loader in TableFiles.All
           let file = Path.Combine("artifacts/content/scripttable/english", loader.GetFileName().ToLowerInvariant() + ".bytes")
           where File.Exists(file)
           select (loader, File.ReadAllBytes(file)),
    ];

    /// <summary>Every sheet that can have any number of rows gets as many as the others.</summary>
    private static (TableLoader, byte[])[] Grown()
    {
        var sheets = TableFiles.All.SelectMany(loader => loader.Sheets).Where(sheet => sheet.Columns.First(column => column.IsKey).Type == typeof(int)).ToArray();
        // The + 1 makes up for the rounding down: with 30 sheets each gets 6667 rows, 200,010
        // together. Ids begin at 1.
        foreach (var sheet in sheets)
            sheet.SetRows(Enumerable.Range(1, ManyRows / sheets.Length + 1).Select(id => sheet.ParseRow([.. sheet.Columns.Select(column => Cell(column, id))])));
        return [.. TableFiles.All.Select(loader => (loader, loader.ToBytes()))];
    }

    private static string? Cell(Column column, int id)
    {
        // Values repeat, paths after 500 rows and numbers after 100: id 501 gives "Asset/Path1"
        // and 1. Types that are neither text nor primitive get null, an empty cell.
        var text = column.ValueType == typeof(string) ? $"Asset/Path{id % 500}" : column.ValueType.IsPrimitive ? (id % 100).ToString(CultureInfo.InvariantCulture) : null;
        // Has to come before the other cases, since a key needs the full id: the repeating numbers
        // would give many rows the same key.
        if (column.IsKey) return id.ToString(CultureInfo.InvariantCulture);
        if (column.ValueType == typeof(bool)) return "1";
        return text == null || !column.IsArray ? text : string.Join(RowText.ElementSeparator, Enumerable.Repeat(text, column.Length));
    }
}
