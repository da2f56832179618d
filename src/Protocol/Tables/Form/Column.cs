namespace TBL;

/// <summary>One column of a sheet; <see cref="Length"/> is the designed number of elements of an array, 0 when it has none.</summary>
public sealed record Column(string Name, Type Type, bool IsKey = false, int Length = 0)
{
    public bool IsArray => Type.IsArray;

    /// <summary>The type of a single value, that of the elements for an array.</summary>
    public Type ValueType => Type.GetElementType() ?? Type;
}
