/*
 * Checks that a boss's entrance ends once, however it is cut short, and leaves no trace in shared
 * state. Two kinds are covered: a prepared timeline started with StartCutScene, and
 * DefaultCutScene, a routine run by Global. The counter takes the callbacks, while the current
 * boss number, the fade and the UI's addressed state must return to rest. Main is created first
 * because some tests end the scene through Main.Instance.
 */
using System.Numerics;
using Engine.Timeline;

namespace Game.Tests.World.Stage;

public sealed class BossCutSceneTests : GameHost
{
    private const int Boss = 2010;
    private int _ends;

    public BossCutSceneTests() => new SceneObject("Main").AddComponent<Main>();

    /// <summary>It lasts half a second; who skips it does so in its first frame or later, and the world may end before it.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(5, false)]
    [InlineData(5, true)]
    [InlineData(60, false)]
    public void However_a_cut_scene_ends_the_game_goes_on_once(int frames, bool isDestroyed)
    {
        var scene = new SceneObject("scene");
        scene.SetActive(false);
        scene.AddComponent<ActivationTrack>().Add(new ActivationTrack.Span { Duration = 0.5 });
        // Switched off while the scene is still inactive, so activating it does not play the
        // timeline; StartCutScene does.
        scene.AddComponent<TimelineDirector>().PlayOnActivation = false;
        var timeline = scene.AddComponent<CutSceneTimeline>();
        scene.SetActive(true);
        timeline.StartCutScene(Boss, () => _ends++);
        Assert.Equal(Boss, CutSceneTimeline.CurrentCutSceneBossMonsterId);
        // After 0 or 5 frames the scene still runs. After 60 its half second is over, so
        // StopCutScene meets a scene that has already ended and must not call back a second time.
        Frames(frames);
        if (isDestroyed) EngineObject.Destroy(scene);
        else Main.Instance.StopCutScene(0);
        Frames(4);
        Assert.Equal((1, 0), (_ends, CutSceneTimeline.CurrentCutSceneBossMonsterId));
        Assert.False(scene);
    }

    [Fact]
    public void A_boss_without_a_body_leaves_the_screen_lit()
    {
        // No monster has the number -1, so there is no body to show. The routine must still run to
        // its end, call back once and take the fade away.
        var routine = Global.StartRoutine(CutSceneTimeline.DefaultCutScene(-1, Vector3.Zero, Quaternion.Identity, () => _ends++))!;
        FramesUntil(() => routine.Done);
        Assert.Equal((1, 0f, 0), (_ends, FadeInOut.current.alpha, CutSceneTimeline.CurrentCutSceneBossMonsterId));
    }

    /// <summary>Monsters wait as long as somebody is addressed.</summary>
    [Fact]
    public void Who_leaves_the_world_amid_an_entrance_finds_the_next_one_lit()
    {
        Global.StartRoutine(CutSceneTimeline.DefaultCutScene(-1, Vector3.Zero, Quaternion.Identity, null));
        Frames(20);
        Assert.True(FadeInOut.current.alpha > 0 && Global.UIManager.IsPlayerAddressed);
        // The routine was started on Global and not on this object, so the entrance itself has to
        // clear the fade and the addressed state when it goes.
        EngineObject.Destroy(Scenes.FindComponent<BossEntrance>()!.Owner);
        Frames(2);
        Assert.True(FadeInOut.current.alpha == 0 && !Global.UIManager.IsPlayerAddressed);
    }

    [Fact]
    public void Who_loses_the_connection_amid_an_entrance_reads_it()
    {
        Global.StartRoutine(CutSceneTimeline.DefaultCutScene(-1, Vector3.Zero, Quaternion.Identity, null));
        Frames(20);
        Assert.True(FadeInOut.current.IsSeen);
        Main.Instance.ExceptionTransitionScene(1001, isCloseServer: false);
        // Read without a frame in between, so the fade must be out of the way at once for the
        // message to be legible.
        Assert.False(FadeInOut.current.IsSeen);
    }
}
