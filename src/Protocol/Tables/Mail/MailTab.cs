namespace TBL.Mail;

/// <summary>A tab of the mailbox.</summary>
[Sheet]
public sealed partial class MailTab
{
    [Key] public readonly eMailTabType TabType;
    public readonly int TabTypeDesc; // text id of the tab's label
}
