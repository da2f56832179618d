using Engine.UI;

namespace Game;

/// <summary>Has a button that was given nothing else to do do what the back key does to its window.</summary>
public sealed partial class GoesBack : UIComponent, IPointerClick
{
    public void OnPointerClick(PointerEvent pointer)
    {
        if (GetComponent<Button>() is not { IsInteractable: true, OnClick.IsEmpty: true } || GetComponentInParent<UIWidget>().Live() is not { } window) return;
        if (window.IsCustomBackButtonEvent()) window.SetEventBackButton();
        else window.OnClose(true);
    }
}
