using System.Numerics;

namespace Game.Tests.Frame;

/// <summary>What stands about in the shipped harbour, and can be used.</summary>
public sealed class ThingTests : ProgramHost
{
    private const int UnlitLamp = 5101, OtherLamps = 5125;

    [Fact]
    public void Whoever_lights_the_lamp_goes_on_and_is_heard_walking()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        var lamp = Assert.Single(Scenes.FindComponents<QXInteractProp>(), thing => thing.tableIDX == UnlitLamp);
        Assert.All(Scenes.FindComponents<QXInteractProp>().Where(thing => thing.tableIDX == OtherLamps), burning => Assert.True(burning.IsUsed));
        Assert.False(lamp.IsUsed);
        Own.SetPositionAndRotation(lamp.Transform.Position + new Vector3(0, 0, 1.6f), Quaternion.Identity);
        var actions = Global.UIManager.FindChildHUD<UIActionControlWidget>(eHUDName.ActionControl)!;
        FramesUntil(() => ReferenceEquals(actions.InteractObject, lamp));
        actions.OnTap();
        Assert.True(Own.IsOnState(QXComponent.InteractState));
        FramesUntil(() => !Own.IsOnState(QXComponent.InteractState));
        Frames(60);
        Assert.Null(actions.InteractObject);

        var steps = Global.RecycleManager.RecycleObjectPoolMap[TextHash.Of("StepStone")];
        var before = steps.Required;
        AssertPlays();
        Assert.InRange(steps.Required - before, 2, 10);
    }
}
