namespace TBL.ClientOnlyTable;

/// <summary>What using a kind of consumable looks like, and where it is refused.</summary>
[Sheet]
public sealed partial class ItemUseFunction
{
    [Key] public readonly eItemUseType ItemUseType;
    /// <summary>Message-popup id shown when the item is used (0 or below: none).</summary>
    public readonly int UsingMessagePopup;
    /// <summary>Message-popup id asking to confirm replacing a running buff.</summary>
    public readonly int UsingConfirmMessagePopup;
    /// <summary>Word id of the use button.</summary>
    public readonly int ButtonText;
    /// <summary>Content opened by items whose use function opens a content.</summary>
    public readonly int OpenContentsID;
    /// <summary>World types in which the item may not be used.</summary>
    [Length(8)] public readonly eWorldType[] ProhibitedWorldType;
    /// <summary>Message-popup id shown when use is refused there.</summary>
    public readonly int ProhibitionMessagePopupID;
}
