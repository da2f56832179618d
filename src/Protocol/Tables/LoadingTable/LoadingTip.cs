namespace TBL.LoadingTable;

/// <summary>A tip, drawn by weight within its group.</summary>
[Sheet]
public sealed partial class LoadingTip
{
    [Key] public readonly int LoadingTipID;
    public readonly int LoadingTipGroup;
    public readonly short LoadingTipWeight;
    public readonly int LoadingMessageID;
}
