using System.Globalization;
using Maths;
using TBL;

namespace ContentCompiler.Tables;

/// <summary>Gives numbers to the texts that rows write out where a text's number belongs, and rows of their own to these texts.</summary>
internal sealed class WrittenTexts
{
    /// <summary>Texts numbered by hand stay below.</summary>
    private const int FirstId = 1 << 30;

    private readonly Dictionary<string, int> _ids = [];
    private readonly HashSet<int> _taken = [];
    private readonly Dictionary<(ISheet, int), SourceRow> _rows = [];

    /// <summary>The rows that hold the texts.</summary>
    public IEnumerable<(ISheet Sheet, SourceRow Row)> Rows => _rows.Select(row => (row.Key.Item1, row.Value));

    /// <summary>Puts the number of each text in place of the text.</summary>
    /// <param name="kinds">How the column's texts are looked up; they are found in any of these ways.</param>
    public void Replace(SourceRow row, int column, bool isArray, TextKind[] kinds)
    {
        if (row.Cells[column] is not { } cell) return;
        var texts = isArray ? cell.Split(RowText.ElementSeparator) : [cell];
        row.Cells[column] = string.Join(RowText.ElementSeparator, texts.Select(text => IsNumber(text) ? text : Add(text.Trim(), kinds, row)));
    }

    private static bool IsNumber(string text) => string.IsNullOrWhiteSpace(text) || int.TryParse(text, CultureInfo.InvariantCulture, out _);

    private string Add(string text, TextKind[] kinds, SourceRow user)
    {
        var id = IdOf(text);
        var cells = new[] { id.ToString(CultureInfo.InvariantCulture), text };
        foreach (var kind in kinds) _rows.TryAdd((kind.Home, id), user with { Cells = cells });
        return cells[0];
    }

    /// <summary>The number follows from the text, so that it stays when others come and go.</summary>
    private int IdOf(string text)
    {
        if (_ids.TryGetValue(text, out var id)) return id;
        id = FirstId | TextHash.Of(text) & (FirstId - 1);
        while (!_taken.Add(id)) id = FirstId | (id + 1) & (FirstId - 1);
        _ids.Add(text, id);
        return id;
    }
}
