/*
 * Checks a game whose own content is the very content the server offers: it has nothing to
 * download and can load its bundles at once. The lists must be read before the bundles are loaded,
 * and the bundles before their assets are asked for.
 */
namespace Game.Tests.App;

public class ShippedContentTests() : GameHost(CompiledContent.Folder)
{
    [Fact]
    public void A_fresh_machine_has_all_bundles_of_its_build_and_finds_their_assets()
    {
        using var server = BundleServer.Of(CompiledContent.Folder);
        var bundles = Global.AssetBundleManager;
        Finish(bundles.DownloadAssetbundleInfo(server.Address + "/resources", server.Address + "/english", (success, message) => Assert.True(success, message), true));
        Assert.Equal((0, 0UL), (bundles.GetDownloadFileCount(), bundles.GetDownloadFileSize()));
        Finish(bundles.LoadResourceAssetbundle((success, message) => Assert.True(success, message)));
        // Counted after the bundles were loaded, so fetching any of them from the server would
        // raise the number.
        Assert.Equal(4, server.Requests.Count);

        Assert.Equal("onward", bundles.LoadAsset<string>("UI/Popup/Motto"));
        Assert.Equal("rules", bundles.LoadAsset<string>("ScriptTable/English/Rules"));
        // A key may be the bare file name, in any case, or the whole path without its ending; an
        // unknown one gives null.
        Assert.Equal("FX_Spark", bundles.LoadAssetByKey<SceneObject>("fx_spark")!.Name);
        Assert.Equal("FX_Spark", bundles.LoadAssetByKey<SceneObject>("Effects/FX_Spark")!.Name);
        Assert.Null(bundles.LoadAssetByKey<SceneObject>("FX_Unknown"));
        Assert.Null(bundles.LoadAssetByKey<SceneObject>("Effects/FX_Unknown"));
        Assert.True(Utility.LoadEffect("FX_Spark")!.Active);

        var loaded = false;
        // The bare name is enough here too, but the answer comes some frames later.
        Global.ResourceManager.LoadAssetAsync("Question", (operation, _) => loaded = operation!.Result is SceneObject, isResourceLoad: false);
        FramesUntil(() => loaded);
    }
}
