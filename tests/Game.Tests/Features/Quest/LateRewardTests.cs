/*
 * Plays a quest through the running program to see that its reward, earned while the player lies
 * fallen in the field, is shown once he is in town. The player signs in, travels, and completes
 * the talks up to the last task; then he is brought to the edge of a level, felled, and made to
 * hand the quest in. Steps run against a live service, so each one waits for its result in the
 * records or on the screen before the next begins.
 */
using Game.Tests.Frame;
using TBL.PlayerLevelTable;

namespace Game.Tests.Features.Quest;

/// <summary>What a quest has given waits until its player has time to read it.</summary>
public sealed class LateRewardTests() : ProgramHost("--quest", "206")
{
    private const int Harbour = 1001, SaltFlats = 1101, Letters = 206;

    private static UIQuestQuickWidget Tracker => Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick)!;

    private static QuestInfo? Quest => Tracker.questList.Find(static quest => quest is { IsAccepted: true, tblQuestGroup.QuestID: Letters });

    /// <summary>Who lies there can hand a quest in, and reads in the town what it has brought.</summary>
    [Fact]
    public void Who_reads_elsewhere_that_he_has_risen_a_level_has_risen_one()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        GoTo(eWorldType.HuntingField, SaltFlats);
        ComeToTheLastTask();
        var records = DB.RecordHost.Player;
        var level = records.character.level;
        // MaxExp of the present level is the target: with 30 of 100, the service is asked for 70
        // more. The quest then has to leave him exactly one level higher.
        var end = Array.Find(Character.Array_, row => row.ClassType == records.class_type && row.Level == level)!.MaxExp;
        Await(Service.Ask($"experience/Hero%20a/{end - records.exp.value}"));
        // Nobody is hurt as he arrives.
        FramesUntil(() =>
        {
            Await(Service.Ask("fell/Hero%20a"));
            return Own.Battle.IsDeathState;
        });

        Tracker.QuestAction(Quest!);
        // The quest counts as handed in when either the tracker or the records have let go of it.
        FramesUntil(static () => Quest is null || DB.RecordHost.Player.quest.TrueForAll(static quest => quest.id != Letters));
        GoTo(eWorldType.Town, Harbour);
        FramesUntil(static () => Global.UIManager.GetUI<UIQuestCompletePopup>());
        Assert.Equal(level + 1, Own.Stat.level);
        Press("BtnOk");
        Frames(2);
        // Closing the popup must not add the level a second time.
        Assert.Equal(level + 1, Own.Stat.level);
    }

    private void GoTo(eWorldType world, int zone)
    {
        Main.Instance.RequestJoinWorld(world, zone, 0, 0);
        // The zone changes before the arrival is complete, so the transition, the loading screen
        // and the player's own body are waited for too.
        FramesUntil(() => Global.GameManager.IngameSetting.IngameID == zone && !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress() && OwnPlayer.Current);
    }

    /// <summary>All of them are talks.</summary>
    private void ComeToTheLastTask()
    {
        while (true)
        {
            var task = Quest!.tbl_questTask!;
            Await(Requests.Ask(server => server.RequestActionAsync(task.TargetID, task.ActionType, Own.GetPosition())));
            FramesUntil(static () => Quest!.taskCompleted);
            // The last task is left completed but not handed in, as the test does that itself.
            // Past the end of TaskID the default is 0, which ends the loop just as an entry of 0
            // does.
            if (Quest!.tblQuestGroup.TaskID.ElementAtOrDefault(Quest.taskIndex + 1) <= 0) return;
            Await(Requests.Ask(static server => server.RequestQuestTaskCompleteAsync(Letters)));
        }
    }
}
