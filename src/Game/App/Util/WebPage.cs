using UIExtension;

namespace Game;

/// <summary>Pages that the player's browser shows.</summary>
public static class WebPage
{
    private const int NoBrowser = 1008;

    /// <summary>Who has no browser is told where the page is.</summary>
    /// <param name="onEnd">Called when the page is shown, or when the player has read that it cannot be.</param>
    public static void Show(string address, Action? onEnd = null) => Open(address, onEnd).LeaveRunning();

    private static async Task Open(string address, Action? onEnd)
    {
        if (await Device.OpenAddress(address)) onEnd?.Invoke();
        else AppVerifying.ShowErrorPopup(TextExtension.GetLgoinMessageText(NoBrowser, address), () => onEnd?.Invoke());
    }
}
