/*
 * Plays a quest on both sides of a zone change to see where its fight may begin. The test settles
 * the talk step with the server, presses the tracker in town, where story mode must stay off, then
 * presses it again in the field, where it must come on. GoTo and SkipTalks sit between the
 * presses, so that neither a scene change nor an open talk is still going on.
 */
using Game.Tests.Frame;

namespace Game.Tests.Features.Quest;

/// <summary>A story fills the place around its player with its own fight. In a town nobody could strike, and it would never end.</summary>
public sealed class StoryPlaceTests() : ProgramHost("--quest", "110", "--zone", "1002")
{
    private const int UpperTown = 1002, Cinderpines = 1102, Anchor = 110, GateToTheWood = 1;
    private const int LongestWays = 2, Never = 3;

    private static UIQuestQuickWidget Tracker => Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick)!;

    private static QuestInfo Quest => Tracker.questList.Find(static quest => quest is { IsAccepted: true, tblQuestGroup.QuestID: Anchor })!;

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    [Theory]
    [InlineData(LongestWays)]
    [InlineData(Never)]
    public void Whoever_goes_on_in_town_walks_to_where_the_story_begins(int ferry)
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        GoTo(eWorldType.Town, UpperTown, GateToTheWood);
        // Both settings must give the same outcome.
        Global.EnvironmentSettingManager.SetGamePlay(EnvironmentSettingManager.GamePlay.ZoneMoveUse, ferry);
        var talk = Quest.tbl_questTask!;
        Await(Requests.Ask(server => server.RequestActionAsync(talk.TargetID, talk.ActionType, Own.GetPosition())));
        FramesUntil(static () => Quest.taskCompleted);
        SkipTalks();

        Tracker.QuestAction(Quest);
        Frames(30);
        Assert.Equal((false, 0, true), (Ingame.IsStoryMode, Quest.taskIndex, UIQuestQuickWidget.IsAutoQuest));

        GoTo(eWorldType.HuntingField, Cinderpines, 0);
        SkipTalks();
        // The press in town left auto quest on, so any walk is stopped before the second press.
        Global.AutoMoveManager.StopAutoMove();
        Tracker.QuestAction(Quest);
        FramesUntil(static () => Ingame.IsStoryMode);
    }

    private void GoTo(eWorldType world, int zone, int gate)
    {
        Main.Instance.RequestJoinWorld(world, zone, gate, gate);
        // The first call names the zone the player started in, so the condition below could hold
        // before the move has begun.
        Frames(2);
        FramesUntil(() => Ingame.IngameID == zone && !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress() && OwnPlayer.Current);
    }

    private void SkipTalks()
    {
        // Skipping one talk may bring up the next, hence the loop.
        while (Global.UIManager.GetUI<UIConversationBox>() is { } talk)
        {
            talk.OnSkip();
            Frames(2);
        }
    }
}
