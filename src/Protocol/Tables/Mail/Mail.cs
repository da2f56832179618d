namespace TBL.Mail;

/// <summary>A kind of mail.</summary>
[Sheet]
public sealed partial class Mail
{
    [Key] public readonly eMailType MailType;
    public readonly eMailTabType TabType;
    public readonly bool IsRewardFail;
    public readonly int MsgPopUpID;
    public readonly int MailTitleMsgID;
    public readonly int MailContentMsgID;
    public readonly TimeSpan ExpirationDate;
    public readonly eRewardReasonType RewardReasonType;
}
