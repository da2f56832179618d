namespace Game;

/// <summary>Sums up a row of runs through a dungeon.</summary>
public partial class UIAutoRepeatResultPopup : UIPopup
{
    /// <param name="onConfirm">Follows when the player has read it.</param>
    public void Show(Action? onConfirm)
    {
        Unbuilt.Tell();
        OnClose(true);
        onConfirm?.Invoke();
    }
}
