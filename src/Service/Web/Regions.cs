/*
 * Answers with a list of one region, whose two addresses join the address of this server to the
 * paths of Servers and RegionCharacters, so a path changed there is followed here.
 */
using System.Text.Json.Nodes;

namespace Service;

/// <summary>The regions that a player can choose: this machine alone.</summary>
internal sealed class Regions : IWebHandler
{
    /// <summary>
    /// RegionCharacters uses this as a key and Servers as a field, so all three name the same
    /// region.
    /// </summary>
    public const int Local = 1;

    private const int Smooth = 3;

    public static string Path => "/service/regions";

    public static WebAnswer Answer(GameService service, WebRequest request) => WebAnswer.Of(new JsonArray(new JsonObject
    {
        ["region_index"] = Local,
        ["server_list_url"] = request.Server + Servers.Path,
        ["character_list_url"] = request.Server + RegionCharacters.Path,
        ["is_recommendation"] = true,
        ["valid_create_character"] = true,
        ["status"] = Smooth,
    }));
}
