namespace TBL.Mail;

/// <summary>A tab of the mailbox.</summary>
[Sheet]
public sealed partial class MailTab
{
    [Key] public readonly eMailTabType TabType;
    /// <summary>Text id of the tab's label.</summary>
    public readonly int TabTypeDesc;
}
