using System.Reflection;
using TBL;

namespace ContentCompiler.Tables;

/// <summary>What a column names: texts, sprites, assets of a kind, or rows by a column of their sheets.</summary>
/// <param name="Targets">One of these holds the number.</param>
internal sealed record Reference(string Sheet, string Column, string[] Targets)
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

    private static IEnumerable<Reference> Read()
    {
        using var list = new StreamReader(Assembly.GetExecutingAssembly().GetManifestResourceStream("References.tsv")!);
        while (list.ReadLine() is { } line)
            if (line.Split('\t') is [var sheet, var column, .. var targets]) yield return new Reference(sheet, column, targets);
    }
}
