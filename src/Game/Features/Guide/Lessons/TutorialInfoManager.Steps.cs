using DB;
using TBL.Quest;
using TBL.Tutorial;

namespace Game;

// The order of the steps: lessons are groups that count from 1, and so do the steps of each.
public sealed partial class TutorialInfoManager
{
    /// <summary>While the potions are explained, the buttons at the lower edge come back.</summary>
    private static Tutorial? PotionStep => Array.Find(Tutorial.Array_, static step => step.TutorialEndUIClassName == nameof(UIPotionSettingPopup));

    private static Tutorial? Find(int group, int step) => Array.Find(Tutorial.Array_, row => row.TutorialGroup == group && row.TutorialStep == step);

    private static int CountSteps(int group) => Tutorial.Array_.Count(row => row.TutorialGroup == group);

    private static bool IsPotionStep(Tutorial step) => PotionStep is { } potion && potion.TutorialGroup == step.TutorialGroup;

    private static bool EndsAtMenu(Tutorial step) => step.TutorialEndUIClassName == nameof(UIQuickMenuPage);

    /// <summary>Takes up where the character left off.</summary>
    private void _SetEnforceTurialInfo(int enforceTutorialID_, bool enforceTutorialEnd_)
    {
        if (enforceTutorialID_ < 1) Await(Find(1, 1));
        else if (Tutorial.Map_.TryGetValue(enforceTutorialID_, out var last))
        {
            if (enforceTutorialEnd_ || IsDoneAnyway(last)) _SetNextTutorialInfo(last);
            else if (Tutorial.Map_.GetValueOrDefault(last.TutorialContinueID) is { } again && IsPast(again)) _SetNextGroupTutorialInfo(again);
            else Await(Tutorial.Map_.GetValueOrDefault(last.TutorialContinueID));
        }
    }

    /// <summary>The program may have ended just after the player did what the step asked for.</summary>
    private static bool IsDoneAnyway(Tutorial step) => step.TutorialEndType switch
    {
        eTutorialConditionType.UseGuardian => RecordHost.Player.guardianInfo.equip_guardian_uid != 0,
        eTutorialConditionType.SkillLevelUp => RecordHost.Player.skillList.Count > 0,
        _ => false,
    };

    private void _SetNextTutorialInfo(Tutorial done)
    {
        if (done.TutorialStep >= CountSteps(done.TutorialGroup)) _SetNextGroupTutorialInfo(done);
        else Await(Find(done.TutorialGroup, done.TutorialStep + 1));
    }

    /// <summary>A lesson whose quest has gone by would wait for ever, and all others behind it.</summary>
    private void _SetNextGroupTutorialInfo(Tutorial done)
    {
        for (var group = done.TutorialGroup + 1; group <= _groupCount; group++)
            if (Find(group, 1) is { } first && !IsPast(first))
            {
                Await(first);
                return;
            }
        (_forceTutorialInfo, _forceTutorialState) = (null, EnforceTutorialStateType.None);
    }

    /// <summary>What could not be shown while its quest lasted.</summary>
    private void LeaveOutPast()
    {
        if (_forceTutorialState == EnforceTutorialStateType.Waiting && _forceTutorialInfo is { } step && IsPast(step)) _SetNextGroupTutorialInfo(step);
    }

    private void Await(Tutorial? step)
    {
        _forceTutorialInfo = step;
        if (step is not null) _forceTutorialState = EnforceTutorialStateType.Waiting;
    }

    private static bool IsPast(Tutorial step)
    {
        if (step.TutorialStartType != eTutorialConditionType.QuestActive || QuestOf(step.TutorialStartID) is not { } group) return false;
        // Nobody can ask a guardian along that is there already.
        var last = Find(step.TutorialGroup, CountSteps(step.TutorialGroup));
        if (last is { TutorialEndType: eTutorialConditionType.UseGuardian } && IsDoneAnyway(last)) return true;
        // Nor does anybody need the way to where he stands.
        if (last is { TutorialEndUIClassName: nameof(UIUsePortalMsgPopup) } && QuestTask.Map_[step.TutorialStartID].TargetZoneID == Global.GameManager.IngameSetting.IngameID) return true;
        if (RecordHost.Player.ClearQuest(group.QuestID)) return true;
        return RecordOf(group) is { } quest
            && (quest.task_index > Array.IndexOf(group.TaskID, step.TutorialStartID) || IsAt(quest, group, step.TutorialStartID) && IsPointless(step.TutorialGroup));
    }

    /// <summary>The lesson would speak of skills that can be learnt, and there are none.</summary>
    private static bool IsPointless(int group) =>
        Array.Exists(Tutorial.Array_, step => step.TutorialGroup == group && step.TutorialEndUIClassName == nameof(UISkillPage)) && !GameNotificationManager.ShowSkillNotification();

    private static QuestGroup? QuestOf(int task) => Array.Find(QuestGroup.Array_, group => group.TaskID.Contains(task));
}
