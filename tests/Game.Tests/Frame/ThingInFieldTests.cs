/*
 * Plays a character in the field who uses chests and strikes meanwhile, to see which of the two
 * states wins. Arrive signs in and enters the field, and then one test taps a single chest by hand
 * while the other lets the auto-interact manager go from thing to thing. Attacks are made by
 * pressing and releasing the button some frames apart, and the result is read from the states of
 * the own character.
 */
using DB;
using TBL.Quest;

namespace Game.Tests.Frame;

/// <summary>Somebody uses the chests of the flats while monsters are about.</summary>
public sealed class ThingInFieldTests() : ProgramHost("--level", "10", "--quest", "109", "--zone", "1101")
{
    private const int Chest = 5102;

    /// <summary>On a slow machine a click is over in the next frame.</summary>
    [Fact]
    public void Who_is_bent_over_a_thing_can_strike()
    {
        Arrive();
        var chest = Scenes.FindComponents<QXInteractProp>().First(static thing => thing.tableIDX == Chest);
        // Beside the chest, near enough for the action control to offer it. The tap acts on what
        // is offered, so it has to wait for that.
        Own.SetPosition(chest.Transform.Position + System.Numerics.Vector3.UnitX * 1.6f);
        var actions = Global.UIManager.FindChildHUD<UIActionControlWidget>(eHUDName.ActionControl)!;
        FramesUntil(() => ReferenceEquals(actions.InteractObject, chest));
        actions.OnTap();
        Frames(20);
        Assert.True(Own.IsOnState(QXComponent.InteractState));
        Own.PlayerController!.OnPressAttackAButton();
        Frames(1);
        Own.PlayerController.OnReleaseAttackAButton();
        Frames(10);
        Assert.Equal((true, false), (Own.IsOnState(QXComponent.AttackState), Own.IsOnState(QXComponent.InteractState)));
    }

    /// <summary>The list of quests has him open chests, or he gathers.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_uses_one_thing_after_the_other_is_left_alone_as_long_as_he_strikes(bool isForQuest)
    {
        const int strokes = 6, framesBetween = 70;
        Arrive();
        if (isForQuest)
        {
            var quest = Assert.Single(RecordHost.Player.quest);
            // Moves the quest to its first task that asks for using a thing, whatever its place in
            // the list. The quest's task handed over below follows from this index.
            quest.task_index = Array.FindIndex(quest.tbl_quest!.TaskID, static task => QuestTask.Map_[task].IsInteractPropQuest());
            Global.AutoInteractManager.SetAutoInteractProp(quest.id, quest.tbl_questTask);
        }
        else Global.AutoInteractManager.PlayAutoCollect();
        FramesUntil(static () => Own.IsOnState(QXComponent.InteractState));
        for (var stroke = 0; stroke < strokes; stroke++)
        {
            Own.PlayerController!.OnPressAttackAButton();
            Frames(5);
            Own.PlayerController.OnReleaseAttackAButton();
            // Frame 5 is where the button was released, so 65 frames are watched after each
            // stroke. Looking at each one also catches a brief return to the chest that a check at
            // the end would miss.
            for (var frame = 5; frame < framesBetween; frame++)
            {
                Frames(1);
                Assert.False(Own.IsOnState(QXComponent.InteractState) || Own.Movement.isAutoMove, $"{frame} frames after stroke {stroke}");
            }
        }
        // Nothing starts the automatic use again: it has to resume by itself once the strokes
        // stop.
        FramesUntil(static () => Own.IsOnState(QXComponent.InteractState));
    }

    private void Arrive()
    {
        WaitForSignIn();
        SignIn();
        EnterField();
    }
}
