/*
 * Drives one game, against its own test service, through the workshops of the forge and then
 * through a barter. The test hands out gold, materials and swords by requests to the service,
 * opens the forge once, and runs Enchant, Make, OpenOptions, Gems, Sockets and TakeApart in it one
 * after the other; Barter follows when the forge is closed. The steps share one bag and one purse,
 * so their order matters: what one uses up is missing for the next. A step is proven by waiting
 * for its text or button, and pictures are saved on the way.
 */
using Play.Driver;

namespace Play.Walks;

/// <summary>Goes through all workshops of the forge, from an empty bench to what comes out, and to what is refused.</summary>
public sealed class ForgeWalk
{
    private const string Own = "wick";
    /// <summary>
    /// Gold is handed out like an item, under the number 0, so the same kind of request serves for
    /// it and for the materials.
    /// </summary>
    private const int Fortune = 150_000, Gold = 0, Sword = 1010102, OtherSword = 1010101, Socketed = 1010144, Whetstone = 340001, Salt = 330002, Shell = 330001, Iron = 330005;

    /// <summary>
    /// Each is given four times, twelve gems in all: Gems sets one, takes it out again, and then
    /// combines.
    /// </summary>
    private static readonly int[] s_gems = [360001, 360011, 360021];

    [Fact]
    public async Task EveryWorkshopBringsSomething()
    {
        // At this weekend enchanting costs less.
        using var service = new RunningService("--test", "--level", "22", "--now", "2027-01-16T12:00:00");
        using var game = new RunningGame(options: ["--server", service.Address]);
        game.Click("Placeholder");
        game.Type(Own);
        game.BeginAs(Own);
        // The list ends with the gems spread into it, so one loop asks for gold, materials and
        // gems. Each request is awaited before the next, and all are done before the forge is
        // opened.
        foreach (var (item, count) in ((int, int)[])[(Gold, Fortune), (Whetstone, 20), (Salt, 8), (Shell, 10), (Iron, 2), .. s_gems.Select(static gem => (gem, 4))]) await service.Ask($"give/{Own}/{item}/{count}");
        // Eight swords by turns: four of the one kind at even numbers, four of the other at odd
        // ones. OpenOptions feeds on them.
        for (var i = 0; i < 8; i++) await service.Ask($"give/{Own}/{(i % 2 == 0 ? Sword : OtherSword)}");

        game.Press("o");
        game.Click("Forge");
        Enchant(game);
        Make(game);
        OpenOptions(game);
        // All others were fed to the first one.
        foreach (var sword in (int[])[Socketed, OtherSword, OtherSword]) await service.Ask($"give/{Own}/{sword}");
        game.Wait(seconds: 1);
        Gems(game);
        await Sockets(game, service);
        TakeApart(game);
        game.Press("Escape");
        game.WaitUntilItStands("Stick");
        game.Press("o");
        game.Click("Barter");
        game.Click("Yes");
        Barter(game);
        game.Close();
    }

    /// <summary>
    /// Expects the bench to be empty and leaves it after a single attempt, which is what "19 / 20"
    /// at the end proves. The blow is an animation that can be skipped, so its end is known by the
    /// skip button going away. The result may or may not offer a button to finish, hence the
    /// condition.
    /// </summary>
    private static void Enchant(RunningGame game)
    {
        game.WaitUntilItStands("Choose what Ditta is to hammer on.");
        game.Click("Slot");
        game.WaitUntilItStands("Less");
        game.Save("forge-00-anvil");
        game.Click("BtnEnchant");
        game.WaitFor("BtnSkip");
        game.Wait(seconds: 0.6);
        game.Save("forge-01-blow");
        game.WaitUntil(() => !game.Shows("BtnSkip"));
        game.Wait(seconds: 3);
        game.Save("forge-02-result");
        if (game.Shows("BtnDone")) game.Click("BtnDone");
        game.WaitFor("Attempts: 19 / 20");
    }

    /// <summary>
    /// Starts with the most that can be made, five, and stops by hand after the second. Then it
    /// tries a recipe that cannot be made and saves the refusal. The order protects the materials
    /// that Barter needs later.
    /// </summary>
    private static void Make(RunningGame game)
    {
        game.Click("Make");
        game.WaitUntilItStands("Choose what to make.");
        game.Click("F2");
        game.Click("Fish Broth");
        game.WaitUntilItStands("BtnMake");
        game.Save("forge-03-recipe");
        game.Click("M1>Slot");
        game.WaitUntilItStands("Where to find this");
        game.Save("forge-03-where");
        game.Press("Escape");
        // The next click is meant for the page beneath, so the window has to be gone first.
        game.WaitUntil(() => !game.Shows("Where to find this"));
        game.Click("BtnMax");
        game.Click("BtnMake");
        game.WaitFor("1 / 5");
        game.Save("forge-04-making");
        // Before the third is made: what is left of the shells has to suffice for the barter.
        game.WaitFor("2 / 5");
        game.Click("BtnStop");
        game.WaitFor("The work has stopped.");
        // What cannot be made says why.
        game.Click("Harbour Bitters");
        game.Click("BtnMake");
        game.Wait(seconds: 0.4);
        game.Save("forge-05-refused");
        game.Click("OK");
    }

    /// <summary>
    /// Puts the first item on the bench and lets the game choose what to feed it. That uses up the
    /// other swords, so the caller hands out new ones before Gems.
    /// </summary>
    private static void OpenOptions(RunningGame game)
    {
        game.Click("Options");
        game.WaitUntilItStands("Choose an item whose options you want to open.");
        game.Click("Slot");
        game.Click("BtnAuto");
        game.Wait(seconds: 0.6);
        game.Save("forge-06-feeding");
        game.Click("BtnOpen");
        game.Click("BtnRight");
        game.Wait(seconds: 1.5);
        game.Save("forge-07-opened");
    }

    /// <summary>
    /// Pays first without a socket chosen, to see the hint, then sets a gem and takes it out again.
    /// That way the item ends as it began, and the gem is back before the gems are combined.
    /// </summary>
    private static void Gems(RunningGame game)
    {
        game.Click("Set gems");
        game.WaitUntilItStands("Choose something with a socket.");
        game.Click("Slot");
        game.Click("BtnPay");
        game.WaitFor("Choose a socket first.");
        game.Click("S1");
        game.WaitUntilItStands("Items>Slot");
        game.Click("Items>Slot");
        game.Wait(seconds: 0.5);
        game.Save("forge-08-gems");
        game.Click("BtnPay");
        game.WaitUntilItStands("BtnTakeOut");
        game.Wait(seconds: 1);
        game.Save("forge-08-set");
        game.Click("BtnTakeOut");
        game.Click("BtnRight");
        game.WaitUntilItStands("BtnPay");
        game.Click("Combine gems");
        game.WaitUntilItStands("BtnPay");
        game.Click("BtnPay");
        game.Wait(seconds: 0.5);
        game.Save("forge-09-combined");
    }

    /// <summary>
    /// Takes the service along because the purse has to be emptied in the middle of the step and
    /// filled again at its end.
    /// </summary>
    private static async Task Sockets(RunningGame game, RunningService service)
    {
        game.Click("Sockets");
        game.WaitUntilItStands("Choose something with a socket.");
        game.Click("Slot");
        game.Click("BtnPay");
        game.Wait(seconds: 0.4);
        game.Save("forge-10-sockets");
        // Without money no workshop takes anything.
        for (var part = Fortune; part > 0; part /= 2) await service.Ask($"money/{Own}/Gold/-{part}");
        game.Wait(seconds: 1);
        // The empty name stands for the workshop that is open already, so nothing has to be chosen
        // there. For the second one the loop changes the workshop and fills the bench first. The
        // name also ends the picture's name, which keeps the two apart.
        foreach (var (workshop, button) in ((string, string)[])[("", "BtnPay"), ("Enchant", "BtnEnchant")])
        {
            if (workshop.Length > 0)
            {
                game.Click(workshop);
                game.WaitUntilItStands("Choose what Ditta is to hammer on.");
                game.Click("Slot");
            }
            game.Click(button);
            game.WaitFor("You do not have enough of this currency.");
            game.Save("forge-10-poor" + workshop);
            game.Press("Escape");
            game.WaitUntil(() => !game.Shows("You do not have enough of this currency."));
        }
        // TakeApart and Barter run with a filled purse again.
        await service.Ask($"money/{Own}/Gold/{Fortune}");
    }

    /// <summary>
    /// Lets the game choose, then adds by hand one thing that it had left out, so that the warning
    /// has to come before anything is taken apart.
    /// </summary>
    private static void TakeApart(RunningGame game)
    {
        game.Click("Take apart");
        game.Click("BtnAuto");
        game.Wait(seconds: 0.5);
        game.Save("forge-11-chosen");
        // What it leaves alone is precious, so it warns of it.
        game.Click("Items>Slot");
        game.Click("BtnStart");
        game.WaitFor("Weapons: heroic or better");
        game.Save("forge-11-warned");
        game.Click("BtnRight");
        game.Wait(seconds: 0.7);
        game.Save("forge-12-apart");
        game.WaitFor("Taken apart");
        game.Wait(seconds: 0.5);
        game.Save("forge-13-yield");
        game.Press("Escape");
        game.Wait(seconds: 0.5);
    }

    /// <summary>
    /// Barters once and then tries again with what is left. The second try has to wait until the
    /// notice of the first has gone, and it ends in a refusal.
    /// </summary>
    private static void Barter(RunningGame game)
    {
        game.WaitUntilItStands("Choose what Greta is to hand over.");
        game.Click("Sea Salt");
        game.WaitUntilItStands("BtnBarter");
        game.Save("forge-14-barter");
        game.Click("BtnBarter");
        game.WaitFor("Yours");
        game.Wait(seconds: 0.4);
        game.Save("forge-15-bartered");
        game.WaitUntil(() => !game.Shows("Yours"));
        // What is left does not suffice for another one.
        game.Click("BtnBarter");
        game.WaitUntilItStands("OK");
        game.Save("forge-16-refused");
        game.Click("OK");
    }
}
