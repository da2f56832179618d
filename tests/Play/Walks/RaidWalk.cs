/*
 * Drives one raid from the menu to the victory and back to the party. Seven helpers are hired
 * through Hire, the fight is started, and requests to the service hurry it to its end. StageWalk
 * uses Hire too, so it relies on nothing but an open list of people.
 */
using Play.Driver;

namespace Play.Walks;

/// <summary>Down to the great bell with as many as can be hired, and back with what it pays.</summary>
public sealed class RaidWalk
{
    private const string Own = "wick";

    private static readonly string[] s_first = ["Hask", "Merrit", "Odile", "Corwin"], s_below = ["Petra", "Jonas", "Sunna"];

    [Fact]
    public void ARaidIsWonWithHiredHelp()
    {
        using var service = new RunningService("--level", "30", "--test");
        using var game = RunningGame.Begin(service, Own, place: 4);
        game.Press("o");
        game.Click("Raids");
        game.WaitUntilItStands("BtnParty");
        game.Save("raid-1-choice");
        game.Click("BtnParty");
        game.Click("BtnInvite");
        foreach (var name in s_first) Hire(game, name);
        game.TurnWheel(-9);
        foreach (var name in s_below) Hire(game, name);
        game.Save("raid-2-hired");
        game.Click("BtnDone");
        game.Wait(2);
        game.Save("raid-3-gathered");
        game.Click("BtnStart");
        game.WaitUntil(() => game.Where(Own) != null && game.Shows("BtnHide"));
        game.Press("z");
        game.Press("z");
        game.Wait(6);
        game.Save("raid-4-fight");
        game.Click("BtnHide");
        game.WaitUntilItStands("BtnShow");
        game.Save("raid-5-gauges-aside");
        game.Click("BtnShow");
        // Each check sends the request again before it looks, so the fight is pushed on until the
        // way back shows. The condition is synchronous, hence the blocking Wait.
        game.WaitUntil(() =>
        {
            service.Ask("exhaust/" + Own).Wait();
            return game.Shows("Back to the party");
        });
        game.WaitFor("Victory");
        game.Wait(1.5);
        game.Save("raid-6-won");
        game.Click("BtnParty");
        game.WaitUntilItStands("BtnStart");
        game.Wait(1);
        game.Save("raid-7-back");
        game.Close();
    }

    /// <summary>Each has a button at the end of his row.</summary>
    internal static void Hire(RunningGame game, string name)
    {
        // The column comes from a BtnChoose and the height from the row of the name, so the click
        // lands on that person's own button.
        var (button, _) = game.WaitUntilItStands("People>BtnChoose");
        game.ClickAt(button, game.WaitUntilItStands("People>" + name).Y);
        game.Wait(0.5);
    }
}
