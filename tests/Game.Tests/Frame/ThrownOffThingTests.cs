/*
 * Has the quest list send a character to use things in the town, then interrupts him by a
 * knockback or by leaving for the character selection. BeginToUse is the common start and returns
 * the quest once the character is in the interact state. After the knockback he must resume
 * without being told, and after the return to town he must not.
 */
using MultiGame;

namespace Game.Tests.Frame;

/// <summary>A character whom the list of quests has use one thing after the other.</summary>
public sealed class ThrownOffThingTests : ProgramHost
{
    private const string Warehouse = "203";

    public ThrownOffThingTests() : base("--quest", Warehouse) { }

    [Fact]
    public void Who_is_thrown_off_a_thing_goes_back_to_it()
    {
        var quest = BeginToUse();

        // Nobody is thrown in a town.
        Own.AddQXComponent<QXCharActionKnockback>();
        Own.Battle.KnockBack(null, new KnockBackData { knockBackMotionType = eKnockBackMotionType.KnockBack, knockBackDamping = 10 });
        Assert.True(Own.IsOnState(QXComponent.KnockbackState));
        FramesUntil(static () => !Own.IsOnState(QXComponent.InteractState));
        // The interrupted use must not have counted.
        Assert.Equal(0, quest.quantity);
        // More than one, so he has not only gone back to the thing but also carried on with
        // another use.
        FramesUntil(() => quest.quantity > 1);
    }

    [Fact]
    public void Who_leaves_for_the_characters_comes_back_with_nothing_to_do()
    {
        const int secondsToSetOut = 5;
        BeginToUse();
        var harbour = Level.Instance;
        Main.Instance.InGameLogout(EUIScene.CharacterSelect);
        // The old level must be gone before the town is entered again, or the wait could be met by
        // the level he is leaving.
        FramesUntil(() => !harbour);
        EnterTown();
        // 300 frames, time enough for a leftover order to set him walking.
        Frames(60 * secondsToSetOut);
        Assert.Equal((false, false), (Global.AutoMoveManager.IsAutoMove, Own.IsOnState(QXComponent.InteractState)));
    }

    private QuestInfo BeginToUse()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        var list = Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick)!;
        var quest = Assert.Single(list.questList, static quest => quest.IsAccepted);
        Assert.True(quest.tbl_questTask.IsInteractPropQuest());
        list.QuestAction(quest);
        FramesUntil(static () => Own.IsOnState(QXComponent.InteractState));
        return quest;
    }
}
