/*
 * Walks through the shop with one player whose purse is filled beforehand by requests to the
 * service. Buy, Draw and Hatch each take one product from its button through payment and leave the
 * shop ready for the next, differing in what they await after paying. Among them stand purchases
 * that must be refused: a limit reached, no room, too little money. The order matters, since the
 * purchases share one purse and the refusals rest on what came before.
 */
using Play.Driver;

namespace Play.Walks;

/// <summary>Something of every shelf is bought, baskets are opened, a subscription pays, and what is refused says why.</summary>
public sealed class ShopWalk
{
    private const string Own = "wick";

    [Fact]
    public async Task OneOfEachKindIsBought()
    {
        using var service = new RunningService("--test", "--level", "20");
        using var game = RunningGame.Begin(service, Own);
        // Each entry is a kind and an amount that complete the request, so the first becomes
        // money/wick/Gold/5000.
        foreach (var money in (string[])["Gold/5000", "BonusCash/600", "HonorPoint/60", "ShopMileage/60", "Cash/100"]) await service.Ask($"money/{Own}/{money}");

        game.Press("p");
        game.WaitUntilItStands("Featured");
        game.Save("shop-0-featured");
        Buy(game, "Currencies", "Pearls × 100", "shop-1-pearls");
        // Bought a second time, it must be answered with a refusal, so the steps are written out
        // instead of calling Buy, which expects a purchase.
        game.Click("Pearls × 100");
        game.Click("BtnPay");
        game.WaitFor("this week");
        game.Save("shop-2-no-more");
        game.Press("Escape");
        Buy(game, "Supplies", "Fish Broth", "shop-3-broth");
        Buy(game, "Honour", "Clear Tide Glass", "shop-4-honour");
        Buy(game, "Stamps", "Kennel Basket", "shop-5-stamps");
        Buy(game, "Bundles", "Parcel from Home", "shop-6-parcel");

        game.Click("Baskets");
        Hatch(game, "One Basket", "shop-7-one-basket");
        Hatch(game, "Eleven Baskets", "shop-8-eleven-baskets");
        // Twenty more guardians fill the space, so the next basket is refused although the two
        // products before it opened.
        for (var i = 0; i < 20; i++) await service.Ask($"guardian/{Own}/301");
        game.Click("One Basket");
        game.Click("BtnPay");
        game.WaitFor("no room for another guardian");
        game.Save("shop-8-no-room");
        game.Click("Materials");
        Draw(game, "Warehouse Sweep", "shop-9-sweep");

        game.Click("Subscriptions");
        game.Click("BtnBuy");
        game.WaitUntilItStands("TitleBar");
        game.Save("shop-10-subscription");
        game.Click("BtnPay");
        game.WaitFor("now active");
        game.Press("Escape");
        game.Click("BtnClaim");
        game.WaitFor("Rewards");
        game.Save("shop-11-share");
        game.Press("Escape");
        game.WaitFor("Next in");
        game.Save("shop-12-until-tomorrow");

        // Who cannot pay is led to where there is money.
        game.Click("One Lamp");
        game.Click("BtnBuy");
        game.Click("BtnPay");
        game.WaitFor("Go to the shop?");
        game.Save("shop-13-too-dear");
        game.Click("BtnRight");
        game.WaitFor("Pearls × 20");
        game.Press("Escape");

        Open(game, "You>VIP");
        game.Click("BtnBefore");
        game.Click("BtnClaim");
        game.WaitFor("Rewards");
        game.Save("shop-14-vip");
        game.Press("Escape");
        game.WaitFor("Claimed");
        game.Press("Escape");
        Open(game, "Mail");
        game.Save("shop-15-parcel");
        game.Click("BtnAll");
        game.WaitFor("Rewards");
        game.Press("Escape");
        game.WaitFor("No letters");
        game.Close();
    }

    /// <summary>
    /// Needs the world without a screen over it, which the wait for Stick makes sure of, and
    /// returns once BtnBack stands.
    /// </summary>
    private static void Open(RunningGame game, string door)
    {
        game.WaitFor("Stick");
        game.Press("o");
        game.Click(door);
        game.WaitUntilItStands("BtnBack");
    }

    /// <summary>
    /// Saves two pictures, such as shop-3-broth and shop-3-broth-bought. BtnPay vanishing is taken
    /// as the sign that payment went through, and Escape then clears the way to the next shelf.
    /// </summary>
    private static void Buy(RunningGame game, string shelf, string product, string picture)
    {
        game.Click(shelf);
        game.Click(product);
        game.WaitUntilItStands("TitleBar");
        game.Save(picture);
        game.Click("BtnPay");
        game.WaitUntil(() => !game.Shows("BtnPay"));
        game.Wait(0.5);
        game.Save(picture + "-bought");
        game.Press("Escape");
        game.WaitFrames(5);
    }

    /// <summary>
    /// Awaits BtnAgain after payment, where Hatch awaits BtnAll, and pauses before the picture of
    /// what was drawn.
    /// </summary>
    private static void Draw(RunningGame game, string product, string picture)
    {
        game.Click(product);
        game.WaitUntilItStands("TitleBar");
        game.Save(picture);
        game.Click("BtnPay");
        game.WaitFor("BtnAgain");
        game.Wait(4);
        game.Save(picture + "-drawn");
        game.Click("BtnOk");
        game.WaitFor("Baskets");
    }

    /// <summary>
    /// BtnAll is clicked before BtnDone is awaited, so the cards are pictured before and after. The
    /// last wait returns only when Baskets shows, ready for the next product.
    /// </summary>
    private static void Hatch(RunningGame game, string product, string picture)
    {
        game.Click(product);
        game.WaitUntilItStands("TitleBar");
        game.Save(picture);
        game.Click("BtnPay");
        game.WaitUntilItStands("BtnAll");
        game.Save(picture + "-cards");
        game.Click("BtnAll");
        game.WaitUntilItStands("BtnDone");
        game.Wait(1);
        game.Save(picture + "-drawn");
        game.Click("BtnDone");
        game.WaitFor("Baskets");
    }
}
