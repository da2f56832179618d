/*
 * Maps names to events that can strike in the middle of a play, each an action on the running
 * Wanderer. Many ask the service to change something about the hero or his companion; others move
 * the clock, disturb the service, or send the companion about. Beginnings also takes the fall from
 * here.
 */
using System.Globalization;

namespace Game.Tests.Wandering;

/// <summary>What happens while somebody plays, whatever he does just then.</summary>
internal static class Happenings
{
    /// <summary>
    /// The companion's name goes into request paths, so its space is escaped; Hero is handed to
    /// calls as it is.
    /// </summary>
    private const string Hero = "Hero a", Companion = "Hero%20b";

    /// <summary>
    /// Stops short of midnight so that the day turns during play. For the weekend, a Wednesday
    /// gives (6 - 3 + 6) % 7 + 1 = 3 days, thus Friday 23:59:57; a Saturday gives 7, the next one.
    /// </summary>
    private static readonly TimeSpan s_almost = TimeSpan.FromSeconds(3);

    public static readonly Dictionary<string, Action<Wanderer>> All = new()
    {
        ["gift"] = static player => player.AskService("give/{0}/330001/2"),
        ["money"] = static player => player.AskService("money/{0}/Gold/1000"),
        ["letter"] = static player => player.AskService("letters/{0}/1"),
        ["title"] = static player => player.AskService("title/{0}/1"),
        ["experience"] = static player => player.AskService("experience/{0}/5000"),
        ["fall"] = static player => player.AskService("fell/{0}"),
        ["midnight"] = static player => player.WaitUntil(static now => now.Date.AddDays(1) - s_almost),
        ["weekend"] = static player => player.WaitUntil(static now => now.Date.AddDays((DayOfWeek.Saturday - now.DayOfWeek + 6) % 7 + 1) - s_almost),
        ["slow"] = static player =>
        {
            player.Service.Hold();
            player.Frames(60);
            player.Service.GoOn();
        },
        ["cut"] = static player => player.AskService("cut/{0}"),
        ["restart"] = static player =>
        {
            // Drops the client first, so that the next Come signs in anew instead of using a line
            // to the killed service.
            player.Companion.Leave();
            player.Service.Kill();
            player.Frames(60);
            // Hands over the game's present time, so that both clocks still agree after the
            // restart.
            player.StartServiceAgain("--now", NetworkDevice.Now.ToString("s", CultureInfo.InvariantCulture));
        },
        ["company"] = static player => player.Companion.Come(),
        ["farewell"] = static player => player.Companion.Leave(),
        ["friendship"] = static player => player.Companion.Do(static other => other.Field.FriendInviteName(Hero).AsTask()),
        ["their-guild"] = static player => player.AskService($"guild/{Companion}/3/1/500/200"),
        ["invitation"] = static player => player.Companion.Do(static other => other.Field.GuildInviteCharacterName(Hero).AsTask()),
        ["gathering"] = static player => player.Companion.Gather(),
        ["their-title"] = static player => player.AskService($"title/{Companion}/1"),
        ["their-level"] = static player => player.AskService($"experience/{Companion}/5000"),
        ["their-fall"] = static player => player.AskService($"fell/{Companion}"),
    };
}
