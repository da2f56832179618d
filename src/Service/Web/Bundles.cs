namespace Service;

/// <summary>
/// The compiled content as bundles, and their lists. Clients with the same content find in these that they have everything; others
/// fetch what differs.
/// </summary>
internal sealed class Bundles : IWebHandler
{
    private const string TableSuffix = "_Table", Type = "application/octet-stream";

    public static string Path => "/bundles/";

    /// <summary>
    /// Addresses are VERSION/PLATFORM for the resources and VERSION/PLATFORM_Table/LANGUAGE for tables, followed by
    /// "bundlesizeinfo", by the last of these names again, which stands for the manifest, or by the name of a bundle.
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

        var lists = System.IO.Path.Combine(service.Options.Content, "bundles", set);
        if (parts[^1] == "bundlesizeinfo") return List(lists + "-sizes.txt");
        return parts[^1] == parts[^2] ? List(lists + ".bundle") : Bundle(service.Options.Content, lists + "-parts.txt", parts[^1]);
    }

    private static WebAnswer? List(string file) => File.Exists(file) ? new WebAnswer(File.ReadAllBytes(file), Type) : null;

    /// <summary>A bundle is its head and then its files, as they lie in the content.</summary>
    private static WebAnswer? Bundle(string content, string list, string name)
    {
        if (name.Length == 0 || !File.Exists(list)) return null;
        var entry = File.ReadLines(list).FirstOrDefault(line => line.StartsWith(name + '\t', StringComparison.Ordinal));
        if (entry?.Split('\t') is not [_, var head, .. var names]) return null;

        var root = System.IO.Path.TrimEndingDirectorySeparator(System.IO.Path.GetFullPath(content)) + System.IO.Path.DirectorySeparatorChar;
        string[] files = [.. names.Select(file => System.IO.Path.GetFullPath(file, root))];
        // A list that came from elsewhere gives nobody the other files of this machine.
        if (!files.All(file => file.StartsWith(root, StringComparison.Ordinal) && File.Exists(file))) return null;
        return new WebAnswer(Type, [new WebPart(Convert.FromBase64String(head)), .. files.Select(static file => new WebPart(file))]);
    }
}
