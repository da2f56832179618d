/*
 * Chooses a person on the zone map, closes the map while the character is on the way, and waits
 * until talking is offered.
 */
using Play.Driver;

namespace Play.Walks;

public sealed class MapWalk
{
    [Fact]
    public void WhoChoosesSomebodyOnTheMapWalksThere()
    {
        using var game = new RunningGame(options: "--offline");
        game.BeginAs("wick");
        game.WaitFor("Maud Tallow");
        game.Wait(seconds: 4);
        game.Save("map-corner");

        game.Press("m");
        game.Click("People");
        game.Click("Ferryman");
        game.WaitFor("BtnFollowing");
        game.Save("map-zone");
        game.Press("Escape");
        game.WaitFor("Ferryman");
        // Talk is offered only near somebody, so it shows that the walk has ended.
        game.WaitFor("Talk");
        game.Save("map-arrived");
        game.Close();
    }
}
