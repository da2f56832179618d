using Play.Driver;

namespace Play.Walks;

/// <summary>Down to the great bell with as many as can be hired, and back with what it pays.</summary>
public sealed class RaidWalk
{
    private const string Own = "wick";

    [Fact]
    public void ARaidIsWonWithHiredHelp()
    {
        using var service = new RunningService("--level", "30", "--test");
        using var game = RunningGame.Begin(service, Own);
        game.Press("o");
        game.Click("Raids");
        game.WaitUntilItStands("BtnParty");
        game.Save("raid-1-choice");
        game.Click("BtnParty");
        game.Click("BtnInvite");
        game.WaitUntilItStands("BtnChoose");
        while (game.Shows("BtnChoose"))
        {
            game.Click("BtnChoose");
            game.Wait(0.3);
        }
        game.Save("raid-2-hired");
        game.Click("BtnDone");
        // Whoever looks at the shop meanwhile finds everybody as he left them.
        game.Click("Cost1");
        game.WaitFor("UIShopScene");
        game.Press("Escape");
        game.WaitUntilItStands("BtnStart");
        game.Wait(1);
        game.Save("raid-3-gathered");
        game.Click("BtnStart");
        if (game.Shows("BtnRight")) game.Click("BtnRight");
        game.WaitUntil(() => game.Where(Own) != null && game.Shows("BtnHide"));
        game.Press("z");
        game.Press("z");
        game.Wait(6);
        game.Save("raid-4-fight");
        game.Click("BtnHide");
        game.WaitUntilItStands("BtnShow");
        game.Save("raid-5-gauges-aside");
        game.Click("BtnShow");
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
}
