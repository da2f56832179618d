namespace Engine.UI;

/// <summary>Raises an event when it is tapped.</summary>
public partial class Button : Selectable, IPointerClick
{
    public Callbacks OnClick { get; } = new();

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (ActiveAndEnabled && IsInteractable) OnClick.Invoke();
    }
}
