/*
 * Checks the way of a bundle from a local web server through BundleCache into files under
 * data/bundles. The constructor packs a small bundle, serves it at /ui and opens a host with a
 * data folder of its own. Request then asks for it by address and hash and runs frames until the
 * answer is there. Tests damage the server's answer or the cached file between two requests and
 * read the outcome from the bundle, the error, the number of requests and the bytes on disk.
 */
using Engine.Tests.Web;

namespace Engine.Tests.Loading;

public sealed class BundleTests : IDisposable
{
    private readonly TemporaryFolder _folder = new();
    private readonly WebServer _server = new();
    private readonly byte[] _bundle = BundleFile.Pack([("ui/popup/Hello.txt", "hello"u8.ToArray()), ("ui/popup/dot.png", Pictures.RedDot)]);
    private readonly Host _host;

    public BundleTests()
    {
        _server.Answers["/ui"] = _bundle;
        _host = new Host(new HostSettings { ContentFolder = _folder.PathOf("content"), DataFolder = _folder.PathOf("data") });
    }

    private string Url => _server.Address + "/ui";

    /// <summary>
    /// Taken from the packed bytes, so a request made with it accepts this very content and no
    /// other.
    /// </summary>
    private UInt128 Hash => BundleFile.HashOf(_bundle);

    [Fact]
    public void ABundleIsDownloadedOnceAndGivesItsAssetsByName()
    {
        Assert.False(BundleCache.Has(Hash));
        var first = Request();
        // Found by file name alone, without folder, extension or case.
        Assert.Equal("hello", first.Bundle!.Load<string>("HELLO"));
        // The name exists, but as a picture; asking for the wrong type gives null.
        Assert.Null(first.Bundle.Load<string>("dot"));
        Assert.True(BundleCache.Has(Hash));
        Assert.False(BundleCache.Has(Hash + 1));

        var again = Request();
        var picture = again.Bundle!.Load<Texture>("dot")!;
        again.Bundle.Unload(withAssets: true);
        // Unloading with assets destroys the texture, which then counts as false, although the
        // variable still refers to it.
        Assert.False(picture);
        Assert.Null(again.Bundle.Load<string>("hello"));
        Assert.Single(_server.Requests);
    }

    /// <summary>
    /// Lengths to which the cached file is cut; -1 keeps the full length and changes only the last
    /// byte, so a check of the size alone would not notice.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    [InlineData(40)]
    [InlineData(-1)]
    public void ACutOrChangedFileInTheCacheIsDownloadedAnew(int length)
    {
        Request();
        var file = Assert.Single(Directory.GetFiles(_folder.PathOf("data/bundles")));
        var kept = File.ReadAllBytes(file);
        kept[^1]++;
        File.WriteAllBytes(file, length < 0 ? kept : kept[..length]);

        Assert.Equal("hello", Request().Bundle?.Load<string>("hello"));
        Assert.Equal(2, _server.Requests.Count);
        Assert.Equal(_bundle, File.ReadAllBytes(file));
    }

    [Fact]
    public void ADamagedOrWrongDownloadIsAnErrorAndNotKept()
    {
        // Three bytes short, and below a whole bundle with other content: both miss the expected
        // hash.
        _server.Answers["/ui"] = _bundle[..^3];
        Assert.Contains("damaged", Request().Error);
        _server.Answers["/ui"] = BundleFile.Pack([("other.txt", [])]);
        Assert.Contains("damaged", Request().Error);
        _server.Answers.Clear();
        var missing = Request();
        Assert.Equal(("HTTP status 404", null), (missing.Error, missing.Bundle));
        Assert.False(BundleCache.Has(Hash));
    }

    [Fact]
    public void WhatCameBeforeTheConnectionBrokeIsNotAskedForAgain()
    {
        // A little over a third per connection, so two broken answers leave a rest that fits into
        // the third. With 300 bytes, 101 and 202 are there after two requests, and the last one
        // needs only 98. Starting over each time would never get to the end.
        _server.CutAfter = _bundle.Length / 3 + 1;
        for (var i = 0; i < 2; i++) Assert.NotEqual("", Request().Error);
        Assert.Equal("hello", Request().Bundle?.Load<string>("hello"));
        Assert.Equal(3, _server.Requests.Count);
        Assert.Equal(_bundle, File.ReadAllBytes(Assert.Single(Directory.GetFiles(_folder.PathOf("data/bundles")))));
    }

    [Fact]
    public void ABeginningThatDoesNotFitIsThrownAway()
    {
        _server.CutAfter = 20;
        Request();
        _server.CutAfter = int.MaxValue;
        // The file now holds a wrong beginning. The next request builds on it and fails the hash
        // check, and the one after that succeeds only because the bad file was dropped.
        File.WriteAllText(Assert.Single(Directory.GetFiles(_folder.PathOf("data/bundles"))), "altered");
        Assert.Contains("damaged", Request().Error);
        Assert.Equal("hello", Request().Bundle?.Load<string>("hello"));
    }

    [Fact]
    public void AManifestThatNamesAForeignPathWritesNothingThere()
    {
        // One name climbs out of the folder and one is not ASCII; both must come through packing
        // and reading unchanged.
        var manifest = new BundleManifest([("../../escaped", Hash), ("한글 name", UInt128.MaxValue)]);
        var read = Bundle.Open(manifest.Pack())!.Load<BundleManifest>(BundleManifest.AssetName)!;
        Assert.Equal(manifest.Bundles, read.Bundles);

        var name = read.Bundles[0].Name;
        // Both spellings get an answer, so the download works whether or not the dots are folded
        // out of the address on the way.
        _server.Answers["/" + name] = _server.Answers["/escaped"] = _bundle;
        var request = BundleCache.Request($"{_server.Address}/{name}", Hash);
        _host.TickUntil(request);
        Assert.NotNull(request.Bundle);
        var written = Directory.GetFiles(_folder.PathOf(""), "*", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(_folder.PathOf(""), file));
        // File names come from the hash, whose 128 bits make 32 hex digits, and never from the
        // name in the manifest.
        Assert.All(written, file => Assert.Matches(@"^data/(log\.txt|bundles/[0-9a-f]{32}\.bundle)$", file));
    }

    [Fact]
    public void BundlesThatWereNotUsedForLongAreDropped()
    {
        Request();
        var file = Assert.Single(Directory.GetFiles(_folder.PathOf("data/bundles")));
        File.SetLastWriteTimeUtc(file, DateTime.UtcNow.AddHours(-2));
        // Renews the time of the file, which was two hours old and would fall to the limit of 3600
        // seconds below.
        BundleCache.MarkUsed(Hash);
        BundleCache.DropUnused(3600);
        Assert.True(BundleCache.Has(Hash));

        File.SetLastWriteTimeUtc(file, DateTime.UtcNow.AddHours(-2));
        BundleCache.DropUnused(3600);
        Assert.False(BundleCache.Has(Hash));
    }

    /// <summary>
    /// The host goes first, as it works with both the server and the folder.
    /// </summary>
    public void Dispose()
    {
        _host.Dispose();
        _server.Dispose();
        _folder.Dispose();
    }

    /// <summary>
    /// Returns once the request is done, whether it succeeded or not; callers look at Bundle and
    /// Error.
    /// </summary>
    private BundleRequest Request()
    {
        var request = BundleCache.Request(Url, Hash);
        _host.TickUntil(request);
        return request;
    }
}
