using Play.Driver;

namespace Play.Walks;

/// <summary>A hunt of the day counts, tells when it is done and pays; another leads to its crabs. An achievement waits beside the world.</summary>
public sealed class MissionWalk
{
    private const string Own = "wick";

    private static readonly int[] s_hunted = [2002, 2003, 2005, 2006];

    [Fact]
    public async Task AHuntIsToldOfPaidAndTheNextOneFound()
    {
        using var service = new RunningService("--test", "--level", "7", "--zone", "1101");
        using var game = RunningGame.Begin(service, Own);
        game.Click("FirstGoal");
        game.WaitFor("First Steps Ashore");
        game.Click("Claim");
        game.WaitFor("Rewards");
        game.Save("mission-0-achievement");
        game.Press("Escape");
        game.WaitUntil(() => !game.Shows("Rewards"));
        game.Press("Escape");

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
        game.Click("Go");
        game.WaitFor("On the way");
        game.Close();
    }

    private static void Open(RunningGame game, string door)
    {
        game.Press("o");
        game.Click(door);
        game.WaitUntilItStands("BtnBack");
    }
}
