namespace TBL.ManageToolsTable;

/// <summary>Captions of the operators' tool.</summary>
[Sheet]
public sealed partial class Message
{
    [Key] public readonly HtmlModelMessageType ID;
    public readonly string Text;
}
