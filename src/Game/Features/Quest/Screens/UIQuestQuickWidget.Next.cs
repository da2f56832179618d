using DB;
using TBL.Quest;

namespace Game;

// Who hands a task in to go on is led to the next one of the quest, once nobody speaks any more. Not who would rather walk by hand: he
// has broken off the last way to a quest, and was led to none since.
public sealed partial class UIQuestQuickWidget
{
    /// <summary>A press so soon after the character has set out by itself meant just that.</summary>
    private const double SecondsOfOneWish = 5;

    /// <summary>1 for who walks by hand.</summary>
    private const string ByHandKey = "GamePlay_QuestByHand";

    private QuestInfo? _wantsNext;

    /// <summary>What the player went on with of the story.</summary>
    private int _takenUp;
    private double _wentOnTime = double.MinValue;

    private bool HasJustGoneOn => Clock.GameTime - _wentOnTime < SecondsOfOneWish;

    private static bool WalksByHand
    {
        get => Preferences.GetInt(ByHandKey) == 1;
        set
        {
            if (value != WalksByHand) Preferences.SetInt(ByHandKey, value ? 1 : 0);
        }
    }

    /// <summary>The player takes the character off its way.</summary>
    public static void NoteSteering()
    {
        if (IsOnWayToQuest) WalksByHand = true;
    }

    /// <summary>Who has heard somebody out, arrived or lit the last lamp has done all that such a task asks for, and sees at once what comes
    /// of it. Only a story of its own begins when the player says so. He is not sent on: others whom he may want to talk to stand beside.</summary>
    private void HandInDeed(QuestInfo info)
    {
        if (info is not { taskCompleted: true, tbl_questTask: { ActionType: eObjectActionType.NPC_Conversation or eObjectActionType.Arrive or eObjectActionType.Operate } deed }) return;
        if (deed.IsPostEventType(eQuestEventType.StoryMode) || TaskAt(info, info.taskIndex + 1).IsPreEventType(eQuestEventType.StoryMode)) return;
        CompleteTask(info, quiet: true).LeaveRunning();
    }

    private void GoOnWithNext()
    {
        if (_wantsNext is not { } info) return;
        if (!questList.Contains(info) || IsSteering) _wantsNext = null;
        else if (!info.taskCompleted && _panel.Interactable && !Global.QuestManager.IsTelling && IsPlayerReady)
        {
            _wantsNext = null;
            if (info.tbl_questTask is not { } next || !next.IsQuestRequiresAutoMove() || next.IsQuickOpenContentsUIAction() || IsInAnyBattle || WalksByHand) return;
            _wentOnTime = Clock.GameTime;
            GoOn(info, EntryOf(info));
        }
    }

    /// <summary>Who only strikes on the way wants to get on all the same.</summary>
    internal static bool IsSteering => Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.PlayerController.Live() is { IsPressingMovingButtons: true };

    private static bool IsPlayerReady =>
        !Global.IsTransitionScene && !Global.AutoMoveManager.IsAutoMove && Global.TutorialManager.LetsFollowQuests
        && Global.UIManager is { IsWorldInFront: true, IsPlayerAddressed: false };
}
