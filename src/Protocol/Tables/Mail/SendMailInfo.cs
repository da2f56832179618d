namespace TBL.Mail;

/// <summary>What sending mail costs; the first row counts.</summary>
[Sheet]
public sealed partial class SendMailInfo
{
    /// <summary>Currency that sending a mail costs.</summary>
    [Key] public readonly eCostType NeedCostType;
    /// <summary>Amount of it per mail.</summary>
    public readonly int NeedCostValue;
    /// <summary>Currency that a player may attach to a mail.</summary>
    public readonly eCostType AttachCostType;
    /// <summary>Most of it that one mail may carry.</summary>
    public readonly int AttachCostMax;
}
