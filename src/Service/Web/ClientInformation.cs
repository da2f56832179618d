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
            ["version"] = service.Options.AppVersion ?? VersionOf(service.Options.Content),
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
            ["package_download_url"] = service.Options.Pages.GetValueOrDefault("download"),
            ["help_url"] = service.Options.Pages.GetValueOrDefault("help"),
            ["support_url"] = service.Options.Pages.GetValueOrDefault("support"),
            ["sns_url"] = service.Options.Pages.GetValueOrDefault("community"),
            ["survey_url"] = service.Options.Pages.GetValueOrDefault("survey"),
            ["is_maintenance"] = service.Options.Maintenance != null,
            ["maintenance_url"] = request.Server + MaintenanceNotice.Path,
        }),
    });

    /// <summary>Clients have theirs from the same file.</summary>
    private static string VersionOf(string content)
    {
        var file = System.IO.Path.Combine(content, "version.txt");
        return File.Exists(file) ? File.ReadAllText(file).Trim() : "1.0";
    }
}
