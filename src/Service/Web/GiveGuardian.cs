/*
 * Gives a guardian to an online character of a test service, then finds the new record by the uid
 * that the gift returned and overwrites its first skill level and its level from the optional
 * parts of the address.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Service;

/// <summary>The same with guardians: "/test/guardian/NAME/301" gives one, "/test/guardian/NAME/301/5" one whose first skill has five levels, "/test/guardian/NAME/301/5/10" one of level ten.</summary>
internal sealed class GiveGuardian : IWebHandler
{
    public static string Path => "/test/guardian/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (!service.Options.IsTest || request.Rest.Split('/') is not [var name, var number, .. var rest] || !int.TryParse(number, CultureInfo.InvariantCulture, out var id)) return null;
        if (service.Online.Values.FirstOrDefault(player => player.Selected?.Name == name) is not { } player) return null;
        player.Do(deed =>
        {
            var uid = deed.Mine.GiveGuardian(id);
            var guardian = deed.Mine.Tables.guardianList.Find(guardian => guardian.guardian_uid == uid)!;
            // A part that is no byte, such as 300, is passed over, and the guardian keeps the
            // value it was given with.
            if (rest is [var learned, ..] && byte.TryParse(learned, CultureInfo.InvariantCulture, out var known)) guardian.passive_level[0] = known;
            // Needs exactly two further parts: for 301/5/10 rest is [5, 10], so the level becomes
            // 10.
            if (rest is [_, var reached] && byte.TryParse(reached, CultureInfo.InvariantCulture, out var level)) guardian.level = level;
        });
        return WebAnswer.Of(new JsonObject { ["guardian"] = id });
    }
}
