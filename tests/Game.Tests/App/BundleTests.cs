/*
 * Tests how asset bundles are listed, downloaded, cached and loaded, against a web server inside
 * the test. The constructor publishes twelve small bundles with their size list and manifest under
 * "/res", and a table set whose manifest is empty. A test usually calls ReadLists, then downloads,
 * then Load, and causes its fault in between by changing the server's answers or the cache files.
 * Download drives the manager directly, while BeginDownloadStep runs the login step, whose popups
 * Message and Confirm handle. The place of a bundle in _bundles is also the number in its name and
 * text.
 */
using System.Text;
using Engine.Tests.Web;
using Game.Tests.Ui;

namespace Game.Tests.App;

public class BundleTests : UiHost
{
    private const int Count = 12;
    private const string Folder = "assets__editor__resources__part";
    private readonly WebServer _server = new();
    private readonly List<(string Name, UInt128 Hash)> _bundles = [];

    public BundleTests()
    {
        for (var i = 0; i < Count; i++) Serve($"{Folder}{i}", BundleFile.Pack([($"Text{i}.txt", Encoding.UTF8.GetBytes($"text {i}"))]));
        // Each bundle is listed with 100 bytes whatever its real length, so the expected totals
        // are multiples of 100. The extra column, the carriage returns and the empty last line are
        // there for the reader of the list to cope with.
        _server.Answers["/res/bundlesizeinfo"] = Encoding.UTF8.GetBytes(string.Concat(_bundles.Select(bundle => $"{bundle.Name}\t100\tmore\r\n")) + "\n");
        // Packed after the loop, because the manifest carries the hashes that Serve collects.
        _server.Answers["/res/res"] = new BundleManifest(_bundles).Pack();
        _server.Answers["/table/bundlesizeinfo"] = "table-bundle\t5"u8.ToArray();
        _server.Answers["/table/table"] = new BundleManifest([]).Pack();
    }

    private static AssetBundleManager Bundles => Global.AssetBundleManager;

    private static UIMsgPopupSystem? Popup => Scenes.FindComponent<UIMsgPopupSystem>();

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
        (_server.LeastAtOnce, _server.Delay) = (8, TimeSpan.FromMilliseconds(50));
        var progress = Download();
        Assert.Equal((true, Count, Count * 100UL), (progress._success, progress._fileIndex, progress._downloadedSize));
        // With twelve bundles to fetch, a peak of exactly eight shows both that downloads overlap
        // and that they are limited.
        Assert.Equal(8, _server.MostAtOnce);

        ReadLists();
        Assert.Equal(0, Bundles.GetDownloadFileCount());
        // Reading the lists asks the server too, so its requests are cleared first; what follows
        // must come from the disk alone.
        _server.Requests.Clear();
        Load();
        Assert.Equal("text 3", Bundles.LoadAsset<string>("Part3/Text3"));
        // A folder without a bundle of its own is part of the one above it.
        Assert.Equal("text 3", Bundles.LoadAsset<string>("part3/Deeper/Still/Text3"));
        // Text4 exists, but in the bundle of part4, so the lookup must not stray there.
        Assert.Null(Bundles.LoadAsset<string>("part3/Text4"));
        Assert.Empty(_server.Requests);
    }

    /// <summary>
    /// The faults differ in what gives them away: "cut" is two bytes short, "altered" keeps the
    /// length and flips the last byte, "another" is an intact bundle under the wrong name, and
    /// "missing" has no answer at all.
    /// </summary>
    [Theory]
    [InlineData("cut")]
    [InlineData("altered")]
    [InlineData("another")]
    [InlineData("missing")]
    public void A_bundle_that_stays_bad_is_named_to_the_player_who_tries_again(string fault)
    {
        ReadLists();
        var path = $"/res/{Folder}5";
        var good = _server.Answers[path];
        // Removed for each fault; "missing" matches none of the conditions below and leaves it so.
        _server.Answers.Remove(path);
        if (fault == "cut") _server.Answers[path] = good[..^2];
        if (fault == "altered") _server.Answers[path] = [.. good[..^1], (byte)~good[^1]];
        if (fault == "another") _server.Answers[path] = _server.Answers[$"/res/{Folder}6"];
        var step = BeginDownloadStep();
        Assert.Contains($"{Folder}5", Message());
        Assert.Equal(1 + AssetBundleManager.DownloadRetryCount, RequestsFor(path));

        // The good bundle is back before the player confirms, so that the next attempt can
        // succeed.
        _server.Answers[path] = good;
        Confirm();
        Assert.Equal(Global.DataManager.GetMessageFromID(2000), Message());
        Confirm();
        FramesUntil(() => step.status == LoginTaskStatus.Succeeded);
        Assert.Equal("text 5", Bundles.LoadAsset<string>("Part5/Text5"));
    }

    [Fact]
    public void A_download_that_broke_off_goes_on_with_what_is_missing()
    {
        ReadLists();
        var last = $"/res/{Folder}{Count - 1}";
        _server.Answers.Remove(last, out var missing);
        Assert.True(Download() is { _success: false, Share: < 1 });

        // As after the next start of the program.
        _server.Answers[last] = missing!;
        ReadLists();
        // The bundle taken away must still be wanted, and at least three of the twelve must have
        // been kept.
        Assert.InRange(Bundles.GetDownloadFileCount(), 1, Count - 3);
        // Taken before the second download. The requests are not cleared in between, so a count of
        // one proves that a kept bundle was not fetched again.
        var kept = Enumerable.Range(0, Count).Where(bundle => File.Exists(CacheFileOf(bundle))).ToArray();
        Assert.True(Download()._success);
        Assert.All(kept, bundle => Assert.Equal(1, RequestsFor($"/res/{Folder}{bundle}")));
        Load();
        Assert.Equal("text 11", Bundles.LoadAsset<string>("Part11/Text11"));
    }

    [Fact]
    public void The_page_hears_how_the_download_goes_on()
    {
        ReadLists();
        var heard = new List<(int File, ulong Bytes)>();
        LoginTask_DownloadAssetBundle.OnAssetBundleDownloadProgress += Hear;
        BeginDownloadStep();
        Message();
        // The event is static, so a handler left on it would go on hearing other tests.
        LoginTask_DownloadAssetBundle.OnAssetBundleDownloadProgress -= Hear;
        Assert.Equal((1, 0UL), heard[0]);
        // Tuples sort by file and then by bytes, so the file number never falls, nor do the bytes
        // within one file number.
        Assert.Equal(heard.Order(), heard);
        Assert.Contains(heard, state => state.Bytes is > 0 and < Count * 100);

        void Hear(AssetbundleDownloadProgress progress) => heard.Add((progress._fileIndex, progress._downloadedSize));
    }

    [Fact]
    public void Without_a_bundle_that_is_bad_on_the_disk_and_gone_from_the_server_the_login_ends()
    {
        ReadLists();
        Download();
        ReadLists();
        // Spoiled only after the lists were read, with the server's copy gone as well, so neither
        // source can supply the bundle.
        File.WriteAllText(CacheFileOf(2), "altered");
        _server.Answers.Remove($"/res/{Folder}2");
        // BeginDownloadStep is not used here, so the table behind the messages has to be read by
        // hand.
        Global.DataManager.ReadLoginMessageTable();
        var step = new LoginTask_CheckDownloadSize();
        step.Run();
        Assert.Equal(Global.DataManager.GetMessageFromID(1004), Message());
        Assert.Equal(LoginTaskStatus.Failed, step.status);
    }

    [Fact]
    public void The_page_tells_that_downloaded_content_cannot_be_opened()
    {
        ReadLists();
        // Damages a bundle at the moment when loading starts, once the download is over.
        LoginTask_DownloadAssetBundle.OnLoadAssetBundleStart += Spoil;
        var step = BeginDownloadStep();
        Assert.Equal(Global.DataManager.GetMessageFromID(1005), Message());
        Assert.Equal(LoginTaskStatus.Failed, step.status);

        void Spoil()
        {
            // Takes itself off the static event first, so it runs once and does not reach other
            // tests.
            LoginTask_DownloadAssetBundle.OnLoadAssetBundleStart -= Spoil;
            File.WriteAllText(CacheFileOf(2), "altered");
            _server.Answers.Remove($"/res/{Folder}2");
        }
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
        // Only the two altered files are fetched; the other ten are taken from the disk.
        Assert.Equal(2, _server.Requests.Count);
    }

    [Fact]
    public void A_download_that_stands_still_is_begun_anew()
    {
        ReadLists();
        Bundles.DownloadTimeOut = 0.5f;
        _server.Delay = TimeSpan.FromMinutes(1);
        // Fires once, after 0.7 seconds: the first requests have run into the timeout of 0.5 by
        // then, and later ones are answered without delay.
        using var recovery = new Timer(_ => _server.Delay = default, null, 700, Timeout.Infinite);
        Assert.True(Download()._success);
        // Reading the lists takes four requests, two for each set, and every bundle needs one;
        // more than 16 means that something was asked for again.
        Assert.True(_server.Requests.Count > 4 + Count);
    }

    [Fact]
    public void The_player_learns_that_nothing_comes()
    {
        ReadLists();
        Bundles.DownloadTimeOut = 0.1f;
        _server.Delay = TimeSpan.FromMinutes(1);
        BeginDownloadStep();
        Assert.EndsWith(": Timed out", Message());
    }

    [Fact]
    public void A_full_disk_is_told_at_once()
    {
        // Writing to this device fails as on a full disk. Systems without it skip the test.
        if (!File.Exists("/dev/full")) return;
        ReadLists();
        Directory.CreateDirectory(Path.Combine(DataFolder, "bundles"));
        // The link stands at the name with ".new", under which the download is written, so the
        // write ends in the full device. The folder has to exist beforehand.
        File.CreateSymbolicLink(CacheFileOf(3) + ".new", "/dev/full");
        BeginDownloadStep();
        Assert.EndsWith($"{Folder}3: The disk is full.", Message());
        // One request only: trying again would not help against a full disk.
        Assert.Equal(1, RequestsFor($"/res/{Folder}3"));
    }

    [Theory]
    [InlineData("Error 404 not found", "404")]
    [InlineData("", "Null")]
    [InlineData("name\tmany", "unreadable")]
    public void A_list_that_is_none_is_told_once(string list, string reason)
    {
        _server.Answers["/res/bundlesizeinfo"] = Encoding.UTF8.GetBytes(list);
        // A busy machine may take longer than a second for the first answer.
        Global.NetworkDevice.Setting.RepeatTimeout = TimeSpan.FromSeconds(2);
        // Single also proves that the callback came once and was not repeated.
        var (success, message) = Assert.Single(TryReadLists());
        Assert.False(success);
        Assert.Contains(reason, message);
    }

    [Fact]
    public void A_server_that_stays_silent_is_given_up()
    {
        Global.NetworkDevice.Setting.RepeatTimeout = TimeSpan.FromSeconds(1);
        _server.Delay = TimeSpan.FromMinutes(1);
        Assert.False(Assert.Single(TryReadLists()).Success);
    }

    private void Serve(string name, byte[] bundle)
    {
        // The hash of the packed bytes goes into the manifest and names the cache file, so a
        // changed answer on the server no longer fits it.
        _bundles.Add((name, BundleFile.HashOf(bundle)));
        _server.Answers["/res/" + name] = bundle;
    }

    /// <summary>
    /// Cache files are named by content, as 32 hex digits of the hash, and not by the bundle's
    /// name.
    /// </summary>
    private string CacheFileOf(int bundle) => Path.Combine(DataFolder, "bundles", $"{_bundles[bundle].Hash:x32}.bundle");

    /// <summary>
    /// Returns while the step is still running; the caller lets frames pass through Message or
    /// FramesUntil.
    /// </summary>
    private static LoginTask_DownloadAssetBundle BeginDownloadStep()
    {
        Global.DataManager.ReadLoginMessageTable();
        new SceneObject("Main").AddComponent<Main>();
        var step = new LoginTask_DownloadAssetBundle();
        step.Run();
        return step;
    }

    /// <summary>Waits for what the player is told next.</summary>
    private string Message()
    {
        // Leaves the popup open, so a second call without Confirm in between reads the same text.
        FramesUntil(() => Popup != null);
        return TextOf(Popup!, "Box/Content/Plain");
    }

    private void Confirm()
    {
        Click(Popup!, "Box/Foot/BtnLeft");
        // Waits until the popup is gone, or the next Message could read the old one.
        FramesUntil(() => Popup == null);
    }

    private int RequestsFor(string path)
    {
        // The lock is needed because the server records requests while the test runs. The space
        // after the path keeps "part1" from matching "part10" and "part11".
        lock (_server.Requests) return _server.Requests.Count(request => request.StartsWith($"GET {path} "));
    }

    private void ReadLists() => Assert.True(Assert.Single(TryReadLists()).Success);

    /// <summary>
    /// Collects each call of the callback, so that tests can check how often it came as well as
    /// what it said.
    /// </summary>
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
        // The callback only checks that the download has ended; whether it succeeded is left to
        // the caller.
        Finish(Bundles.DownloadAssetbundle(progress, () => Assert.True(progress._complete)));
        return progress;
    }

    private void Load()
    {
        var progress = new List<float>();
        // Stays in place if the callback never comes, so silence fails the test too.
        var failure = "nothing told";
        Finish(Bundles.LoadResourceAssetbundle((success, message) => failure = success ? "" : message, progress.Add));
        Assert.Equal("", failure);
        Assert.Equal(1, progress[^1]);
        Assert.True(Bundles.IsLoadedAssetBundles);
    }
}
