namespace AI;

/// <summary>A value that the steps of a tree hand on to each other: all variables of one name are the same.</summary>
[Authored]
public abstract partial class SharedVariable
{
    /// <summary>Without a name it belongs to its step alone.</summary>
    public string Name = "";
}
