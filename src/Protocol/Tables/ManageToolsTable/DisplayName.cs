namespace TBL.ManageToolsTable;

/// <summary>Names as the operators' tool shows them.</summary>
[Sheet]
public sealed partial class DisplayName
{
    [Key] public readonly string Name; // an internal name
    public readonly string Text; // the name as shown
}
