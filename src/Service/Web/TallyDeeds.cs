/*
 * Counts a deed for an online test character as if it had been done many times, by handing its
 * kind, id and count to Tally within one deed.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Service;

/// <summary>Lets a test have done what takes long: "/test/tally/NAME/Monster_ID_Kill_Quantity/2001/30" for a character's missions, achievements and books.</summary>
internal sealed class TallyDeeds : IWebHandler
{
    public static string Path => "/test/tally/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (!service.Options.IsTest || request.Rest.Split('/') is not [var name, var kind, var fact, var number]) return null;
        if (!Enum.TryParse(kind, out eAchievementType what) || !int.TryParse(fact, CultureInfo.InvariantCulture, out var id) || !int.TryParse(number, CultureInfo.InvariantCulture, out var count)) return null;
        if (service.Online.Values.FirstOrDefault(player => player.Selected?.Name == name) is not { } player) return null;
        player.Do(deed =>
        {
            deed.Mine.Tally(what, count, id);
            // Kills by monster id go into the boss book as well. For 2001/30 the calls are
            // Tally(what, 30, 2001) and Note(2001, false, 30): the count and the id change places.
            if (what == eAchievementType.Monster_ID_Kill_Quantity) deed.Mine.BossBook.Note(id, isHard: false, count);
        });
        return WebAnswer.Of(new JsonObject { ["counted"] = count });
    }
}
