namespace Shared.Ai;

/// <summary>The tasks of a behaviour tree, in the order of the tree.</summary>
[Wire(0xD1B94F5F)]
public partial class TaskSerializationData
{
    /// <summary>The type of each task by name.</summary>
    public string[] types;

    /// <summary>The parent of each task.</summary>
    public int[] parentIndex;

    /// <summary>Where the field values of each task begin.</summary>
    public int[] startIndex;

    /// <summary>Where the variables of each task begin.</summary>
    public int[] variableStartIndex;

    public string JSONSerialization;
    public FieldSerializationData fieldSerializationData;
    public string Version;
}
