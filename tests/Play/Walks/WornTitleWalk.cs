/*
 * Runs two players on one test service: the first is given a title, puts it on in the character
 * window, and the second must then see it.
 */
using Play.Driver;

namespace Play.Walks;

/// <summary>Looks at the character's values, wears a title, and is seen with it.</summary>
public sealed class WornTitleWalk
{
    private const string Own = "wick", Witness = "fern", Title = "Greeted by the Clerk";

    [Fact]
    public async Task ATitleIsWornAndSeenByAnother()
    {
        using var service = new RunningService("--test");
        using var game = RunningGame.Begin(service, Own);
        // The title is granted before the window is opened, so that the list has something to
        // wear.
        await service.Ask($"title/{Own}/2");
        using var other = RunningGame.Begin(service, Witness);
        game.Press("c");
        game.Click("BtnValues");
        game.WaitUntilItStands("BtnClose");
        game.Save("character-1-values");
        game.Press("Escape");
        game.Click("BtnNoTitle");
        game.WaitUntilItStands("BtnWear");
        game.Save("character-2-titles");
        game.Click("BtnWear");
        game.WaitFor("BtnTakeOff");
        game.Save("character-3-worn");
        // Seeing it in the other program proves that the change went through the service and not
        // just into the wearer's own window.
        other.WaitFor(Title);
        other.Save("character-4-seen");
        other.Close();
        game.Close();
    }
}
