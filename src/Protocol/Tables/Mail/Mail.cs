namespace TBL.Mail;

/// <summary>A kind of mail.</summary>
[Sheet]
public sealed partial class Mail
{
    [Key] public readonly eMailType MailType; // the mail kind that the server's mail records carry
    public readonly eMailTabType TabType; // the mailbox tab that lists mail of this kind
    public readonly bool IsRewardFail; // mail of this kind carries a reward that failed to be given directly
    public readonly int MsgPopUpID; // message popup shown when such a mail arrives (a value below 0 shows none)
    public readonly int MailTitleMsgID; // message id of the title shown for mail of this kind
    public readonly int MailContentMsgID; // message id of the content shown for mail of this kind
    public readonly TimeSpan ExpirationDate; // lifetime of mail of this kind
    public readonly eRewardReasonType RewardReasonType; // the reward reason of mail of this kind
}
