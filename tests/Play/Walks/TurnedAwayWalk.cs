/*
 * Sets up a web server that answers the version query with a newer version or with maintenance,
 * and checks that the game shows the reason and can be quit from there. Each case changes one of
 * the two conditions.
 */
using System.Text;
using System.Text.Json;
using Engine.Tests.Web;
using Play.Driver;

namespace Play.Walks;

public sealed class TurnedAwayWalk
{
    [Theory]
    [InlineData("version", "99.0", false, "new version")]
    [InlineData("maintenance", null, true, "until noon")]
    public void WhoCannotPlayNowIsToldWhyAndLeaves(string picture, string? version, bool isMaintained, string message)
    {
        // For maintenance the content's own version is answered, so that the flag alone turns the
        // player away.
        version ??= File.ReadAllText(Path.Combine(Programs.Content, "version.txt")).Trim();
        using var service = new WebServer();
        service.Answers["/notice"] = Encoding.UTF8.GetBytes("The harbour is closed until noon while the lamps are cleaned.");
        service.Answers["/info"] = JsonSerializer.SerializeToUtf8Bytes(new
        {
            client_info_list = new[]
            {
                new { os = "Android", bundle_identifier = "lanternreach", version, is_maintenance = isMaintained, maintenance_url = service.Address + "/notice" },
            },
        });
        using var game = new RunningGame(options: ["--server", service.Address + "/info"]);
        game.WaitUntilItStands(message);
        game.Save($"turned-away-{picture}");
        game.QuitWith("BtnLeft");
    }
}
