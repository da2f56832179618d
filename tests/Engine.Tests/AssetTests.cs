/*
 * Tests loading from a content folder that is written anew for each test, through a real host.
 * Open starts the host on that folder, and Complete ticks it until an asynchronous load is done.
 * Files have to be written before they are asked for, and the host is disposed at the end of the
 * test, before Dispose removes the folder.
 */
namespace Engine.Tests;

public sealed class AssetTests : IDisposable
{
    private readonly TemporaryFolder _folder = new();

    /// <summary>
    /// A path goes without its extension. One with ".." is refused even where it would lead back
    /// into the folder, as in the fourth case, and a refusal is null, not an exception.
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
        _folder.Write("secret.txt", "secret");
        using var host = Open();

        Assert.Equal(expected, Assets.Load<string>(path));
    }

    [Fact]
    public void OneAssetIsSharedByDirectAndLaterLoads()
    {
        _folder.Write("content/Dot.png", Pictures.RedDot);
        using var host = Open();
        // Still pending when the direct load overtakes it; both must end with the same object.
        var early = Assets.LoadAsync<Texture>("dot");
        var direct = Assets.Load<Texture>("Dot");
        Complete(host, early);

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
            heard.Add($"{operation.Result} {Environment.CurrentManagedThreadId == thread}");
            // Ready at once, and yet not done in this frame.
            second = Assets.LoadAsync<string>("a");
            throw new InvalidOperationException("must not stop the next listener");
        };
        // Await runs at once up to its await, so it listens after the handler above. That fixes
        // the order in which the two are heard, and shows that the handler's exception does not
        // keep the result from the awaiting method.
        _ = Await();
        Complete(host, first);
        // Complete stops right after the tick that ended the first load, in which the second was
        // begun. One tick more would hide a load that ends in its starting frame.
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
            // The second load must not report again, and a path without a file reports nothing, so
            // a single message remains.
            Assert.Null(Assets.Load<Texture>("Broken"));
            Assert.Null(Assets.Load<Texture>("Broken"));
            Assert.Null(Assets.Load<Texture>("Missing"));
        }
        finally
        {
            Log.Message -= Hear;
        }
        Assert.Contains("Broken.png", Assert.Single(errors));
    }

    private Host Open() => new(new HostSettings { ContentFolder = _folder.PathOf("content") });

    /// <summary>
    /// Gives up after 20 seconds, so that a load that hangs fails the assertion instead of holding
    /// up the run.
    /// </summary>
    private static void Complete(Host host, AsyncOperation operation)
    {
        var end = DateTime.UtcNow.AddSeconds(20);
        while (!operation.Done && DateTime.UtcNow < end)
        {
            host.Tick();
            Thread.Sleep(1);
        }
        Assert.True(operation.Done);
    }

    public void Dispose() => _folder.Dispose();
}
