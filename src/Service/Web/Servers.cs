using System.Text.Json.Nodes;

namespace Service;

/// <summary>The servers of a region: the router of this process, or none when only the web services run.</summary>
internal sealed class Servers : IWebHandler
{
    public static string Path => "/service/servers";

    public static WebAnswer Answer(GameService service, WebRequest request)
    {
        var servers = new JsonArray();
        if (!service.Router.IsNull)
        {
            servers.Add(new JsonObject
            {
                ["host"] = service.Router.IP,
                ["external_host"] = "",
                ["host_ipv6"] = "",
                ["port"] = service.Router.Port,
                ["role"] = "ChannelServer",
                ["region_index"] = Regions.Local,
                ["status"] = 1,
                ["servant_id"] = service.Router.ServantId,
                ["key"] = service.Router.Key,
            });
        }
        return WebAnswer.Of(new JsonObject { ["server_list"] = servers });
    }
}
