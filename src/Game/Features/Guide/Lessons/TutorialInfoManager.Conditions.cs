/*
 * Decides when the present step may begin and when it is over. SetTutorialStartCondition looks at
 * the state of the game once, CheckTutorialCondition reacts to notices, and
 * _CheckTutorialStartCondition is asked after a step ended or a lesson was skipped, when the next
 * one is already set. They share _forceTutorialInfo and _forceTutorialState: a waiting step is
 * tested against its start condition, a playing one against its end condition. Quest conditions
 * name a task, which is first traced to its quest group and then to the player's record.
 */
using DB;
using DB.game;
using TBL.ContentsTable;
using TBL.Quest;
using TBL.Tutorial;
using static eTutorialConditionType;

namespace Game;

// What steps wait for, before they are shown and before they are over.
public sealed partial class TutorialInfoManager
{
    private static UIQuestQuickWidget? Tracker => Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick).Live();

    /// <summary>Lets the present step begin if its moment has come already.</summary>
    public void SetTutorialStartCondition()
    {
        // Has to come before the step is read, since it can put another step in its place or none
        // at all.
        LeaveOutPast();
        if (_forceTutorialInfo is not { } step) return;
        switch (step.TutorialStartType)
        {
            case None:
                // If the character has fallen or the screen rests, the step stays waiting, and
                // OnUpdate calls this method again later.
                _PlayEnforceTutorial(NeedsShortcuts(step));
                break;
            // When the guard fails no case applies: the step goes on waiting until
            // CheckTutorialCondition hears of the quest.
            case QuestActive when IsQuestListed(step):
            case QuestComplete when IsTaskDone(step):
                _PlayEnforceTutorial(false);
                break;
            case OpenContentsUI when Contents.Map_.TryGetValue(step.TutorialStartID, out var contents) && !IsOpen(contents.UIMainClassName):
                // The step follows when the screen has opened.
                Main.Instance.OpenContentsAction(step.TutorialStartID);
                break;
        }
    }

    /// <summary>Whatever lessons may wait for tells it here.</summary>
    /// <param name="value_">The quest, where it is about one.</param>
    public void CheckTutorialCondition(eTutorialConditionType tutorialConditionType_, int value_, string uiClassName_)
    {
        LeaveOutPast();
        if (_forceTutorialInfo is not { } step) return;
        if (IsPlaying())
        {
            // With the state None neither branch runs, so notices that arrive while
            // _PlayEnforceTutorial closes popups change nothing.
            if (tutorialConditionType_ == step.TutorialEndType && _CheckTutorialCondition(step, step.TutorialEndID, step.TutorialEndUIClassName, value_, uiClassName_, tutorialConditionType_))
                _StopTutorial(step);
        }
        else if (_forceTutorialState == EnforceTutorialStateType.Waiting)
        {
            // A notice of another kind cannot start the step, but may still bring its quest into
            // view.
            if (tutorialConditionType_ != step.TutorialStartType) _CheckQuestCompleteCondition(step, tutorialConditionType_, value_);
            else if (_CheckTutorialCondition(step, step.TutorialStartID, step.TutorialStartUIClassName, value_, uiClassName_, tutorialConditionType_))
                _PlayEnforceTutorial(false);
        }
    }

    private static bool _CheckTutorialCondition(Tutorial step, int ownId, string ownScreen, int value, string screen, eTutorialConditionType kind)
    {
        switch (kind)
        {
            case OpenUI: return ownScreen == screen;
            case CloseUI: return step.TutorialEndUIClassName == screen;
            case QuestActive:
                // The notice carries a quest id while the step holds a task id, hence the way
                // through the group. Without a tracker the answer is false and the step is not
                // begun.
                if (QuestOf(ownId) is not { } active || active.QuestID != value || RecordOf(active) is not { } held || !IsAt(held, active, ownId) || Tracker is not { } tracker) return false;
                tracker.SelectQuestGroup(QuestWidgetGroup.Progress);
                return true;
            case QuestComplete:
                // A quest without a record passes; one still held passes only while this task is
                // its present one.
                return QuestOf(ownId) is { } complete && complete.QuestID == value && (RecordOf(complete) is not { } record || IsAt(record, complete, ownId));
            case OpenContentsUI: return Contents.Map_.TryGetValue(step.TutorialStartID, out var contents) && IsOpen(contents.UIMainClassName);
            // Other kinds, such as TouchTutorial, need only to arrive; value and screen are not
            // compared.
            default: return Enum.IsDefined(kind);
        }
    }

    /// <summary>A quest that is about to be done should be seen.</summary>
    private static void _CheckQuestCompleteCondition(Tutorial step, eTutorialConditionType kind, int quest)
    {
        if (step.TutorialStartType != QuestComplete || kind != QuestActive || Tracker is not { } tracker) return;
        if (QuestOf(step.TutorialStartID) is { } group && group.QuestID == quest && IsTaskDone(step)) tracker.SelectQuestGroup(QuestWidgetGroup.Progress);
    }

    /// <summary>Whether a step may follow the last one at once.</summary>
    private bool _CheckTutorialStartCondition()
    {
        // The state is None when no further lesson was found.
        if (_forceTutorialInfo is not { } step || _forceTutorialState == EnforceTutorialStateType.None) return false;
        switch (step.TutorialStartType)
        {
            case None or OpenContentsUI: return true;
            case OpenUI: return IsOpen(step.TutorialStartUIClassName);
            case QuestActive:
                if (!IsQuestListed(step)) return false;
                Tracker?.SelectQuestGroup(QuestWidgetGroup.Progress);
                return true;
            case QuestComplete: return IsTaskDone(step);
            default: return false;
        }
    }

    private static bool IsOpen(string screen) => Global.UIManager.GetUI(screen) is not null;

    private static t_quest? RecordOf(QuestGroup group) => RecordHost.Player.quest.Find(held => held.id == group.QuestID);

    /// <summary>
    /// The record counts tasks by their place in the group, from 0: with tasks 501, 502 and 503, a
    /// task_index of 1 matches only 502. A task outside the group gives -1.
    /// </summary>
    private static bool IsAt(t_quest quest, QuestGroup group, int task) => Array.IndexOf(group.TaskID, task) == quest.task_index;

    /// <summary>The quest's task is the present one, and the tracker shows it.</summary>
    private static bool IsQuestListed(Tutorial step) =>
        QuestOf(step.TutorialStartID) is { } group && RecordOf(group) is { } quest && IsAt(quest, group, step.TutorialStartID) && Tracker?.HasQuestInfo(group.QuestID) == true;

    /// <summary>
    /// Needs a record that is still held, so a quest missing from the player's list gives false
    /// here.
    /// </summary>
    private static bool IsTaskDone(Tutorial step) =>
        QuestOf(step.TutorialStartID) is { } group && RecordOf(group) is { IsTaskComplete: true } quest && IsAt(quest, group, step.TutorialStartID);
}
