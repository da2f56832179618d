using Engine.Tests.Web;

namespace Game.Tests.App;

/// <summary>Tells of the bundles that a compiled store has, under "/resources", "/english" and "/korean", as a distribution server does.</summary>
internal static class BundleServer
{
    public static WebServer Of(string store)
    {
        var server = new WebServer();
        foreach (var set in (string[])["resources", "english", "korean"])
        {
            if (!File.Exists(Path.Combine(store, "bundles", set + ".bundle"))) continue;
            server.Answers[$"/{set}/{set}"] = File.ReadAllBytes(Path.Combine(store, "bundles", set + ".bundle"));
            server.Answers[$"/{set}/bundlesizeinfo"] = File.ReadAllBytes(Path.Combine(store, "bundles", set + "-sizes.txt"));
        }
        return server;
    }
}
