namespace ZozivuVIR;

/// <summary>The classes of one assembly by their ids; generated beside their declarations.</summary>
public abstract class ClassCatalog
{
    public abstract ReadOnlySpan<int> Ids { get; }

    /// <summary>A new object of the class with this id, or null when the assembly has none.</summary>
    public abstract Class? Create(int classId);
}
