using System.Reflection;
using TBL;

namespace ContentCompiler.Tables;

/// <summary>All rows of a sheet, from whichever files they come.</summary>
internal sealed class SheetRows(ISheet sheet)
{
    private readonly List<SourceRow> _sources = [];
    private readonly List<object> _rows = [];
    private readonly Dictionary<object, int> _byKey = [];
    private readonly List<(SourceRow Source, object Row)> _additions = [];

    public ISheet Sheet => sheet;

    /// <summary>The name of the column by which rows are found.</summary>
    public string Key => sheet.Columns.First(column => column.IsKey).Name;

    /// <summary>The rows are there for others that name them.</summary>
    public bool IsNamed => _rows.Count > 0 && _rows[0].GetType().GetCustomAttribute<SheetAttribute>()!.IsNamed;

    public IEnumerable<(SourceRow Source, object Row)> Rows => _sources.Zip(_rows);

    /// <summary>The rows, and what others add to them.</summary>
    public IEnumerable<(SourceRow Source, object Row)> Written => Rows.Concat(_additions);

    /// <summary>Its name and all that is written in it, row by row.</summary>
    public IEnumerable<string> Texts => Written.Select(row => row.Source).Select(source => string.Join('\t', source.Cells)).Prepend(sheet.Name);

    /// <summary>Some rows could not be read, so that nobody can be blamed for naming one that is not here.</summary>
    public bool LacksRows { get; set; }

    /// <summary>Whether the sheet differs from language to language.</summary>
    public bool IsTranslated { get; private set; }

    public (SourceRow Source, object Row)? FindRow(object key) => _byKey.TryGetValue(key, out var index) ? (_sources[index], _rows[index]) : null;

    public void Add(SourceRow source, ContentJob job)
    {
        try
        {
            var row = Parse(source, Language.All[0]);
            if (source.IsAddition)
            {
                _additions.Add((source, row));
            }
            else if (_byKey.TryAdd(sheet.KeyOf(row), _rows.Count))
            {
                _sources.Add(source);
                _rows.Add(row);
                IsTranslated |= source.Cells.Any(cell => cell != null && Language.IsTranslated(cell));
            }
            else
            {
                job.Error(source.File, source.Line, $"{sheet.Name} has a row {sheet.KeyOf(row)} at {_sources[_byKey[sheet.KeyOf(row)]].Place} already.");
            }
        }
        catch (FormatException error)
        {
            job.Error(source.File, source.Line, error.Message);
        }
    }

    /// <summary>Tells additions that have no row, or no room in it.</summary>
    public void CheckAdditions(ContentJob job)
    {
        foreach (var (source, row) in _additions)
            try
            {
                if (FindRow(sheet.KeyOf(row)) is var (whole, _)) Parse(Whole(whole), Language.All[0]);
                else job.Error(source.File, source.Line, $"There is no {sheet.Name} {sheet.KeyOf(row)} to add to.");
            }
            catch (FormatException error)
            {
                job.Error(source.File, source.Line, error.Message);
            }
    }

    public IEnumerable<object> In(Language language) =>
        _additions.Count > 0 || IsTranslated && language != Language.All[0] ? _sources.Select(source => Parse(Whole(source), language)) : _rows;

    /// <summary>Gives the numbers that a column holds, row by row; those of an array follow each other.</summary>
    public IEnumerable<(SourceRow Source, long Value)> Numbers(string column)
    {
        var field = _rows.Count == 0 ? null : _rows[0].GetType().GetField(column, BindingFlags.Instance | BindingFlags.Public)!;
        return from row in Written
               from value in field!.GetValue(row.Row) is Array array ? array.Cast<object>() : [field.GetValue(row.Row)!]
               select (row.Source, Convert.ToInt64(value));
    }

    /// <summary>The row with all that others add to it.</summary>
    private SourceRow Whole(SourceRow source)
    {
        var key = sheet.Columns.Index().First(column => column.Item.IsKey).Index;
        return _additions.Select(addition => addition.Source).Where(addition => addition.Cells[key] == source.Cells[key])
            .Aggregate(source, (whole, addition) => whole with { Cells = [.. whole.Cells.Select((cell, i) => i == key ? cell : Join(sheet.Columns[i], cell, addition.Cells[i]))] });
    }

    private static string? Join(Column column, string? cell, string? added) =>
        added == null ? cell
        : !column.IsArray ? throw new FormatException($"{column.Name} holds one thing, to which nothing can be added.")
        : cell == null ? added
        : cell + RowText.ElementSeparator + added;

    private object Parse(SourceRow source, Language language)
    {
        var cells = new string?[source.Cells.Length];
        for (var i = 0; i < cells.Length; i++) cells[i] = Complete(sheet.Columns[i], source.Cells[i], language);
        return sheet.ParseRow(cells);
    }

    /// <summary>Picks the language, and says what empty cells and elements stand for.</summary>
    private static string? Complete(Column column, string? cell, Language language)
    {
        if (cell == null) return column.IsArray ? null : EmptyOf(column.Type);
        if (!column.IsArray) return column.Type == typeof(string) ? language.Choose(cell) : cell;
        var elements = cell.Split(RowText.ElementSeparator);
        if (elements.Length > column.Length && column.Length > 0)
            throw new FormatException($"{column.Name}: {elements.Length} elements are more than the {column.Length} that it has room for.");
        return string.Join(RowText.ElementSeparator, elements
            .Select(element => column.ValueType == typeof(string) ? language.Choose(element) : element.Trim())
            .Select(element => element.Length == 0 ? EmptyOf(column.ValueType) : element));
    }

    /// <summary>What a cell without text stands for. An enumeration has a name for "none", which need not be its 0.</summary>
    private static string EmptyOf(Type type) =>
        type == typeof(string) ? ""
        : type == typeof(DateTime) ? "0001-01-01"
        : type.IsEnum ? Enum.GetNames(type).FirstOrDefault(name => name is "None" or "NONE", Enum.GetNames(type)[0])
        : "0";
}
