/*
 * Supplies the two readers that QXLoginManager runs on a decoded answer. Regions come from the
 * data itself, servers from a member of it.
 */
using System.Text.Json;

namespace Game;

/// <summary>Reads the lists that lead to a server.</summary>
public static class ServerInfoList
{
    public static bool LoadRegionJson(JsonElement data, out List<Region> regions)
    {
        regions = [.. data.Objects().Select(static json => new Region(json))];
        return true;
    }

    public static bool LoadServerJson(JsonElement data, out List<Server> servers)
    {
        // An answer without server_list gives an empty list, not null.
        servers = data.Member("server_list") is { } list
            ? [.. list.Objects().Select(static json => new Server(json))]
            : [];
        return true;
    }
}
