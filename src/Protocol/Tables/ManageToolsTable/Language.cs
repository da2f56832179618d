namespace TBL.ManageToolsTable;

/// <summary>Languages of the operators' tool.</summary>
[Sheet]
public sealed partial class Language
{
    [Key] public readonly int ID;
    /// <summary>The language's name as shown.</summary>
    public readonly string Text;
}
