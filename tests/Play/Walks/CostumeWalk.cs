/*
 * Follows costumes from the shop to the character: wick looks at them, draws, has one sewn and
 * wears it, fern's game takes a picture of the result, and wick collects points, a title and
 * gifts. Goods come from the service's give command, so the walk depends on exact amounts rather
 * than on play. Draw carries out one whole draw and leaves the page ready for the next; Agree
 * answers a question that may or may not come in between.
 */
using Play.Driver;

namespace Play.Walks;

/// <summary>Costumes are looked at on the character, drawn and sewn; what is worn then is seen by others.</summary>
public sealed class CostumeWalk
{
    private const int Silk = 330007, Resin = 330004, Ticket = 350003;

    [Fact]
    public async Task WhatIsDrawnAndSewnIsWornAndSeen()
    {
        using var service = new RunningService("--test", "--level", "20");
        using var game = RunningGame.Begin(service, "wick", place: 3);
        using var other = RunningGame.Begin(service, "fern", place: 5);
        // Each entry is an item number and an amount, as in 350003/9 for nine tickets. Nine is
        // chosen to be one short of a draw of ten.
        foreach (var things in (string[])[$"{Silk}/40", $"{Resin}/40", $"{Ticket}/9"]) await service.Ask($"give/wick/{things}");

        game.Press("o");
        game.Click("Costumes");
        game.WaitUntilItStands("BtnTen");
        game.Wait(1);
        game.Save("costume-1-clothes");
        game.Click("Arms");
        game.Wait(1);
        game.Save("costume-2-arms");
        game.Click("Backs");
        game.Wait(1);
        game.Save("costume-3-backs");

        // The first draw of a day is free. For ten a ticket is missing, which can be bought on the spot.
        Draw(game, "BtnOne", "costume-4-one");
        game.Click("BtnTen");
        // BtnBuy is expected instead of a result, because the draw cannot start yet. Draw would
        // wait here for BtnAgain in vain.
        Agree(game, "BtnBuy");
        game.WaitUntilItStands("BtnBuy");
        game.Save("costume-5-ticket");
        game.Click("BtnBuy");
        // Nine tickets and the bought one make ten; the draw waits until the count has arrived.
        game.WaitFor("Tickets: 10");
        Draw(game, "BtnTen", "costume-6-ten");

        // After twenty the featured costume has to come.
        await service.Ask($"give/wick/{Ticket}/11");
        game.Wait(seconds: 1);
        Draw(game, "BtnTen", "costume-6-twenty");
        Draw(game, "BtnOne", "costume-6-twenty-one");
        game.WaitFor("It had to be");
        game.Save("costume-6-certain");
        game.Click("BtnClose");

        game.Click("Have it sewn");
        game.WaitUntilItStands("BtnMake");
        game.Wait(1);
        game.Save("costume-7-sewing");
        game.Click("BtnMake");
        game.WaitFor("It fits");
        game.Save("costume-8-sewn");
        game.Press("Escape");
        game.Wait(0.5);
        game.Press("Escape");

        game.WaitFor("Stick");
        game.Press("b");
        game.Click("Costumes");
        game.RightClick("Slot");
        game.Wait(1);
        game.Save("costume-9-worn");
        game.Press("Escape");
        // Fern's game must know of wick before a picture of him can show the costume.
        other.WaitUntil(() => other.Where("wick") != null);
        other.Wait(1);
        other.Save("costume-10-seen");
        // Nothing below needs the second player, so his game ends here.
        other.Close();

        // What one has worn is worth points, and these a title.
        game.WaitFor("Stick");
        game.Press("o");
        game.Click("Collections");
        game.WaitUntilItStands("BtnAll");
        game.Click("BtnAll");
        game.WaitFor("Rewards");
        game.Press("Escape");
        game.Click("Style");
        game.WaitUntilItStands("BtnTake");
        game.Save("costume-11-styles");
        game.Click("BtnTake");
        game.WaitFor("New style level");
        game.Save("costume-12-title");
        game.Press("Escape");
        game.Click("BtnAll");
        game.WaitFor("adds up");
        game.Save("costume-13-bonuses");
        game.Press("Escape");
        game.Click("Seen Twice");
        game.WaitFor("Signal Lamp");
        game.Wait(1);
        game.Save("costume-14-gift");
        game.Press("Escape");
        game.Click("BtnAfter");
        game.Click("Talk of the Steps");
        game.WaitFor("Little Wick");
        game.Wait(1);
        game.Save("costume-15-guardian");
        game.Close();
    }

    /// <summary>
    /// Waits at the end for BtnTen, which shows that the page is back; the next draw could
    /// otherwise click too early. It must be called with that page open, and not when tickets are
    /// short.
    /// </summary>
    private static void Draw(RunningGame game, string button, string picture)
    {
        game.Click(button);
        Agree(game, "BtnAgain");
        game.WaitUntilItStands("BtnOk");
        game.Save(picture);
        game.Click("BtnOk");
        game.WaitUntilItStands("BtnTen");
    }

    /// <summary>Whoever has drawn the costume already is asked whether he wants another one.</summary>
    private static void Agree(RunningGame game, string expected)
    {
        // Waits for either outcome, since what was drawn before decides whether the question
        // comes; waiting for just one would hang in the other case. After answering it does not
        // wait for the expected button, which is left to the caller.
        game.WaitUntil(() => game.Shows(expected) || game.Shows("You own this"));
        if (game.Shows("You own this")) game.Click("BtnRight");
    }
}
