using System.Security.Cryptography;
using System.Text;
using Engine.Tests.Web;

namespace Game.Tests.App;

public class BundleTests : GameHost
{
    private const int Count = 12;
    private const string Folder = "assets__editor__resources__part";
    private readonly WebServer _server = new();
    private readonly List<(string Name, UInt128 Hash)> _bundles = [];

    public BundleTests()
    {
        Global.NetworkDevice.Setting.RepeatTimeout = TimeSpan.FromSeconds(1);
        for (var i = 0; i < Count; i++) Serve($"{Folder}{i}", BundleFile.Pack([($"Text{i}.txt", Encoding.UTF8.GetBytes($"text {i}"))]));
        _server.Answers["/res/bundlesizeinfo"] = Encoding.UTF8.GetBytes(string.Concat(_bundles.Select(bundle => $"{bundle.Name}\t100\tmore\r\n")) + "\n");
        _server.Answers["/res/res"] = new BundleManifest(_bundles).Pack();
        _server.Answers["/table/bundlesizeinfo"] = "table-bundle\t5"u8.ToArray();
        _server.Answers["/table/table"] = new BundleManifest([]).Pack();
    }

    private static AssetBundleManager Bundles => Global.AssetBundleManager;

    public override void Dispose()
    {
        base.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void A_set_is_downloaded_eight_at_a_time_and_then_lies_on_the_disk()
    {
        ReadLists();
        Assert.Equal((Count, Count * 100UL), (Bundles.GetDownloadFileCount(), Bundles.GetDownloadFileSize()));
        _server.Delay = TimeSpan.FromMilliseconds(50);
        var progress = Download();
        Assert.Equal((true, Count, Count * 100UL), (progress._success, progress._fileIndex, progress._downloadedSize));
        Assert.Equal(8, _server.MostAtOnce);

        ReadLists();
        Assert.Equal(0, Bundles.GetDownloadFileCount());
        _server.Requests.Clear();
        Load();
        Assert.Equal("text 3", Bundles.LoadAsset<string>("Part3/Text3"));
        // A folder without a bundle of its own is part of the one above it.
        Assert.Equal("text 3", Bundles.LoadAsset<string>("part3/Deeper/Still/Text3"));
        Assert.Null(Bundles.LoadAsset<string>("part3/Text4"));
        Assert.Empty(_server.Requests);
    }

    [Fact]
    public void A_bundle_that_stays_bad_is_named_and_the_next_try_goes_on()
    {
        ReadLists();
        var path = $"/res/{Folder}5";
        var good = _server.Answers[path];
        _server.Answers[path] = good[..^2];
        var failed = Download();
        Assert.Equal((true, false), (failed._complete, failed._success));
        Assert.Contains($"{Folder}5", failed._message);
        Assert.Equal(1 + AssetBundleManager.DownloadRetryCount, RequestsFor(path));

        _server.Answers[path] = good;
        ReadLists();
        var missing = Bundles.GetDownloadFileCount();
        Assert.InRange(missing, 1, Count - 1);
        _server.Requests.Clear();
        Assert.True(Download()._success);
        Assert.Equal(missing, _server.Requests.Count);
    }

    [Fact]
    public void A_bundle_that_was_altered_on_the_disk_is_fetched_again()
    {
        ReadLists();
        Download();
        foreach (var file in Directory.GetFiles(Path.Combine(DataFolder, "bundles")).Take(2)) File.WriteAllText(file, "altered");
        ReadLists();
        _server.Requests.Clear();
        Load();
        Assert.Equal(2, _server.Requests.Count);
    }

    [Fact]
    public void A_download_that_stands_still_is_begun_anew()
    {
        ReadLists();
        Bundles.DownloadTimeOut = 0.5f;
        _server.Delay = TimeSpan.FromMinutes(1);
        using var recovery = new Timer(_ => _server.Delay = default, null, 700, Timeout.Infinite);
        Assert.True(Download()._success);
        Assert.True(_server.Requests.Count > 4 + Count);
    }

    [Fact]
    public void A_full_disk_is_told_at_once()
    {
        if (!File.Exists("/dev/full")) return;
        ReadLists();
        var folder = Path.Combine(DataFolder, "bundles");
        Directory.CreateDirectory(folder);
        var (name, hash) = _bundles[3];
        var digest = SHA256.HashData(Encoding.UTF8.GetBytes($"{hash:x32} {_server.Address}/res/{name}"));
        File.CreateSymbolicLink(Path.Combine(folder, $"{Convert.ToHexStringLower(digest)}.bundle.new"), "/dev/full");
        var progress = Download();
        Assert.False(progress._success);
        Assert.Equal($"{name}: The disk is full.", progress._message);
        Assert.Equal(1, RequestsFor("/res/" + name));
    }

    [Theory]
    [InlineData("Error 404 not found", "404")]
    [InlineData("", "Null")]
    [InlineData("name\tmany", "unreadable")]
    public void A_list_that_is_none_is_told_once(string list, string reason)
    {
        _server.Answers["/res/bundlesizeinfo"] = Encoding.UTF8.GetBytes(list);
        var (success, message) = Assert.Single(TryReadLists());
        Assert.False(success);
        Assert.Contains(reason, message);
    }

    private void Serve(string name, byte[] bundle)
    {
        _bundles.Add((name, BundleFile.HashOf(bundle)));
        _server.Answers["/res/" + name] = bundle;
    }

    private int RequestsFor(string path)
    {
        lock (_server.Requests) return _server.Requests.Count(request => request.StartsWith($"GET {path} "));
    }

    private void ReadLists() => Assert.True(Assert.Single(TryReadLists()).Success);

    private List<(bool Success, string Message)> TryReadLists()
    {
        var results = new List<(bool, string)>();
        Finish(Bundles.DownloadAssetbundleInfo(
            _server.Address + "/res", _server.Address + "/table", (success, message) => results.Add((success, message)), unloadAllAssetBundle: true));
        return results;
    }

    private AssetbundleDownloadProgress Download()
    {
        var progress = new AssetbundleDownloadProgress();
        Finish(Bundles.DownloadAssetbundle(progress, () => Assert.True(progress._complete)));
        return progress;
    }

    private void Load()
    {
        var progress = new List<float>();
        var failure = "nothing told";
        Finish(Bundles.LoadResourceAssetbundle((success, message) => failure = success ? "" : message, progress.Add));
        Assert.Equal("", failure);
        Assert.Equal(1, progress[^1]);
        Assert.True(Bundles.IsLoadedAssetBundles);
    }
}
