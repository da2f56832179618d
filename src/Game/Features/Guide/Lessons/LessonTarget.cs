using Engine.UI;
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
        if (step.TutorialStartUIClassName.Length == 0) return EndsWith<UIQuickMenuPage>(step) ? FindIn(Screens.FindChildHUD<UIShortcutWidget>(eHUDName.Shortcut), step) : null;
        if (Screens.GetUI(step.TutorialStartUIClassName) is not { } screen) return null;
        return step.TutorialStartUIButtonName.Length > 0 ? FindIn(screen, step) : screen is ILessonScreen own ? own.FindLessonTarget(step) : null;
    }

    private static bool EndsWith<T>(Tutorial step) where T : UIWidget => step.TutorialEndType == OpenUI && step.TutorialEndUIClassName == typeof(T).Name;

    private static Rect? FindQuest(int task) => QuestTask.Map_.TryGetValue(task, out var row)
        ? Screens.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick).Live()?.GetContainerRectTrans(row.QuestGroupID)
        : null;

    private static Rect? FindIn(Component? screen, Tutorial step) => screen == null ? null : Utility.FindChildByName<Rect>(screen.Transform, step.TutorialStartUIButtonName);
}
