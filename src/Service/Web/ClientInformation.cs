using System.Text.Json.Nodes;

namespace Service;

/// <summary>Tells a client whether it may run and where everything else is.</summary>
internal sealed class ClientInformation : IWebHandler
{
    public static string Path => "/service/ClientInfo";

    public static WebAnswer Answer(GameService service, WebRequest request) => WebAnswer.Of(new JsonObject
    {
        ["client_info_list"] = new JsonArray(new JsonObject
        {
            ["version"] = service.Options.AppVersion,
            ["os"] = "Android",
            ["bundle_identifier"] = service.Options.AppId,
            ["language"] = "",
            ["resource_bundle_url"] = request.Server + "/bundles",
            ["resource_bundle_version"] = 1,
            ["table_bundle_url"] = request.Server + "/bundles",
            ["table_bundle_version"] = 1,
            ["login_url"] = $"{request.Server}{SignInById.Path}{service.Options.SignInKey}/",
            ["character_list_url"] = request.Server + RegionCharacters.Path,
            ["region_list_url"] = request.Server + Regions.Path,
            ["enable_coupon_menu"] = true,
            ["is_maintenance"] = false,
        }),
    });
}
