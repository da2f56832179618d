/// <summary>How the detail popup uses an item.</summary>
public enum eItemUseFunctionType : short
{
    None = 0,
    Once = 1,
    PopupRepeat = 2,
    AdjustQuantity = 3,
    ContentsOpen = 4,
}
