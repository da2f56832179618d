/// <summary>The buttons of a message popup.</summary>
public enum EUIMsgPopupButtonGroup : short
{
    None = 0,
    Confirm = 1,
    NoOrYes = 2,
    CancelorYes = 3,
}
