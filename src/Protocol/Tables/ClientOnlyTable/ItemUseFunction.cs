namespace TBL.ClientOnlyTable;

/// <summary>What using a kind of consumable looks like, and where it is refused.</summary>
[Sheet]
public sealed partial class ItemUseFunction
{
    [Key] public readonly eItemUseType ItemUseType;
    public readonly int UsingMessagePopup; // message-popup id shown when the item is used (0 or below: none)
    public readonly int UsingConfirmMessagePopup; // message-popup id asking to confirm replacing a running buff
    public readonly int ButtonText; // word id of the use button
    public readonly int OpenContentsID; // content opened by items whose use function opens a content
    [Length(8)] public readonly eWorldType[] ProhibitedWorldType; // world types in which the item may not be used
    public readonly int ProhibitionMessagePopupID; // message-popup id shown when use is refused there
}
