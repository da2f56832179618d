namespace TBL.ManageToolsTable;

/// <summary>Names as the operators' tool shows them.</summary>
[Sheet]
public sealed partial class DisplayName
{
    /// <summary>An internal name.</summary>
    [Key] public readonly string Name;
    /// <summary>The name as shown.</summary>
    public readonly string Text;
}
