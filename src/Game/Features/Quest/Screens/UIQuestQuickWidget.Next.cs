using DB;
using TBL.Quest;

namespace Game;

// Who hands a task in to go on is led to the next one of the quest, once nobody speaks any more.
public sealed partial class UIQuestQuickWidget
{
    /// <summary>A press so soon after the character has set out by itself meant just that.</summary>
    private const double SecondsOfOneWish = 5;

    private QuestInfo? _wantsNext;
    private double _wentOnTime = double.MinValue;

    private bool HasJustGoneOn => Clock.GameTime - _wentOnTime < SecondsOfOneWish;

    private void GoOnWithNext()
    {
        if (_wantsNext is not { } info) return;
        if (!questList.Contains(info) || IsSteering) _wantsNext = null;
        else if (!info.taskCompleted && _panel.Interactable && !Global.QuestManager.IsTelling && IsPlayerReady)
        {
            _wantsNext = null;
            if (info.tbl_questTask is not { } next || !next.IsQuestRequiresAutoMove() || next.IsQuickOpenContentsUIAction() || IsInAnyBattle) return;
            _wentOnTime = Clock.GameTime;
            GoOn(info, EntryOf(info));
        }
    }

    internal static bool IsSteering => Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.PlayerController.Live() is { IsControllingByUser: true };

    private static bool IsPlayerReady =>
        !Global.IsTransitionScene && !Global.AutoMoveManager.IsAutoMove && Global.TutorialManager.LetsFollowQuests
        && Global.UIManager is { IsWorldInFront: true, IsPlayerAddressed: false };
}
