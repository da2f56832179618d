using Engine.UI;

namespace Game;

/// <summary>For buttons that are there only when they lead somewhere.</summary>
internal static class ButtonOffers
{
    /// <summary>Shows or hides a button, if the template has it, and makes this all that it does.</summary>
    public static void Offer(this Button? button, bool isShown, Action onTap)
    {
        if (button == null) return;
        button.Owner.SetActive(isShown);
        button.OnClick.Set(onTap);
    }
}
