using TBL;

namespace ContentCompiler.Tables;

/// <summary>What a column names: texts, sprites, assets of a kind, or rows by a column of their sheets.</summary>
/// <param name="Kind">A column and the word in it that says that this row names something of the targets; null when all rows do.</param>
/// <param name="Targets">One of these holds the number.</param>
internal sealed record Reference(string Sheet, string Column, (string Column, string Word)? Kind, string[] Targets)
{
    public const string Icon = "Icon";

    private static readonly ILookup<string, Reference> s_bySheet = Read().ToLookup(reference => reference.Sheet);

    /// <summary>How the texts are looked up, when it is texts that the column names.</summary>
    public TextKind[] Texts { get; } = [.. TextKind.All.Where(kind => Targets.Contains(kind.Name))];

    /// <summary>Their kind, when it is assets that the column names.</summary>
    public AssetKind? Assets { get; } = AssetKind.Find(Targets[0]);

    /// <summary>The column names sprites, whatever atlas has them.</summary>
    public bool IsIcon => Targets[0] == Icon;

    public static IEnumerable<Reference> Of(ISheet sheet) => s_bySheet[sheet.Name];

    /// <summary>The column's rows that name something of the targets.</summary>
    public bool Concerns(SourceRow row, ISheet sheet) =>
        Kind is not var (column, word) || row.Cells[sheet.Columns.Index().First(other => other.Item.Name == column).Index] == word;

    /// <summary>Each line has a sheet, a column and its targets. "TargetID[TargetType=Npc]" is the column in rows of that type.</summary>
    private static IEnumerable<Reference> Read()
    {
        foreach (var line in File.ReadLines(RuleList.References))
            if (line.Split('\t') is [var sheet, var column, .. var targets])
                yield return column.Split('[', '=', ']') is [var name, var kind, var word, _] ? new(sheet, name, (kind, word), targets) : new(sheet, column, null, targets);
    }
}
