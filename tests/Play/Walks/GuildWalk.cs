using Play.Driver;

namespace Play.Walks;

/// <summary>One player founds a guild, another asks to join it; they talk, and one is made the other's deputy.</summary>
public sealed class GuildWalk
{
    private const string Wick = "wick", Fern = "fern", Name = "wicks";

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
        fern.Click("BtnAsk");
        fern.Click("BtnYes");
        fern.Click("OK");

        wick.Click("TabMembers");
        wick.Click("TabRequests");
        wick.WaitFor(Fern);
        wick.Save("guild-3-request");
        wick.Click("BtnAccept");
        fern.WaitFor("Our guild");
        fern.Save("guild-4-member");

        wick.Click("TabAll");
        wick.Click(Fern);
        wick.Click("Appoint deputy");
        wick.Click("BtnYes");
        wick.Click("OK");
        wick.WaitFor("Deputy");
        wick.Save("guild-5-deputy");

        Say(wick, "tea");
        fern.Press("Escape");
        fern.Press("Return");
        fern.Click("TabGuild");
        fern.WaitFor("tea");
        fern.Save("guild-6-talk");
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

    private static void Say(RunningGame game, string text)
    {
        game.Press("Escape");
        game.WaitUntilItStands("Stick");
        game.Press("Return");
        game.Click("TabGuild");
        game.Press("Return");
        game.Type(text);
        game.Press("Return");
    }
}
