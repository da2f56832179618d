/*
 * Plays a whole update between a game with older content and a service process that offers newer
 * content. A test reads the lists first, then downloads what differs, then loads the bundles;
 * until that last step, and again after unloading, assets come from the game's own content. The
 * older store is shared by all tests and stays as it is, while the newer one is compiled for each
 * test, so its files may be changed.
 */
using System.Net;
using ContentCompiler.Bundles;
using Service.Tests;

namespace Game.Tests.App;

/// <summary>A program with older content beside the real service with newer one.</summary>
public sealed class ServedContentTests : GameHost
{
    /// <summary>
    /// The bundle of the folder UI/Popup as lists and addresses name it: in lower case, with two
    /// underscores between folders.
    /// </summary>
    private const string Popups = "assets__editor__resources__ui__popup";

    /// <summary>
    /// The motto and the rules differ from the older content only in their text. The town now
    /// refers to a tower in a folder that the older content lacks.
    /// </summary>
    private readonly string _newer = CompiledContent.Compile(
    [
        ("UI/Popup/Question.xml", "<o/>"),
        ("UI/Popup/Motto.txt", "upward"),
        ("Scenes/Town.xml", """<scene><o name="Tower" use="@Houses/Tower"/></scene>"""),
        ("Houses/Tower.xml", """<o><o name="Clock"/></o>"""),
        ("ScriptTable/English/Rules.txt", "new rules"),
    ]);

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;
    private readonly ServiceProcess _service;

    public ServedContentTests() : base(CompiledContent.Folder) => _service = new ServiceProcess(_data, "--content", _newer, "--web-only");

    /// <summary>
    /// A path that begins with a slash replaces the whole path of the service's address and keeps
    /// its host and port.
    /// </summary>
    private string Address => new Uri(new Uri(_service.ClientInfoUrl), "/bundles/1/Android").AbsoluteUri;

    public override void Dispose()
    {
        base.Dispose();
        // The service has to end before its data folder is deleted, as it may still use the files
        // there.
        _service.Dispose();
        Directory.Delete(_data, recursive: true);
    }

    [Fact]
    public void Everything_newer_comes_from_the_service_until_another_is_chosen()
    {
        ReadLists();
        Assert.InRange(Global.AssetBundleManager.GetDownloadFileCount(), 4, 6);
        Assert.Equal("", Download());
        Finish(Global.AssetBundleManager.LoadResourceAssetbundle((success, message) => Assert.True(success, message)));
        Assert.Equal(("upward", "new rules"), (Assets.Load<string>("UI/Popup/Motto"), Global.AssetBundleManager.LoadAsset<string>("ScriptTable/English/Rules")));
        // Built of parts that the program's own content has never had.
        Scenes.Load("Town");
        Frames(2);
        Assert.NotNull(Scenes.Active.RootObjects.Single(static root => root.Name == "Tower").Find("Clock"));

        // From here the game's own content answers again, and it has never had a tower.
        Global.AssetBundleManager.UnLoadAllAssetbundle();
        Assert.Equal("onward", Assets.Load<string>("UI/Popup/Motto"));
        Assert.Null(Assets.Load<SceneObject>("Houses/Tower"));
    }

    [Fact]
    public void What_is_not_as_the_list_says_is_refused_until_it_is()
    {
        ReadLists();
        var motto = Path.Combine(_newer, "ui/popup/motto.txt");
        // As long as the right text, so the size cannot give it away and the content itself must
        // be compared with the list.
        File.WriteAllText(motto, "upwerd");
        Assert.StartsWith(Popups, Download());
        Assert.Equal("onward", Assets.Load<string>("UI/Popup/Motto"));
        // The lists are not read again: with the file restored, a second download alone must
        // succeed and leave nothing to fetch.
        File.WriteAllText(motto, "upward");
        Assert.Equal("", Download());
        Assert.Equal(0, Global.AssetBundleManager.GetDownloadFileCount());
    }

    [Fact]
    public void What_only_newer_programs_can_read_is_left_alone()
    {
        // Loaded before the update, to show below that a refused bundle does not replace even this
        // object.
        var shown = Assets.Load<SceneObject>("UI/Popup/Question");
        File.WriteAllText(Path.Combine(_newer, "ui/popup/question.template"), "of a later kind");
        // Writes the lists anew so that they match the changed file. The download then succeeds,
        // and the refusal comes only when the bundles are loaded.
        BundleLists.Write(_newer);
        ReadLists();
        Assert.Equal("", Download());
        Finish(Global.AssetBundleManager.LoadResourceAssetbundle(static (success, _) => Assert.False(success)));
        Assert.Equal("onward", Assets.Load<string>("UI/Popup/Motto"));
        Assert.Same(shown, Assets.Load<SceneObject>("UI/Popup/Question"));
    }

    [Theory]
    [InlineData(Popups, 0, HttpStatusCode.OK)]
    [InlineData(Popups, 50, HttpStatusCode.PartialContent)]
    [InlineData(Popups, 1_000_000, HttpStatusCode.OK)]
    [InlineData("..%2f..%2fversion", 0, HttpStatusCode.NotFound)]
    [InlineData("..%2fbundles%2fresources", 0, HttpStatusCode.NotFound)]
    [InlineData("secret", 0, HttpStatusCode.NotFound)]
    public void The_service_sends_what_its_lists_name_and_nothing_else(string name, int from, HttpStatusCode answer)
    {
        // Adds an entry whose path leads out of the store; the name "secret" must be answered with
        // NotFound although a list now has it.
        File.AppendAllText(Path.Combine(_newer, "bundles/resources-parts.txt"), $"secret\tAAAA\t{Path.GetRelativePath(_newer, "/etc/passwd")}\n");
        using var web = new HttpClient();
        var whole = web.GetByteArrayAsync($"{Address}/{Popups}").Result;
        using var request = new HttpRequestMessage(HttpMethod.Get, $"{Address}/{name}");
        // From byte 50 the reply is the rest of the bundle as partial content. A start beyond the
        // end gets the whole bundle with OK, just like a request without a range.
        if (from > 0) request.Headers.Range = new System.Net.Http.Headers.RangeHeaderValue(from, null);
        using var reply = web.SendAsync(request).Result;
        Assert.Equal(answer, reply.StatusCode);
        if (answer != HttpStatusCode.NotFound) Assert.Equal(answer == HttpStatusCode.OK ? whole : whole[from..], reply.Content.ReadAsByteArrayAsync().Result);
    }

    /// <summary>
    /// The address of the table lists is the first one with a suffix, so it ends in
    /// "Android_Table/English". Every download needs these lists first.
    /// </summary>
    private void ReadLists() =>
        Finish(Global.AssetBundleManager.DownloadAssetbundleInfo(Address, Address + "_Table/English", (success, message) => Assert.True(success, message), true));

    /// <summary>Why it did not succeed, else nothing.</summary>
    private string Download()
    {
        // Filled in by the download, so it may be read only after Finish.
        var progress = new AssetbundleDownloadProgress();
        Finish(Global.AssetBundleManager.DownloadAssetbundle(progress, static () => { }));
        return progress._success ? "" : progress._message;
    }
}
