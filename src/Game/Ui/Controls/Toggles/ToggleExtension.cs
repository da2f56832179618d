/*
 * Lets callers act on a toggle, or on one in a list by its index, without first checking that it
 * is there. Methods that ask IsNull log an error for a missing toggle and then do nothing. Those
 * for lists go through At, which gives null for an index outside the list, so that IsOn answers
 * false and SetOn does nothing, both without a log entry.
 */
using Engine.UI;
using UIExtension.Find;

namespace UIExtension;

/// <summary>What screens do to toggles and lists of them.</summary>
public static class ToggleExtension
{
    public static bool IsNull(this Toggle? toggle, bool log)
    {
        if (toggle) return false;
        if (log) Log.Error("Toggle not found.");
        return true;
    }

    public static void SetInteractable(this Toggle? toggle, bool interatable)
    {
        if (!toggle.IsNull(log: true)) toggle!.Interactable = interatable;
    }

    public static void AddEventListener(this Toggle? toggle, Action<bool> call)
    {
        if (!toggle.IsNull(log: true)) toggle!.OnValueChanged.Add(call);
    }

    public static void RemoveEventListener(this Toggle? toggle, Action<bool> call)
    {
        if (!toggle.IsNull(log: true)) toggle!.OnValueChanged.Remove(call);
    }

    public static void RemoveAllEventListeners(this Toggle? toggle)
    {
        if (!toggle.IsNull(log: true)) toggle!.OnValueChanged.RemoveAll();
    }

    /// <summary>Sets the first text on the toggle or below it.</summary>
    public static void SetToggleText(this Toggle? toggle, string text)
    {
        if (!toggle.IsNull(log: true) && toggle!.Transform.FindTextChild() is { } label) label.Text = text;
    }

    /// <summary>
    /// Picks the text by the state at the moment of the call, so it has to be called again after
    /// each change. The toggle must exist, because its state is read first.
    /// </summary>
    public static void SetToggleText(this Toggle toggle, int onTextIndex, int offTextIndex) =>
        toggle.SetToggleText(TextExtension.GetText(toggle.IsOn ? onTextIndex : offTextIndex));

    public static bool IsOn(this IReadOnlyList<Toggle?> toggles, int index) => At(toggles, index) is { IsOn: true };

    /// <summary>Sets a toggle and tells its listeners, even when it was so before.</summary>
    public static void SetOn(this IReadOnlyList<Toggle?> toggles, int index, bool isOn) => At(toggles, index)?.SetForced(isOn);

    /// <summary>
    /// Does nothing on an empty list, as index 0 is then out of range.
    /// </summary>
    public static void FirstOn(this IReadOnlyList<Toggle?> toggles) => toggles.SetOn(0, true);

    private static Toggle? At(IReadOnlyList<Toggle?> toggles, int index) =>
        index >= 0 && index < toggles.Count ? toggles[index].Live() : null;
}
