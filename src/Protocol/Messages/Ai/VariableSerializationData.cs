namespace Shared.Ai;

/// <summary>The variables of a behaviour tree.</summary>
[Wire(0x8EA9EB1C)]
public partial class VariableSerializationData
{
    public int[] variableStartIndex;
    public string JSONSerialization;
    public FieldSerializationData fieldSerializationData;
}
