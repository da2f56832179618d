/*
 * Starts the game with older content and lets the service stop before the download is accepted, so
 * that the first try fails. With the service back, the same button tries again and then leads on
 * to signing in and playing.
 */
using Play.Driver;

namespace Play.Walks;

public sealed class UpdateWalk
{
    /// <summary>The service breaks down meanwhile, which only costs the player another try.</summary>
    [Fact]
    public void WhoHasOlderContentFetchesTheNewAndPlaysOn()
    {
        using var older = new OlderContent("harbour");
        using var service = new RunningService();
        using var game = new RunningGame(options: ["--server", service.Address, "--content", older.Folder]);
        game.WaitFor("of new data will be downloaded");
        // The question is already on the screen, so the download itself meets the stopped service.
        service.Stop();
        game.Click("BtnLeft");
        game.WaitFor("could not be completed");
        game.Save("update-broken-off");
        service.Start();
        game.Click("BtnLeft");
        game.WaitFor("Everything is aboard");
        game.Save("update-done");
        game.Click("BtnLeft");

        game.SignInAs("mira");
        game.BeginAs("mira");
        game.WaitFor("Maud Tallow");
        game.Close();
    }
}
