using System.Text.Json.Nodes;

namespace Service;

/// <summary>Tells a client whether it may run and where everything else is.</summary>
internal sealed class ClientInformation : IWebHandler
{
    public static string Path => "/service/ClientInfo";

    public static WebAnswer Answer(GameService service, WebRequest request) => WebAnswer.Of(new JsonObject
    {
        // What is for one language alone comes before what is for all.
        ["client_info_list"] = new JsonArray(Describe(service, request, "", "English"), Describe(service, request, "Korean", "Korean")),
    });

    /// <param name="readers">The language of those for whom it is; empty for all.</param>
    /// <param name="language">Of the documents.</param>
    private static JsonObject Describe(GameService service, WebRequest request, string readers, string language) => new()
    {
        ["version"] = service.Options.AppVersion ?? VersionOf(service.Options.Content),
        ["os"] = "Android",
        ["bundle_identifier"] = service.Options.AppId,
        ["language"] = readers,
        ["resource_bundle_url"] = request.Server + "/bundles",
        ["resource_bundle_version"] = 1,
        ["table_bundle_url"] = request.Server + "/bundles",
        ["table_bundle_version"] = 1,
        ["login_url"] = $"{request.Server}{SignInById.Path}{service.Options.SignInKey}/",
        ["character_list_url"] = request.Server + RegionCharacters.Path,
        ["region_list_url"] = request.Server + Regions.Path,
        ["terms_url"] = $"{request.Server}{Documents.Path}{Documents.Terms}/{language}",
        ["privacy_policy_url"] = $"{request.Server}{Documents.Path}{Documents.Privacy}/{language}",
        ["enable_coupon_menu"] = true,
        ["package_download_url"] = service.Options.Pages.GetValueOrDefault("download"),
        ["help_url"] = service.Options.Pages.GetValueOrDefault("help"),
        ["support_url"] = service.Options.Pages.GetValueOrDefault("support"),
        ["sns_url"] = service.Options.Pages.GetValueOrDefault("community"),
        ["is_maintenance"] = service.Options.Maintenance != null,
        ["maintenance_url"] = request.Server + MaintenanceNotice.Path,
    };

    /// <summary>Clients have theirs from the same file.</summary>
    private static string VersionOf(string content)
    {
        var file = System.IO.Path.Combine(content, "version.txt");
        return File.Exists(file) ? File.ReadAllText(file).Trim() : "1.0";
    }
}
