namespace TBL.ClientOnlyTable;

/// <summary>What using a kind of consumable looks like, and where it is refused.</summary>
[Sheet]
public sealed partial class ItemUseFunction
{
    [Key] public readonly eItemUseType ItemUseType;
    public readonly int UsingMessagePopup;
    public readonly int UsingConfirmMessagePopup;
    public readonly int ButtonText;
    public readonly int OpenContentsID;
    [Length(8)] public readonly eWorldType[] ProhibitedWorldType;
    public readonly int ProhibitionMessagePopupID;
}
