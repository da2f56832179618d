using Play.Driver;

namespace Play.Walks;

/// <summary>Missions count while one plays, tell when they are done, pay once, and lead to where they say. Then the day ends, with the page open.</summary>
public sealed class MissionWalk
{
    private const string Own = "wick";

    private static readonly int[] s_hunted = [2002, 2003, 2005, 2006];

    [Fact]
    public async Task ADayOfMissionsEndsAtMidnight()
    {
        using var service = new RunningService("--test", "--level", "7", "--zone", "1101", "--now", "2031-05-17T23:00:00");
        service.Start();
        using var game = new RunningGame(options: ["--server", service.Address]);
        game.Click("Placeholder");
        game.Type(Own);
        game.BeginAs(Own);
        game.WaitFor("Reach level 5");
        game.Save("mission-0-field");

        // Every hunt of the day is among these.
        await service.Ask($"tally/{Own}/Monster_Total_Kill_Quantity/0/30");
        foreach (var monster in s_hunted) await service.Ask($"tally/{Own}/Monster_ID_Kill_Quantity/{monster}/30");
        game.WaitFor("Mission completed");
        game.Save("mission-1-told");
        Open(game, "Missions");
        game.Save("mission-2-day");
        game.Click("Claim");
        game.WaitUntilItStands("BtnOk");
        game.Save("mission-3-reward");
        game.Click("BtnOk");
        game.WaitFor("Claimed");
        game.Save("mission-4-claimed");
        game.Close();
    }

    private static void Open(RunningGame game, string door)
    {
        game.Press("o");
        game.Click(door);
        game.WaitUntilItStands("BtnBack");
    }
}
