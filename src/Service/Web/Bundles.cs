namespace Service;

/// <summary>
/// The lists of the bundles that the compiled content keeps ready. Clients find in them that they have everything.
/// </summary>
internal sealed class Bundles : IWebHandler
{
    private const string TableSuffix = "_Table";

    public static string Path => "/bundles/";

    /// <summary>
    /// Addresses are VERSION/PLATFORM for the resources and VERSION/PLATFORM_Table/LANGUAGE for tables, followed by
    /// "bundlesizeinfo" or by the last of these names again, which stands for the manifest.
    /// </summary>
    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        var parts = request.Rest.Split('/');
        var set = parts.Length switch
        {
            3 => "resources",
            4 when parts[1].EndsWith(TableSuffix, StringComparison.Ordinal) => parts[2].ToLowerInvariant(),
            _ => "",
        };
        if (set.Length == 0 || !set.All(char.IsAsciiLetter)) return null;

        var file = parts[^1] == "bundlesizeinfo" ? set + "-sizes.txt" : parts[^1] == parts[^2] ? set + ".bundle" : null;
        if (file == null) return null;
        var path = System.IO.Path.Combine(service.Options.Content, "bundles", file);
        return File.Exists(path) ? new WebAnswer(File.ReadAllBytes(path), "application/octet-stream") : null;
    }
}
