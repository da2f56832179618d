namespace TBL.ManageToolsTable;

/// <summary>Captions of the operators' tool.</summary>
[Sheet]
public sealed partial class Message
{
    /// <summary>Which caption or message of the tool the row holds.</summary>
    [Key] public readonly HtmlModelMessageType ID;
    public readonly string Text;
}
