namespace TBL.LoadingTable;

/// <summary>A tip, drawn by weight within its group.</summary>
[Sheet]
public sealed partial class LoadingTip
{
    [Key] public readonly int LoadingTipID;
    public readonly int LoadingTipGroup; // the group the tip belongs to
    public readonly short LoadingTipWeight; // the tip's weight within its group
    public readonly int LoadingMessageID; // message id of the tip's text
}
