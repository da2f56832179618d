/*
 * Fills one row of the price list from a TradeKind and hands that same value back through the
 * callback when the row is pressed.
 */
using System.Globalization;
using Engine.UI;

namespace Game;

/// <summary>Something that can be traded, with its lowest price. A press leads to its offers.</summary>
public sealed partial class TradeKindRow : UIComponent
{
    [Authored] private TradeThing _thing = null!;
    [Authored] private TextGraphic _class = null!;
    [Authored] private TextGraphic _count = null!;
    [Authored] private TradePrice _lowest = null!;
    [Authored] private Button _open = null!;

    internal void Fill(TradeKind kind, Action<TradeKind> open)
    {
        // Without a guardian the item must be set, which TradeKind itself does not enforce.
        if (kind.Guardian is { } guardian) _thing.Show(guardian);
        else _thing.Show(kind.Item!);
        _class.Text = TradeTexts.ClassOf(kind.Item);
        _count.Text = kind.Count.ToString("n0", CultureInfo.InvariantCulture);
        // A stack's price for one piece may be a fraction; other prices lose theirs in the cast to
        // long.
        if (kind.Item?.ItemGroupType == eItemGroupType.Consume) _lowest.ShowForOne(kind.LowCost);
        else _lowest.Show((long)kind.LowCost);
        _open.Interactable = kind.Count > 0;
        _open.OnClick.Set(() => open(kind));
    }
}
