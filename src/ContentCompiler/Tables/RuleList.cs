namespace ContentCompiler.Tables;

/// <summary>The lists of rules for tables, which lie beside the program.</summary>
internal static class RuleList
{
    public static readonly string Numbers = Path.Combine(AppContext.BaseDirectory, "Numbers.tsv");
    public static readonly string References = Path.Combine(AppContext.BaseDirectory, "References.tsv");
}
