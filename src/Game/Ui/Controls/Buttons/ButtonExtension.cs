/*
 * Lets screens act on buttons that may be missing: the listener methods and both SetInteractable
 * overloads do nothing then, while IsNull reports it to the caller. The overload with two colours
 * touches one text and one outline; the one with changeOutline goes through all of them and picks
 * the colours itself.
 */
using Engine.UI;
using Game;
using Pattern;
using UIExtension.Find;

namespace UIExtension;

/// <summary>What screens do to buttons; a missing button is left out.</summary>
public static class ButtonExtension
{
    private static readonly Color s_outlineOn = Color.FromBytes(77, 32, 11);
    private static readonly Color s_outlineOff = Color.FromBytes(24, 24, 24);

    /// <summary>
    /// True means missing; the error is written only when log is set, so that a screen can ask
    /// about an optional button quietly.
    /// </summary>
    public static bool IsNull(this Button? button, bool log)
    {
        if (button) return false;
        if (log) Log.Error("Button not found.");
        return true;
    }

    public static void AddEventListener(this Button? button, Action call)
    {
        if (button) button.OnClick.Add(call);
    }

    public static void RemoveEventListener(this Button? button, Action call)
    {
        if (button) button.OnClick.Remove(call);
    }

    /// <summary>
    /// Also drops what other code has added to the button's click.
    /// </summary>
    public static void RemoveAllEventListeners(this Button? button)
    {
        if (button) button.OnClick.RemoveAll();
    }

    public static void SetActive(this Button? button, bool isActive) => button.Show(isActive);

    /// <summary>Locks or unlocks the button and colours its first text and outline.</summary>
    public static void SetInteractable(this Button? target, bool interactable, Color textColor, Color outlineColor)
    {
        if (target == null) return;
        target.Interactable = interactable;
        if (target.Transform.FindTextChild() is { } text) text.Color = textColor;
        if (target.GetComponentInChildren<Outline>() is { } outline) outline.EffectColor = outlineColor;
    }

    /// <summary>Locks or unlocks the button and greys all its texts accordingly.</summary>
    public static void SetInteractable(this Button? target, bool interactable, bool changeOutline)
    {
        if (target == null) return;
        target.Interactable = interactable;
        // Each text is asked for separately, since an InteractableColor on it overrides the
        // default pair.
        foreach (var text in ComponentFactory.GetChildComponents<TextGraphic>(target.Owner, IfNotExist.ReturnNull)!)
            text.Color = InteractableColor.For(text, interactable);
        // The texts are coloured by now; false spares only the outlines.
        if (!changeOutline) return;
        foreach (var outline in ComponentFactory.GetChildComponents<Outline>(target.Owner, IfNotExist.ReturnNull)!)
            outline.EffectColor = interactable ? s_outlineOn : s_outlineOff;
    }
}
