namespace TBL.ManageToolsTable;

/// <summary>Captions of the operators' tool.</summary>
[Sheet]
public sealed partial class Message
{
    [Key] public readonly HtmlModelMessageType ID; // which caption or message of the tool the row holds
    public readonly string Text;
}
