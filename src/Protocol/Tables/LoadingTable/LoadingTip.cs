namespace TBL.LoadingTable;

/// <summary>A tip, drawn by weight within its group.</summary>
[Sheet]
public sealed partial class LoadingTip
{
    [Key] public readonly int LoadingTipID;
    /// <summary>The group the tip belongs to.</summary>
    public readonly int LoadingTipGroup;
    /// <summary>The tip's weight within its group.</summary>
    public readonly short LoadingTipWeight;
    /// <summary>Message id of the tip's text.</summary>
    public readonly int LoadingMessageID;
}
