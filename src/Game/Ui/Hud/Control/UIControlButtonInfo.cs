using Engine.UI;

namespace Game;

/// <summary>A button of the controls. It tells one listener when it is pressed, let go and clicked.</summary>
public partial class UIControlButtonInfo : UIComponent, IPointerDown, IPointerUp, IPointerClick
{
    private Action<PointerKind>? _action;

    public void Init(Action<PointerKind> action) => _action = action;

    public virtual void OnPointerDown(PointerEvent eventData) => _action?.Invoke(PointerKind.Down);

    public virtual void OnPointerUp(PointerEvent eventData) => _action?.Invoke(PointerKind.Up);

    public virtual void OnPointerClick(PointerEvent eventData) => _action?.Invoke(PointerKind.Click);
}
