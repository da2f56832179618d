/*
 * Hands in a quest task away from the place it led to, and checks that the film belonging there
 * waits for the player's return. The first QuestAction walks to the task and fulfils it, the
 * second hands it in from the town, and the film starts when the field is entered again.
 */
using Game.Tests.Frame;

namespace Game.Tests.Features.Quest;

/// <summary>A film shows the place to which its task has led.</summary>
public sealed class MissedFilmTests() : ProgramHost("--quest", "120", "--zone", "1105")
{
    private const int Harbour = 1001, HighShallows = 1105, SayUp = 120;

    private static UIQuestQuickWidget Tracker => Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick)!;

    private static QuestInfo Quest => Tracker.questList.Find(static quest => quest is { IsAccepted: true, tblQuestGroup.QuestID: SayUp })!;

    [Fact]
    public void Who_hands_a_task_in_elsewhere_goes_on_and_sees_its_film_when_he_comes_back()
    {
        WaitForSignIn();
        SignIn();
        EnterField();
        Tracker.QuestAction(Quest);
        // A press on the way would only stop him.
        FramesUntil(static () => Quest.taskCompleted && !Global.AutoMoveManager.IsAutoMove);
        GoTo(eWorldType.Town, Harbour);
        Tracker.QuestAction(Quest);
        // Index 1 shows that the quest has gone on to its second task although no film has played.
        FramesUntil(static () => Quest.taskIndex == 1);
        // A film that wrongly began in town would need some frames to show, so the check waits for
        // 60.
        Frames(60);
        Assert.False(Main.IsInCutScene || Global.QuestManager.IsTelling);
        GoTo(eWorldType.HuntingField, HighShallows);
        FramesUntil(static () => Main.IsInCutScene);
        Main.Instance.StopCutScene(0);
        // Stopping the film is not enough: the quest manager must also have finished telling
        // before play is checked.
        FramesUntil(static () => !Global.QuestManager.IsTelling);
        AssertPlays();
    }

    private void GoTo(eWorldType world, int zone)
    {
        Main.Instance.RequestJoinWorld(world, zone, 0, 0);
        FramesUntil(() => Global.GameManager.IngameSetting.IngameID == zone && !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress() && OwnPlayer.Current);
    }
}
