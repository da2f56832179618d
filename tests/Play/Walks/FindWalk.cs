using Play.Driver;

namespace Play.Walks;

/// <summary>A newcomer finds something better than what he wears, puts it on, and somebody else sees it.</summary>
public sealed class FindWalk
{
    private const string Own = "wick", Other = "moth";

    /// <summary>What the boss of the first field leaves.</summary>
    private const int Treasure = 2011;

    [Fact]
    public async Task AFindIsWornAndSeen()
    {
        // At this level the finds open nothing new that would have to be told first.
        using var service = new RunningService("--test", "--level", "20");
        using var game = RunningGame.Begin(service, Own);
        using var watcher = RunningGame.Begin(service, Other);
        watcher.WaitUntil(() => watcher.Where(Own) != null);
        watcher.Save("find-0-before");

        for (var i = 0; i < 4; i++) await service.Ask($"drop/{Own}/{Treasure}");
        game.Wait(seconds: 1);
        game.Save("find-1-told");
        game.Press("b");
        game.WaitUntilItStands("BtnBest");
        game.Save("find-2-bag");
        game.Click("BtnBest");
        game.Wait(seconds: 1.5);
        game.Save("find-3-worn");
        watcher.Save("find-4-seen");
        game.Close();
        watcher.Close();
    }
}
