using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A line of the board: what one gives, and what one gets for it.</summary>
public sealed partial class ExchangeOfferRow : UIComponent
{
    [Authored] private ExchangeThing _given = null!;
    [Authored] private ExchangeThing _received = null!;
    [Authored] private TextGraphic _note = null!;
    [Authored] private Button _btnExchange = null!;

    /// <param name="isEnough">Whether the player has what the offer takes.</param>
    /// <param name="choose">Opens the window for it; null while it cannot be had.</param>
    /// <param name="held">What the player has of it, unless the page tells that already.</param>
    internal void Show((Goods Goods, int Count) given, (Goods Goods, int Count) received, string note, bool isEnough, Action? choose, long? held = null)
    {
        _given.Show(given.Goods, given.Count, isEnough, held);
        _received.Show(received.Goods, received.Count);
        _note.Text = note;
        _btnExchange.Interactable = choose is not null;
        _btnExchange.OnClick.Set(choose ?? (static () => { }));
    }
}
