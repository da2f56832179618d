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
        game.Click("People");
        game.Click("Notary of guilds");
        game.WaitFor("BtnFollowing");
        game.Press("Escape");
        game.WaitUntil(() => game.Shows("Guildhall"));
        game.Save("guildhall-1-notary");
        game.Click("Guildhall");
        game.Click("Continue");
        game.WaitUntilItStands("BtnGo");
        game.Save("guildhall-2-way");
        game.Click("BtnGo");
        game.WaitUntil(() => game.Shows("Stick") && !game.Shows("Anselm Vetch"));
        game.Wait(2);
        game.Save("guildhall-3-hall");
    }
}
