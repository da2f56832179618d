/*
 * Builds a purchase panel in which a counter drives the price and the balance that would be left.
 * Build looks up the controls in the blocks it adds, and the handler on the counter ties them
 * together.
 */
using Engine.UI;
using Gallery.UI;
using Game;

namespace Gallery.Controls;

[Exhibit("counter", "How many, what it costs, and what the player has; hold plus to count faster")]
internal static class Counters
{
    private const int Price = 250;
    private const int Owned = 8000;

    public static void Build(Stage stage)
    {
        var page = new Page(stage);
        var panel = page.Add("Panel", 320, 130, 640, 440);
        page.Write("Title", "Buy lantern oil", 40, 34, 400, panel);
        var counter = page.Add("Quantity", 90, 110, panel).Owner.GetComponent<UICountController>()!;
        page.Write("Body", "You have", 90, 246, 120, panel);
        var balance = Balance(page.Add("Currency", 90, 276, panel));
        page.Write("Body", "After the purchase", 330, 246, 220, panel);
        var left = Balance(page.Add("Currency", 330, 276, panel));
        var cost = page.Add("PriceButton", 210, 346, panel).Owner.GetComponent<UICostButton>()!;

        balance.numberValue = Owned;
        // Set before the count gets its first value below. A count of 12 stands for a cost of 3000
        // and leaves 5000.
        counter.OnChangeCount = count =>
        {
            cost.costValue = count * Price;
            left.numberValue = Owned - count * Price;
            // Spending everything is still allowed: 32 cost exactly 8000 and stay in ink, while 33
            // cost 8250, turn to the debt colour and leave -250.
            cost.SetCostValueColor(count * Price > Owned ? Palette.Debt : Palette.Ink);
        };
        counter.count = 12;
    }

    private static UINumberValue Balance(Rect currency)
    {
        // The block brings only the text, under a child that must be called "Value"; the number is
        // added here and pointed at it.
        var value = currency.Owner.AddComponent<UINumberValue>();
        value.txtValue = currency.Find("Value")!.Owner.GetComponent<TextGraphic>();
        return value;
    }
}
