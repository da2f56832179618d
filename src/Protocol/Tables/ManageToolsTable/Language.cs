namespace TBL.ManageToolsTable;

/// <summary>Languages of the operators' tool.</summary>
[Sheet]
public sealed partial class Language
{
    [Key] public readonly int ID;
    public readonly string Text; // the language's name as shown
}
