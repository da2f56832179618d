/*
 * Checks how Assets finds, shares, reports and frees what lies in a content folder. Each test
 * first writes its files into a temporary folder, then opens a host on the "content" folder within
 * it and loads through the static Assets. Loads in the background need ticks to finish, so those
 * tests run frames through TickUntil. The host is disposed at the end of each test method, before
 * the folder.
 */
using System.Runtime.CompilerServices;
using System.Xml.Linq;

namespace Engine.Tests.Loading;

public sealed class AssetTests : IDisposable
{
    private readonly TemporaryFolder _folder = new();

    /// <summary>
    /// Case does not matter, but an extension, an empty path or any ".." gives null, even where the
    /// dots would lead back into the folder.
    /// </summary>
    [Theory]
    [InlineData("UI_New/Title", "hello")]
    [InlineData("ui_new/TITLE", "hello")]
    [InlineData("UI_New/Title.txt", null)]
    [InlineData("UI_New/../UI_New/Title", null)]
    [InlineData("../secret", null)]
    [InlineData("", null)]
    public void PathsMatchWithoutCaseAndNeverLeaveTheFolder(string path, string? expected)
    {
        _folder.Write("content/UI_New/Title.txt", "hello");
        // Lies beside the content folder, so that "../secret" would find a real file if paths
        // could climb out.
        _folder.Write("secret.txt", "secret");
        using var host = Open();

        Assert.Equal(expected, Assets.Load<string>(path));
    }

    [Fact]
    public void OneAssetIsSharedByDirectAndLaterLoads()
    {
        _folder.Write("content/Dot.png", Pictures.RedDot);
        using var host = Open();
        // Started before the direct load, which overtakes it; both must still end with one and the
        // same object.
        var early = Assets.LoadAsync<Texture>("dot");
        var direct = Assets.Load<Texture>("Dot");
        host.TickUntil(early);

        Assert.NotNull(direct);
        Assert.Equal([255, 0, 0, 255], direct.Pixels);
        Assert.Equal("Dot", direct.Name);
        Assert.Same(direct, early.Result);
    }

    [Fact]
    public void AnOperationNeverEndsInItsStartingFrameAndIsHeardOnTheMainThread()
    {
        _folder.Write("content/a.txt", "a");
        using var host = Open();
        host.Tick();
        var thread = Environment.CurrentManagedThreadId;
        var heard = new List<string>();
        AsyncOperation<string>? second = null;
        var first = Assets.LoadAsync<string>("a");
        first.Completed += operation =>
        {
            // Runs when the first load ends and starts another of the same asset, to see that even
            // a load with nothing left to read waits for the next frame.
            heard.Add($"{operation.Result} {Environment.CurrentManagedThreadId == thread}");
            // Ready at once, and yet not done in this frame.
            second = Assets.LoadAsync<string>("a");
            throw new InvalidOperationException("must not stop the next listener");
        };
        // Runs up to its await and so subscribes after the listener above, which is why "awaited"
        // comes second in the list, and only if that listener's exception is caught.
        _ = Await();
        host.TickUntil(first);
        // TickUntil stops right after the frame that ended the first load, so this still looks at
        // the frame in which the second one began.
        Assert.False(second!.Done);
        host.Tick();

        Assert.True(second.Done);
        Assert.Equal(["a True", "awaited a True"], heard);

        async Task Await() => heard.Add($"awaited {await first} {Environment.CurrentManagedThreadId == thread}");
    }

    [Fact]
    public void ABrokenAssetIsMissingAndReportedOnce()
    {
        _folder.Write("content/Broken.png", "no picture"u8.ToArray());
        using var host = Open();
        var errors = new List<string>();
        void Hear(LogKind kind, string text, string origin) => errors.Add(text);
        Log.Message += Hear;
        try
        {
            // Two loads of the broken file and one of a file that does not exist must leave
            // exactly one message: the failure is remembered, and a missing asset is no error.
            Assert.Null(Assets.Load<Texture>("Broken"));
            Assert.Null(Assets.Load<Texture>("Broken"));
            Assert.Null(Assets.Load<Texture>("Missing"));
        }
        finally
        {
            // Taken off even if an assertion fails, so that this listener does not stay behind on
            // the static event.
            Log.Message -= Hear;
        }
        Assert.Contains("Broken.png", Assert.Single(errors));
    }

    [Fact]
    public void ATemplateCanBeLoadedPartByPartTheDeepestFirst()
    {
        Write("Window", "<o><o use='@Frame'/><o use='@Frame'/><o use='@Button'/></o>");
        Write("Button", "<o><o use='@Frame'/></o>");
        Write("Frame", "<o/>");
        using var host = Open();

        // Window uses Frame twice and Button once, and Button uses Frame itself. Frame thus comes
        // first, each part is given once, and Window is not among its own parts.
        Assert.Equal(["Frame", "Button"], TemplateParts.Load("Window").Select(static part => part!.Name));
        // Button does use Frame, but that was loaded with the parts of Window, so nothing is left
        // to give.
        Assert.Empty(TemplateParts.Load("Button"));
        Assert.NotNull(Assets.Load<SceneObject>("Window"));

        void Write(string name, string xml) => _folder.Write($"content/{name}.template", TemplateNode.FromXml(XElement.Parse(xml)).ToBytes());
    }

    [Fact]
    public void OnlyAssetsThatNobodyHoldsAreFreed()
    {
        _folder.Write("content/Held.png", Pictures.RedDot);
        _folder.Write("content/Free.png", Pictures.RedDot);
        _folder.Write("content/Free.template", TemplateNode.FromXml(new XElement("o")).ToBytes());
        using var host = Open();
        var held = Assets.Load<Texture>("Held");
        // Only weak references come back, so nothing here keeps these two alive, unlike the
        // texture in the local variable above.
        var (picture, template) = Load();
        host.TickUntil(Assets.FreeUnused());

        Assert.Same(held, Assets.Load<Texture>("Held"));
        Assert.Equal((false, false), (picture.IsAlive, template.IsAlive));
        // Freed does not mean gone for good: the next load reads the file again.
        Assert.NotNull(Assets.Load<Texture>("Free"));

        // In a method of its own, so that no local variable keeps them.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static (WeakReference, WeakReference) Load() => (new(Assets.Load<Texture>("Free")), new(Assets.Load<SceneObject>("Free")));
    }

    [Fact]
    public void AnAtlasIsReadOnceForAsLongAsOneOfItsSpritesIsHeld()
    {
        _folder.Write("content/Signs.atlas", AtlasFile.Write((new AtlasEntry("Dot", 1, 1, default, 1), new byte[4])));
        using var host = Open();
        var dot = Assets.Load<Sprite>("Signs:Dot")!;
        // Only the sprite is held, not its atlas. Were the atlas read anew after this, the lookups
        // below would give a different sprite object.
        host.TickUntil(Assets.FreeUnused());

        Assert.Same(dot, Assets.Load<Sprite>("Signs:Dot"));
        Assert.Same(dot, Assets.Load<SpriteAtlas>("Signs")!.Find("Dot"));
    }

    private Host Open() => new(new HostSettings { ContentFolder = _folder.PathOf("content") });

    public void Dispose() => _folder.Dispose();
}
