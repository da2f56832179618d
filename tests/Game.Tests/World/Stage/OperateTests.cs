/*
 * Fills the lists of an Operate component by hand, starts them with Do, and checks the objects,
 * particles and screen cover they change.
 */
namespace Game.Tests.World.Stage;

public sealed class OperateTests : GameHost
{
    [Theory]
    [InlineData(Operate.OperateCutscene.CutSceneType.Cutscene_Pre)]
    [InlineData(Operate.OperateCutscene.CutSceneType.CutScene_Post)]
    [InlineData(null)]
    public void Everything_happens_once_whether_or_not_a_cut_scene_leads(Operate.OperateCutscene.CutSceneType? type)
    {
        var (shown, hidden) = (new SceneObject("shown"), new SceneObject("hidden"));
        shown.SetActive(false);
        var smoke = new SceneObject("smoke").AddComponent<Particles>();
        var operate = new SceneObject("trigger").AddComponent<Operate>();
        operate.Cutscene = type is { } kind ? new Operate.OperateCutscene { Type = kind } : null;
        // Enable is false unless set, so the second entry hides its object and the smoke below
        // stops. The last entry has no target and must be passed over.
        operate.EnableTarget = [new() { TargetToEnable = shown, Enable = true }, new() { TargetToEnable = hidden }, new()];
        operate.EnableEmission = [new() { PSToEmissionEnable = smoke }];
        operate.HUDText = [new() { TextID = 1 }];
        operate.Do(null, null, false);
        // No frame runs after Do, so the changes must be made before it returns, with either type
        // of cut scene or none.
        Assert.Equal((true, false, false), (shown.ActiveSelf, hidden.ActiveSelf, smoke.Emits));
    }

    [Fact]
    public void The_screen_is_covered_for_a_moment_and_lit_again()
    {
        var operate = new SceneObject("trigger").AddComponent<Operate>();
        operate.FadeOut = new() { Delay = 0.1f, FadeOutTime = 0.1f, WaitTime = 0.1f, FadeInTime = 0.1f };
        operate.Do(null, null, false);
        // The delay of 0.1 seconds comes first, so the screen is still clear here.
        Assert.Equal(0, FadeInOut.current.alpha);
        FramesUntil(() => FadeInOut.current.alpha == 1);
        FramesUntil(() => FadeInOut.current.alpha == 0);
    }
}
