/*
 * Opens the rankings from the menu, goes through the power list, its gifts, the list before and
 * the rewards, and backs out with Escape. The final wait for Stick shows that the world is reached
 * again.
 */
using Play.Driver;

namespace Play.Walks;

/// <summary>A player looks at who leads, and at what that brings.</summary>
public sealed class RankingWalk
{
    /// <summary>So far below the first stands the third.</summary>
    private const int ThirdRow = 96;

    [Fact]
    public void APlayerReadsTheRankings()
    {
        using var service = new RunningService("--level", "20");
        using var game = RunningGame.Begin(service, "jem");
        game.Press("o");
        game.Click("Rankings");
        game.WaitFor("BtnRewards");
        game.Wait(4);
        game.Save("ranking-1-hall");
        game.Click("Power");
        game.WaitFor("BtnProfile");
        game.Save("ranking-2-list");
        game.Click("BtnGift");
        game.Wait(1);
        game.Save("ranking-3-gifts");
        game.WaitFor("First on the List");
        game.Press("Escape");
        // BtnGift is found at the first row, so adding 96 reaches the third: with y at 200 the
        // click falls at 296, and the other title proves it.
        var (x, y) = game.WaitFor("BtnGift");
        game.ClickAt(x, y + ThirdRow);
        game.WaitFor("Near the Top of the List");
        game.Press("Escape");
        game.Click("Before");
        game.Wait(1);
        game.Save("ranking-4-before");
        game.Press("Escape");
        game.Click("BtnRewards");
        game.Click("Tabs>Guilds");
        game.Wait(1);
        game.Save("ranking-5-rewards");
        game.Press("Escape");
        game.Press("Escape");
        game.WaitFor("Stick");
        game.Close();
    }
}
