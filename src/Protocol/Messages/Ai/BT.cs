/*
 * Joins a tree's tasks and variables under one id and path.
 */
namespace Shared.Ai;

/// <summary>A behaviour tree.</summary>
[Wire(0xA7F41A03)]
public partial class BT
{
    public int ID;
    public string Path;
    public TaskSerializationData TaskData;
    public VariableSerializationData VariableData;
}
