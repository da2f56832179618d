/*
 * Signs in, enters the harbour and checks its usable things, first against the tables and then by
 * using a barrel. The character is put next to the barrel, taps it once it is offered, and is
 * followed until the use ends by itself. Walking afterwards must be heard, which is measured at
 * the object pool of the step sound.
 */
using System.Numerics;
using TBL.PropTable;
using TBL.Things;

namespace Game.Tests.Frame;

/// <summary>What stands about in the shipped harbour, and can be used.</summary>
public sealed class ThingTests : ProgramHost
{
    private const int UnlitLamp = 5101, OtherLamps = 5125, Barrel = 5126, BellRope = 5128;

    [Fact]
    public void Whoever_looks_into_a_barrel_has_something_to_say_goes_on_and_is_heard_walking()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        // Each thing in the table needs at least one answer that has a sound, not a sound for all
        // of its answers.
        Assert.All(InteractProp.Array_, static thing => Assert.Contains(Answer.Array_, answer => answer.PropID == thing.ID && answer.Sound.Length > 0));
        var things = Scenes.FindComponents<QXInteractProp>();
        Assert.All(things.Where(static thing => thing.tableIDX == OtherLamps), static burning => Assert.True(burning.IsUsed));
        // No quest asks for these yet.
        Assert.All(things.Where(static thing => thing.tableIDX is UnlitLamp or BellRope), static later => Assert.Equal((false, false), (later.IsUsed, later.IsUsable)));

        var barrel = things.First(static thing => thing.tableIDX == Barrel);
        Own.SetPositionAndRotation(barrel.Transform.Position + new Vector3(0, 0, -1.6f), Quaternion.Identity);
        var actions = Global.UIManager.FindChildHUD<UIActionControlWidget>(eHUDName.ActionControl)!;
        FramesUntil(() => ReferenceEquals(actions.InteractObject, barrel));
        actions.OnTap();
        Assert.True(Own.IsOnState(QXComponent.InteractState));
        FramesUntil(() => !Own.IsOnState(QXComponent.InteractState));
        Assert.True(Global.UIManager.FindChildHUD<IngameHudManagerWidget>(eHUDName.ObjectHUD)!.GetWidget(Own)!.GetComponentInChildren<UISpeechBubbleCtrl>());
        Frames(60);
        // The character still stands at the barrel, yet a second later it must not be offered
        // again.
        Assert.Null(actions.InteractObject);

        var steps = Global.RecycleManager.RecycleObjectPoolMap[TextHash.Of("StepStone")];
        // The pool's count only grows in use, so the difference is what AssertPlays added: at
        // least two steps, and no more than ten.
        var before = steps.Required;
        AssertPlays();
        Assert.InRange(steps.Required - before, 2, 10);
    }
}
