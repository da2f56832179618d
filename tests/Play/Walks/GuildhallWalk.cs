using System.Numerics;
using Play.Driver;

namespace Play.Walks;

/// <summary>Into the own guildhall, through its screens, down into the mine, and through a fight for it.</summary>
public sealed class GuildhallWalk
{
    private const string Own = "wick";

    [Fact]
    public async Task AGuildhallIsVisitedAndItsMineFoughtFor()
    {
        using var service = new RunningService("--level", "30", "--test", "--zone", "1002", "--now", "2026-12-28T21:01:00Z");
        using var game = RunningGame.Begin(service, Own);
        await service.Ask($"guild/{Own}/3/1/900/1200");
        Visit(game, "Notary of guilds", "Guildhall");
        game.Click("BtnGo");
        game.WaitUntil(() => game.Shows("Stick") && !game.Shows("Anselm Vetch"));
        game.Wait(2);
        game.Save("guildhall-1-hall");

        game.Steer(Own, [new Vector2(1.6f, 8)]);
        Ask(game, "Hall and mine");
        game.WaitUntilItStands("Next grade");
        game.Save("guildhall-2-grades");
        game.Click("Mine");
        game.Click("Next grade");
        game.Click("Yes");
        game.WaitUntilItStands("Mine grade 2");
        game.Wait(1);
        game.Save("guildhall-3-mine");
        game.Press("Escape");

        Ask(game, "Elites");
        game.WaitUntilItStands("Old Pincer, Reformed");
        game.Save("guildhall-4-elites");
        game.Click("Old Pincer, Reformed");
        game.Click("P1");
        game.WaitUntilItStands("BtnSave");
        game.Save("guildhall-5-question");
        game.Click("BtnSave");
        game.Wait(1);
        game.Save("guildhall-6-placed");
        game.Press("Escape");
        game.Wait(2);
        game.Save("guildhall-7-guarded");

        game.Steer(Own, [new Vector2(4, 6), new Vector2(9.6f, 10.8f)]);
        game.WaitUntil(() => game.Shows("Stick") && game.Shows("Defenders"));
        game.Wait(1);
        game.Save("mine-1-war");
        game.Steer(Own, [new Vector2(4, -16.8f)]);
        game.Wait(1);
        game.Save("mine-2-deposit");
        // The others have been there first; it grows again.
        await service.Ask("advance/00:01:05");
        game.WaitFor("Dig");
        game.Press("f");
        game.Wait(4);
        game.Save("mine-3-dug");
        game.Wait(12);
        game.Save("mine-4-fight");
        game.Click("Score");
        game.WaitUntilItStands("BtnClose");
        game.Save("mine-5-score");
        game.Click("BtnClose");
        await service.Ask("advance/00:20:00");
        game.Wait(1.5);
        game.Save("mine-6-end");
        game.WaitUntilItStands("BtnNext");
        game.Save("mine-7-result");
        game.Click("BtnNext");
        game.WaitUntilItStands("BtnExit");
        game.Save("mine-8-share");
        game.Click("BtnExit");
        game.WaitUntil(() => game.Shows("Stick") && game.Shows("Ruta Plank"));
        game.Save("mine-9-home");
        game.Close();
    }

    private static void Visit(RunningGame game, string who, string why)
    {
        game.Press("m");
        game.Click("People");
        game.Click(who);
        game.WaitFor("BtnFollowing");
        game.Press("Escape");
        Ask(game, why);
    }

    private static void Ask(RunningGame game, string what)
    {
        game.WaitUntil(() => game.Shows(what));
        game.Click(what);
        game.Click("Continue");
    }
}
