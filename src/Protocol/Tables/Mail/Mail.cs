namespace TBL.Mail;

/// <summary>A kind of mail.</summary>
[Sheet]
public sealed partial class Mail
{
    /// <summary>The mail kind that the server's mail records carry.</summary>
    [Key] public readonly eMailType MailType;
    /// <summary>The mailbox tab that lists mail of this kind.</summary>
    public readonly eMailTabType TabType;
    /// <summary>Mail of this kind carries a reward that failed to be given directly.</summary>
    public readonly bool IsRewardFail;
    /// <summary>Message popup shown when such a mail arrives (a value below 0 shows none).</summary>
    public readonly int MsgPopUpID;
    /// <summary>Message id of the title shown for mail of this kind.</summary>
    public readonly int MailTitleMsgID;
    /// <summary>Message id of the content shown for mail of this kind.</summary>
    public readonly int MailContentMsgID;
    /// <summary>Lifetime of mail of this kind.</summary>
    public readonly TimeSpan ExpirationDate;
    /// <summary>The reward reason of mail of this kind.</summary>
    public readonly eRewardReasonType RewardReasonType;
}
