using System.Collections;

namespace Game;

/// <summary>Tells the player something while the tables of messages may be missing.</summary>
public static class SystemMessage
{
    /// <param name="onConfirmed">Called at once when nothing can be shown, so that nobody waits for a button that is not there.</param>
    public static void Show(string text, Action onConfirmed)
    {
        if (Global.UIManager.OpenUI<UIMsgPopupSystem>(false) is { } popup)
        {
            popup.Init(text, onConfirmed, 0);
            return;
        }
        Log.Error(text);
        onConfirmed();
    }

    /// <summary>A routine that ends when the player has read the text.</summary>
    public static IEnumerator Tell(string text)
    {
        var isRead = false;
        Show(text, () => isRead = true);
        while (!isRead) yield return null;
    }
}
