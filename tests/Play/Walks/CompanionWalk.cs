using Play.Driver;

namespace Play.Walks;

/// <summary>A guardian goes along to the flats, lends its great form, and is seen by others as they like.</summary>
public sealed class CompanionWalk
{
    private const string Own = "wick", Other = "fern", Crab = "Tide Crab";

    [Fact]
    public async Task AGuardianHelpsItsFriendAndOthersSeeIt()
    {
        using var service = new RunningService("--test", "--level", "22", "--quest", "104", "--zone", "1101");
        using var game = RunningGame.Begin(service, Own);
        using var other = RunningGame.Begin(service, Other);
        await service.Ask($"guardian/{Own}/445");
        await service.Ask($"guardian/{Own}/315");
        game.Press("o");
        game.Click("Guardians");
        game.WaitUntilItStands("Come with me");
        game.Click("Come with me");
        game.Wait(1.5);
        game.Press("Escape");
        game.WaitFor("Stick");
        game.Wait(2);
        game.Save("companion-1-beside");
        other.Wait(1);
        other.Save("companion-2-seen");
        SetOthers(other);
        other.Save("companion-3-not-seen");
        SetOthers(other);

        game.WaitUntil(() => game.Where(Crab) != null);
        game.GoUpTo(Own, Crab);
        other.GoUpTo(Other, Own);
        // The form lasts for twelve seconds, and a busy machine needs some of them for each picture: those come after the blow.
        game.Press("e");
        game.WaitUntil(() => !game.Shows("Dodge"));
        while (!game.Shows("Combo"))
        {
            // Crabs do not wait.
            game.GoUpTo(Own, Crab, reach: 0.6f);
            game.SetKey("space", true);
            game.Wait(1.2);
            game.SetKey("space", false);
        }
        Assert.False(game.Shows("Dodge"), "Only when the form was gone somebody was hit.");
        game.Save("companion-4-stroke");
        other.Save("companion-5-form-seen");
        game.WaitUntil(() => game.Shows("Dodge"));
        game.Wait(2);
        game.Save("companion-6-itself");
        other.Close();
        game.Close();
    }

    /// <summary>Whether the player sees the guardians of others.</summary>
    private static void SetOthers(RunningGame game)
    {
        game.Press("o");
        game.Click("Settings");
        game.WaitUntilItStands("Quality");
        game.Click("Game");
        game.WaitUntilItStands("OthersGuardians");
        game.Click("OthersGuardians");
        game.Wait(0.5);
        game.Save("companion-option");
        game.Press("Escape");
        game.WaitFor("Stick");
        game.Wait(1);
    }
}
