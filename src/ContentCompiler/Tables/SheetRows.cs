using System.Reflection;
using TBL;

namespace ContentCompiler.Tables;

/// <summary>All rows of a sheet, from whichever files they come.</summary>
internal sealed class SheetRows(ISheet sheet)
{
    private readonly List<SourceRow> _sources = [];
    private readonly List<object> _rows = [];
    private readonly Dictionary<object, int> _byKey = [];

    public ISheet Sheet => sheet;

    /// <summary>The name of the column by which rows are found.</summary>
    public string Key => sheet.Columns.First(column => column.IsKey).Name;

    /// <summary>The rows are there for others that name them.</summary>
    public bool IsNamed => _rows.Count > 0 && _rows[0].GetType().GetCustomAttribute<SheetAttribute>()!.IsNamed;

    public IEnumerable<(SourceRow Source, object Row)> Rows => _sources.Zip(_rows);

    /// <summary>Its name and all that is written in it, row by row.</summary>
    public IEnumerable<string> Texts => _sources.Select(source => string.Join('\t', source.Cells)).Prepend(sheet.Name);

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
            if (_byKey.TryAdd(sheet.KeyOf(row), _rows.Count))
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

    public IEnumerable<object> In(Language language) =>
        IsTranslated && language != Language.All[0] ? _sources.Select(source => Parse(source, language)) : _rows;

    /// <summary>Gives the numbers that a column holds, row by row; those of an array follow each other.</summary>
    public IEnumerable<(SourceRow Source, long Value)> Numbers(string column)
    {
        var field = _rows.Count == 0 ? null : _rows[0].GetType().GetField(column, BindingFlags.Instance | BindingFlags.Public)!;
        return from row in Rows
               from value in field!.GetValue(row.Row) is Array array ? array.Cast<object>() : [field.GetValue(row.Row)!]
               select (row.Source, Convert.ToInt64(value));
    }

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
