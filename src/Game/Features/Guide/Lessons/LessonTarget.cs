using DB;
using Engine.UI;
using TBL.ContentsTable;
using TBL.Quest;
using TBL.Tutorial;
using static eTutorialConditionType;

namespace Game;

/// <summary>Finds what a step of a lesson points at: an entry of the quests, a button of the page over the world, or a part of an open screen.</summary>
internal static class LessonTarget
{
    private static UIManager Screens => Global.UIManager;

    public static Rect? Find(Tutorial step)
    {
        if (step.TutorialStartType is QuestActive or QuestComplete) return FindQuest(step.TutorialStartID);
        if (EndsWith<UIPotionSettingPopup>(step)) return FindIn(Screens.FindChildHUD<AtpControlWidget>(eHUDName.Controller), step);
        if (EndsWith<UIQuickMenuPage>(step)) return FindIn(Screens.FindChildHUD<UIShortcutWidget>(eHUDName.Shortcut), step);
        if (step.TutorialStartUIClassName.Length == 0) return step.TutorialEndType == OpenUI ? FindDoor(step.TutorialEndUIClassName) : null;
        if (Screens.GetUI(step.TutorialStartUIClassName) is not { } screen) return null;
        if (step.TutorialStartUIButtonName.Length > 0) return FindIn(screen, step);
        return screen switch
        {
            ILessonScreen own => own.FindLessonTarget(step),
            UISkillPage skills => FindSkill(skills, step),
            _ => null,
        };
    }

    private static bool EndsWith<T>(Tutorial step) where T : UIWidget => step.TutorialEndType == OpenUI && step.TutorialEndUIClassName == typeof(T).Name;

    /// <summary>Somebody who stands here opens the screen, or a quest leads to it.</summary>
    private static Rect? FindDoor(string screen) =>
        Screens.FindChildHUD<UIActionControlWidget>(eHUDName.ActionControl).Live()?.FindButtonTo(screen)
        ?? (RecordHost.Player.quest.Find(quest => quest.tbl_questTask is { TargetType: eQuestTargetType.UIOpen } task && Contents.Find(task.TargetID)?.UIMainClassName == screen) is { } held
            ? FindQuest(held.tbl_questTask!.TaskID)
            : null);

    private static Rect? FindQuest(int task) => QuestTask.Map_.TryGetValue(task, out var row)
        ? Screens.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick).Live()?.GetContainerRectTrans(row.QuestGroupID)
        : null;

    private static Rect? FindSkill(UISkillPage page, Tutorial step) => step.TutorialEndType switch
    {
        _ when FollowsLearning(step) => RowOf(page.GetSkillSlotRectTrans(0)),
        SelectSkillSlot => RowOf(page.GetSkillSlotRectTrans(step.TutorialEndID)),
        SelectAutoSkillSlot => page.GetAutoSkillSlotRectTrans(),
        _ => null,
    };

    /// <summary>Whoever is to choose a skill presses its name as well as its icon.</summary>
    private static Rect? RowOf(Rect? icon) => icon.Live()?.GetComponentInParent<SkillSlot_Kesso>().Live()?.Rect ?? icon;

    /// <summary>After the third skill was learnt, the first one is looked at again.</summary>
    private static bool FollowsLearning(Tutorial step) =>
        Array.Find(Tutorial.Array_, static row => row is { TutorialEndType: SelectSkillSlot, TutorialEndID: 2 }) is { } chosen && chosen.TutorialGroup == step.TutorialGroup
        && Array.Find(Tutorial.Array_, row => row.TutorialGroup == chosen.TutorialGroup && row.TutorialEndType == SkillLevelUp && row.ID > chosen.ID) is { } learnt
        && step.TutorialStep == learnt.TutorialStep + 1;

    private static Rect? FindIn(Component? screen, Tutorial step) => screen == null ? null : Utility.FindChildByName<Rect>(screen.Transform, step.TutorialStartUIButtonName);
}
