using Play.Driver;

namespace Play.Walks;

/// <summary>One player founds a guild, and another finds it.</summary>
public sealed class GuildWalk
{
    private const string Wick = "wick", Fern = "fern", Name = "wicks";

    [Fact]
    public void OneFoundsWhatAnotherFinds()
    {
        using var service = new RunningService("--level", "12", "--test");
        using var wick = new RunningGame(options: ["--server", service.Address]);
        using var fern = new RunningGame(1024, 600, "--server", service.Address);
        fern.WaitFor("Placeholder");
        fern.FillScreen();
        Begin(wick, Wick);
        Begin(fern, Fern);
        service.Ask("money/wick/Gold/9000").Wait();

        Open(wick);
        wick.Click("Begin one");
        wick.Click("BtnNext");
        wick.Click("Placeholder");
        wick.Type(Name);
        wick.Click("Whom you choose");
        wick.Save("guild-1-form");
        wick.Click("BtnFound");
        wick.Click("OK");
        wick.WaitFor("Our guild");

        Open(fern);
        fern.Click("Look around");
        fern.Click(Name);
        fern.WaitFor("Average power");
        fern.Save("guild-2-found");
        wick.Close();
        fern.Close();
    }

    private static void Begin(RunningGame game, string name)
    {
        game.Click("Placeholder");
        game.Type(name);
        game.BeginAs(name);
    }

    private static void Open(RunningGame game)
    {
        game.Press("o");
        game.Click("Guilds");
        game.WaitUntilItStands("BtnBack");
    }
}
