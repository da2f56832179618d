/*
 * Values index the popups' handler arrays; Max is their length, so it must stay the highest.
 */
namespace Game;

public enum EUIMsgPopupButton
{
    Left = 0,
    Right = 1,
    Cancel = 2,
    Max = 3,
}
