namespace Generators.Sheets;

/// <summary>A column as the generated code needs it; <c>Type</c> is the full name of a single value's type.</summary>
internal sealed record ColumnModel(string Name, string Type, ColumnKind Kind, int Size, bool IsArray, bool IsKey, int Length)
{
    public string DeclaredType => IsArray ? Type + "[]" : Type;
}
