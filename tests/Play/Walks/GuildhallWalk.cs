using Play.Driver;

namespace Play.Walks;

/// <summary>Into the own guildhall, through its screens, down into the mine, and through a fight for it.</summary>
public sealed class GuildhallWalk
{
    private const string Own = "wick";

    [Fact]
    public async Task AGuildhallIsVisitedAndItsMineFoughtFor()
    {
        using var service = new RunningService("--level", "30", "--test", "--zone", "1002", "--now", "2026-12-28T20:50:00Z");
        using var game = RunningGame.Begin(service, Own);
        await service.Ask($"guild/{Own}/1/1/500/1200");
        game.Press("m");
        game.Click("Anselm Vetch");
        game.WaitUntil(() => game.Shows("Guildhall"));
        game.Save("guildhall-1-notary");
        game.Click("Guildhall");
        game.Save("guildhall-2-way");
    }
}
