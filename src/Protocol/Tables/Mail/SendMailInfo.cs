namespace TBL.Mail;

/// <summary>What sending mail costs; the first row counts.</summary>
[Sheet]
public sealed partial class SendMailInfo
{
    [Key] public readonly eCostType NeedCostType;
    public readonly int NeedCostValue;
    public readonly eCostType AttachCostType;
    public readonly int AttachCostMax;
}
