/*
 * Plays cut scenes from the compiled content and checks that their objects disappear and the
 * screen is lit again, whichever way they end. The constructor prepares the order the game needs:
 * bundle information, then the bundles, then Main, through which the tests play and stop. Director
 * searches the scene at each read, so null means that no timeline is left.
 */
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
        // The server lives only as long as the constructor, so both routines are run to their end
        // inside it.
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
        // With the 20 frames before, this makes 35: the timeline has to end between the two
        // checks.
        Frames(15);
        Assert.Null(Director);
    }

    /// <summary>Who skips it does so in its first frame or later; with the connection the world goes, and the cut scene with it.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(5, false)]
    [InlineData(0, true)]
    [InlineData(5, true)]
    public void However_it_ends_the_screen_is_lit(int frames, bool isLost)
    {
        Main.Instance.PlayCutScene(CutScene("Dusk"), true, null);
        Frames(frames);
        // Destroying the object goes past StopCutScene, so the fade has to be lifted on this way
        // as well.
        if (isLost) EngineObject.Destroy(Director!.Owner);
        else Main.Instance.StopCutScene(0);
        Frames(4);
        Assert.Null(Director);
        Assert.Equal(0, FadeInOut.current.alpha);
        // Stopping once more, with no cut scene left, must not throw.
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

    /// <summary>
    /// A routine advances only with the frames, so they are run until it reports its end.
    /// </summary>
    private void Run(IEnumerator steps)
    {
        var routine = Global.StartRoutine(steps)!;
        FramesUntil(() => routine.Done);
    }
}
