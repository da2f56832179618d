using MultiGame;

namespace Game.Tests.Frame;

/// <summary>A character whom the list of quests leads to the lamp that it has to light.</summary>
public sealed class LedToThingTests : ProgramHost
{
    private const string LightLampThree = "101";

    public LedToThingTests() : base("--quest", LightLampThree) { }

    [Fact]
    public void Who_is_thrown_off_a_thing_goes_back_to_it()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        var list = Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick)!;
        var quest = Assert.Single(list.questList, static quest => quest.IsAccepted);
        var lamp = Assert.Single(Scenes.FindComponents<QXInteractProp>(), static thing => thing.IsWanted);
        var sign = lamp.Transform.Find("Sign")!.Owner;
        FramesUntil(() => sign.Active);
        list.QuestAction(quest);
        FramesUntil(static () => Own.IsOnState(QXComponent.InteractState));

        // Nobody is thrown in a town.
        Own.AddQXComponent<QXCharActionKnockback>();
        Own.Battle.KnockBack(null, new KnockBackData { knockBackMotionType = eKnockBackMotionType.KnockBack, knockBackDamping = 10 });
        Assert.True(Own.IsOnState(QXComponent.KnockbackState));
        FramesUntil(static () => !Own.IsOnState(QXComponent.InteractState));
        Assert.False(quest.taskCompleted);
        FramesUntil(() => quest.taskCompleted);
        Assert.False(lamp.IsWanted);
        FramesUntil(() => !sign.Active);
    }
}
