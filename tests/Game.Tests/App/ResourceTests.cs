/*
 * Checks asynchronous loads of assets and scenes against the compiled content. Each load answers
 * through a callback with its operation and whether it is still wanted, so the tests let frames
 * pass until the answers are there.
 */
namespace Game.Tests.App;

public class ResourceTests() : GameHost(CompiledContent.Folder)
{
    [Fact]
    public void Ten_loads_run_at_once_and_the_rest_wait()
    {
        var resources = Global.ResourceManager;
        var answers = new List<(int Load, bool Found, bool Wanted)>();
        var tickets = new List<int>();
        for (var i = 0; i < 13; i++)
        {
            // A copy for each turn, since all callbacks would otherwise share the loop variable
            // and report its last value.
            var load = i;
            tickets.Add(resources.LoadAssetAsync("UI/Hello", (operation, wanted) => answers.Add((load, operation?.Result is SceneObject, wanted)), true));
        }
        Assert.Equal(10, resources.GetMAX_CONCURRENT_ASSET_ASYNC_LOADING());
        Assert.Empty(answers);

        // Load 2 is among the ten running ones and still answers, but as unwanted. Load 11 is
        // still waiting and is dropped without an answer, which leaves 12. A ticket of -1 is
        // ignored.
        resources.CancelTicket(tickets[2]);
        resources.CancelTicket(tickets[11]);
        resources.CancelTicket(-1);
        FramesUntil(() => answers.Count == 12);
        Frames(3);
        Assert.Equal([.. Enumerable.Range(0, 13).Where(load => load != 11).Select(load => (load, true, load != 2))], answers.Order());
        // A load that cannot begin gives the ticket -1; if its callback is called, it must get no
        // operation and be unwanted.
        Assert.Equal(-1, resources.LoadAssetAsync("", (operation, wanted) => Assert.True(operation is null && !wanted), true));
        Assert.Equal(-1, resources.LoadAssetAsync("no such key", (operation, wanted) => Assert.True(operation is null && !wanted), false));
    }

    [Fact]
    public void A_scene_is_loaded_with_progress_and_gone_again()
    {
        var resources = Global.ResourceManager;
        var progress = new List<float>();
        resources.OnLoadingProgressCallBack += progress.Add;
        Finish(resources.LoadSceneAsync("Town", isAdditive: true));
        Assert.Equal(1, progress[^1]);
        // Equal to its own sorted copy, so the progress never went back.
        Assert.Equal(progress.Order(), progress);
        Assert.Contains(Scenes.Loaded, scene => scene.Name == "Town");

        Finish(resources.UnLoadAddSceneAsync("Town"));
        Assert.DoesNotContain(Scenes.Loaded, scene => scene.Name == "Town");
    }
}
