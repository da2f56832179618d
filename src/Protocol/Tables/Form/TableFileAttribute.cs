namespace TBL;

/// <summary>Makes a partial class the loader of the table file named like its namespace, with these sheets in file order.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class TableFileAttribute(params Type[] sheets) : Attribute
{
    public IReadOnlyList<Type> Sheets { get; } = sheets;
}
