/*
 * Checks how WebTextureLoader shares, repeats and drops requests for pictures. A test web server
 * answers by path, and each test decides what it gives. Ask starts the loads and waits until their
 * answers have reached _answers, while Finish runs that coroutine to its end. The loader is
 * static, so the constructor resets it before each test.
 */
using System.Collections;
using Engine.Tests;
using Engine.Tests.Web;

namespace Game.Tests.App;

public class WebTextureTests : GameHost
{
    private readonly WebServer _server = new();
    private readonly List<WebTexture> _answers = [];

    public WebTextureTests() => WebTextureLoader.Reset();

    public override void Dispose()
    {
        // The game goes first, so that the server is still there while loads may be running.
        base.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void A_picture_is_fetched_once_for_all_who_ask()
    {
        _server.Answers["/a/banner.png"] = Pictures.RedDot;
        // Both requests start before an answer can arrive, so the second has to join the first;
        // the server sees one.
        Finish(Ask("/a/banner.png", "/a/banner.png"));
        Assert.Same(_answers[0], _answers[1]);
        Assert.True(_answers[0].IsLoaded && _answers[0].texture);

        Assert.Single(_server.Requests);

        // Another one may have the same name.
        _server.Answers["/b/banner.png"] = Pictures.RedDot;
        Finish(Ask("/b/banner.png"));
        Assert.EndsWith("/b/banner.png", _answers[2].url);
        Assert.NotSame(_answers[0].texture, _answers[2].texture);
    }

    [Fact]
    public void A_picture_that_could_not_be_had_is_asked_for_again()
    {
        // A path without an answer and bytes that are no picture are two ways to fail, and both
        // end in Error without a texture.
        _server.Answers["/broken.png"] = "no picture"u8.ToArray();
        foreach (var path in (string[])["/missing.png", "/broken.png"])
        {
            Finish(Ask(path));
            Assert.Equal((WebTexture.LoadState.Error, null), (_answers[^1].state, _answers[^1].texture));
            // Now the server has a real picture. Had the failure been kept, the same address would
            // give Error again.
            _server.Answers[path] = Pictures.RedDot;
            Finish(Ask(path));
            Assert.True(_answers[^1].IsLoaded);
        }
    }

    [Fact]
    public void Who_is_gone_is_not_called_back()
    {
        var screen = new SceneObject().AddComponent<Screen>();
        Finish(AskFor(screen));
        Assert.Equal(0, screen.Calls);

        IEnumerator AskFor(Screen asking)
        {
            WebTextureLoader.LoadImage(_server.Address + "/late.png", asking.Show);
            EngineObject.Destroy(asking.Owner);
            // A second request for the same address marks the moment when the answer is there; by
            // then the destroyed screen would have been called too. The extra frame catches a late
            // call.
            yield return Ask("/late.png");
            yield return null;
        }
    }

    private IEnumerator Ask(params string[] paths)
    {
        // Counting from the answers already there lets a test use Ask several times.
        var end = _answers.Count + paths.Length;
        foreach (var path in paths) WebTextureLoader.LoadImage(_server.Address + path, _answers.Add);
        while (_answers.Count < end) yield return null;
    }

    private sealed class Screen : Component
    {
        public int Calls { get; private set; }

        public void Show(WebTexture picture) => Calls++;
    }
}
