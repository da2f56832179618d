using System.Numerics;
using MultiGame;

namespace Game.Tests.Frame;

/// <summary>A character whom the list of quests leads to the lamp that it has to light.</summary>
public sealed class LedToThingTests : ProgramHost
{
    private const string LightLampThree = "101";

    public LedToThingTests() : base("--quest", LightLampThree) { }

    [Fact]
    public void The_storys_first_thing_waits_for_the_players_own_hand()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        var list = Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick)!;
        var actions = Global.UIManager.FindChildHUD<UIActionControlWidget>(eHUDName.ActionControl)!;
        var quest = Assert.Single(list.questList, static quest => quest.IsAccepted);
        var lamp = Assert.Single(Scenes.FindComponents<QXInteractProp>(), static thing => thing.IsWanted);
        var sign = lamp.Transform.Find("Sign")!.Owner;
        FramesUntil(() => sign.Active);
        list.QuestAction(quest);
        FramesUntil(() => ReferenceEquals(actions.InteractObject, lamp));
        Assert.False(Own.IsOnState(QXComponent.InteractState));
        // Whoever comes by and stands nearer leaves the lamp to the player.
        var fisher = Scenes.FindComponents<NonPlayer>().First(static person => !person.IsAskedFor);
        fisher.SetPosition(Own.TF.Position + Vector3.UnitX * 0.6f);
        Frames(30);
        Assert.Same(lamp, actions.InteractObject);
        actions.OnTap();
        FramesUntil(static () => Own.IsOnState(QXComponent.InteractState));

        // Nobody is thrown in a town.
        Own.AddQXComponent<QXCharActionKnockback>();
        Own.Battle.KnockBack(null, new KnockBackData { knockBackMotionType = eKnockBackMotionType.KnockBack, knockBackDamping = 10 });
        Assert.True(Own.IsOnState(QXComponent.KnockbackState));
        FramesUntil(static () => !Own.IsOnState(QXComponent.InteractState));
        Assert.False(quest.taskCompleted);
        // Whoever still gets up presses once more.
        FramesUntil(() =>
        {
            if (!Own.IsOnState(QXComponent.InteractState)) actions.OnTap();
            return quest.taskCompleted;
        });
        Assert.False(lamp.IsWanted);
        FramesUntil(() => !sign.Active);
    }
}
