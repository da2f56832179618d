namespace TBL.Message_MessagePopup;

/// <summary>What the message popups say.</summary>
[Sheet]
public sealed partial class Message
{
    [Key] public readonly int ID;
    public readonly string Text;
}
