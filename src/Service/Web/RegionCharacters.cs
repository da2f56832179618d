/*
 * Lists the characters of one account as JSON under the key of the local region, after looking the
 * account up by the query value "account".
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Service;

/// <summary>The characters of an account, for the choice of a region.</summary>
internal sealed class RegionCharacters : IWebHandler
{
    public static string Path => "/account/characters";

    public static WebAnswer Answer(GameService service, WebRequest request)
    {
        // Developers are known by the id with which they sign in.
        var id = request.Query.GetValueOrDefault("account");
        // The value may be the account's id or its uid written out in digits; the first account
        // that fits either way is taken.
        var account = service.Accounts.All.FirstOrDefault(account => account.Id == id || account.Uid.Value.ToString(CultureInfo.InvariantCulture) == id);
        // Stays null for an unknown account, and the answer below then still reports success, with
        // an empty list for the region.
        var characters = account?.Characters.Select(character => (JsonNode)new JsonObject
        {
            ["class_type"] = (int)character.Tables.class_type,
            ["name"] = character.Name,
            ["level"] = character.Tables.character.level,
            ["character_uid"] = character.Uid.Value.ToString(CultureInfo.InvariantCulture),
            ["logout_date"] = character.Tables.recent_play_zone.update_date.ToString(CultureInfo.InvariantCulture),
        });
        return WebAnswer.Of(new JsonObject
        {
            ["code"] = (int)eSERVER_ERROR.SUCCESS,
            ["region_character_list"] = new JsonObject { [Regions.Local.ToString(CultureInfo.InvariantCulture)] = new JsonArray([.. characters ?? []]) },
        });
    }
}
