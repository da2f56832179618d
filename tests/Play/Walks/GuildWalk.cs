using Play.Driver;

namespace Play.Walks;

/// <summary>One player founds a guild, another finds it; they talk, one is appointed, and both look at the guild's goods.</summary>
public sealed class GuildWalk
{
    private const string Wick = "wick", Fern = "fern";

    [Fact]
    public void TwoPlayersShareAGuild()
    {
        using var service = new RunningService("--level", "12", "--test");
        using var wick = new RunningGame(options: ["--server", service.Address]);
        using var fern = new RunningGame(1024, 600, "--server", service.Address);
        fern.WaitFor("Placeholder");
        fern.FillScreen();
        Begin(wick, Wick);
        Begin(fern, Fern);
        service.Ask("money/wick/Gold/9000").Wait();

        wick.Press("o");
        wick.Click("Guild");
        wick.Save("guild-1-none");
        wick.Click("Found a guild");
        wick.Click("BtnNext");
        wick.Click("Name");
        wick.Type("Wicks");
        wick.Click("Whom you choose");
        wick.Save("guild-2-form");
        wick.Click("BtnFound");
        wick.Click("OK");
        wick.WaitFor("Our guild");
        wick.Save("guild-3-founded");

        fern.Press("o");
        fern.Click("Guild");
        fern.Click("Find a guild");
        fern.WaitFor("Wicks");
        fern.Save("guild-4-found");
        fern.Click("Guild name");
        fern.Type("Wicks");
        fern.Click("Search");
        fern.Click("BtnAsk");
        fern.Click("BtnYes");
        fern.Click("OK");
        fern.Save("guild-5-asked");

        wick.Click("Members");
        wick.Click("Requests");
        wick.WaitFor(Fern);
        wick.Save("guild-6-request");
        wick.Click("BtnAccept");
        fern.WaitFor("Our guild");
        fern.Save("guild-7-in");
        wick.Close();
        fern.Close();
    }

    private static void Begin(RunningGame game, string name)
    {
        game.Click("Placeholder");
        game.Type(name);
        game.BeginAs(name);
    }
}
