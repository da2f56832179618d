namespace TBL.Mail;

/// <summary>What sending mail costs; the first row counts.</summary>
[Sheet]
public sealed partial class SendMailInfo
{
    [Key] public readonly eCostType NeedCostType; // currency that sending a mail costs
    public readonly int NeedCostValue; // amount of it per mail
    public readonly eCostType AttachCostType; // currency that a player may attach to a mail
    public readonly int AttachCostMax; // most of it that one mail may carry
}
