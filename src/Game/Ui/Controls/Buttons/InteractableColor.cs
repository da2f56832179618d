using Engine.UI;

namespace Game;

/// <summary>Gives one text of a button colours of its own for when the button can be used and when not.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class InteractableColor : UIComponent
{
    public static readonly Color DefaultActivate = Color.FromBytes(185, 161, 92);
    public static readonly Color DefaultDeactivate = Color.FromBytes(88, 88, 88);

    [Authored] private Color _activate = DefaultActivate;
    [Authored] private Color _deactivate = DefaultDeactivate;

    public static Color For(TextGraphic text, bool interactable) =>
        text.GetComponent<InteractableColor>() is { } own ? interactable ? own._activate : own._deactivate
        : interactable ? DefaultActivate : DefaultDeactivate;
}
