using System.Collections;
using Engine.Timeline;
using Game.Tests.App;
using Protocol.Tests.Tables;
using TBL.PathInfoTable;

namespace Game.Tests.Frame;

public class CutSceneTests : GameHost
{
    public CutSceneTests() : base(CompiledContent.Folder)
    {
        using var server = BundleServer.Of(CompiledContent.Folder);
        Run(Global.AssetBundleManager.DownloadAssetbundleInfo(server.Address + "/resources", server.Address + "/english", (_, _) => { }, true));
        Run(Global.AssetBundleManager.LoadResourceAssetbundle((success, message) => Assert.True(success, message)));
        new SceneObject("Main").AddComponent<Main>();
    }

    [Fact]
    public void A_cut_scene_goes_when_its_timeline_ends()
    {
        Main.Instance.PlayCutScene(CutScene("Arrival"), false, null);
        Frames(20);
        Assert.True(Director!.IsPlaying);
        Frames(15);
        Assert.Null(Director);
    }

    [Fact]
    public void It_may_be_ended_at_once()
    {
        Main.Instance.PlayCutScene(CutScene("Arrival"), false, null);
        Frames(5);
        Main.Instance.StopCutScene(0);
        Frames(3);
        Assert.Null(Director);
        Main.Instance.StopCutScene(0);
    }

    [Fact]
    public void One_without_a_timeline_is_taken_away_again()
    {
        Main.Instance.PlayCutScene(CutScene("Broken"), true, null);
        Frames(1);
        Assert.Contains(Logged, line => line.Text.Contains("has no timeline"));
        Assert.DoesNotContain(Scenes.Active.RootObjects, root => root.Name == "Broken");
    }

    private static TimelineDirector? Director => Scenes.FindComponent<TimelineDirector>();

    private static CutScenePath CutScene(string name) => Rows.One<CutScenePath>($"ID=1 GameCutScenePath=CutScenes/{name}");

    private void Run(IEnumerator steps)
    {
        var routine = Global.StartRoutine(steps)!;
        FramesUntil(() => routine.Done);
    }
}
