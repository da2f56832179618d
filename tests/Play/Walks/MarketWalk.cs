/*
 * Lets one player offer five gems and another find and buy them, after which the seller collects
 * the money. Both programs stay open on the market against one service, and the goods and money
 * are given after both characters exist. The buyer's steps need the finished offer, and the
 * seller's last steps need the purchase.
 */
using Play.Driver;

namespace Play.Walks;

/// <summary>One player sells to another, who finds the offer by its name, and collects what was paid.</summary>
public sealed class MarketWalk
{
    private const int ChippedEmber = 360001;

    [Fact]
    public async Task TwoPlayersTrade()
    {
        using var service = new RunningService("--test", "--level", "20");
        using var wick = RunningGame.Begin(service, "wick");
        using var fern = RunningGame.Begin(service, "fern");
        await service.Ask($"give/wick/{ChippedEmber}/20");
        await service.Ask("money/fern/BonusCash/30000");

        Open(wick);
        wick.Save("market-0-kinds");
        wick.Click("Sell");
        wick.Click("Gems");
        wick.WaitUntilItStands("Items>Slot");
        wick.Click("Items>Slot");
        wick.WaitFor("How many?");
        // Five of the twenty are offered, so the buyer is later asked about these 5.
        wick.Press("5");
        wick.Press("Return");
        wick.WaitUntilItStands("BtnOffer");
        wick.Click("BtnPrice");
        // The price is for all five together: 20305 / 5 gives the 4,061.00 that is awaited for a
        // single one.
        foreach (var digit in "20305") wick.Press($"{digit}");
        wick.Press("Return");
        wick.WaitFor("4,061.00");
        wick.Save("market-1-offering");
        wick.Click("BtnOffer");
        wick.WaitFor("On sale");
        wick.Save("market-2-offered");

        Open(fern);
        fern.Click("Search by name");
        // The first letter is left out, so the search has to find a piece from within the name.
        fern.Type("hipped");
        fern.Press("Return");
        fern.WaitFor("Choices>Chipped Ember");
        fern.Save("market-3-found");
        fern.Click("Choices>Chipped Ember");
        fern.WaitFor("20,305");
        fern.Save("market-4-offers");
        fern.Click("20,305");
        fern.WaitFor("Buy these 5?");
        fern.Save("market-5-question");
        // The same price also stands in the list behind the question, so the click is bound to
        // Confirm.
        fern.Click("Confirm>20,305");
        fern.WaitFor("Bought");
        fern.Save("market-6-bought");
        fern.Press("Escape");
        fern.Click("History");
        fern.WaitFor("20,305");
        fern.Save("market-7-history");

        // The seller's page was opened before the sale and is refreshed to learn of it.
        wick.Click("Listings>BtnRefresh");
        wick.WaitFor("Sold");
        wick.Save("market-8-sold");
        wick.Click("Listings>BtnCollect");
        wick.WaitFor("You receive");
        wick.Save("market-9-collecting");
        // The first BtnCollect only shows what will be received; this one takes it, and the offer
        // leaves the list.
        wick.Click("CollectOne>BtnCollect");
        wick.WaitFor("You offer nothing");
        wick.Save("market-10-collected");
        wick.Press("Escape");
        wick.WaitFor("Stick");
        fern.Close();
        wick.Close();
    }

    private static void Open(RunningGame game)
    {
        game.WaitFor("Stick");
        game.Press("o");
        // The quay has a place of this name, too.
        game.Click("Box>Market");
        game.WaitUntilItStands("BtnBack");
    }
}
