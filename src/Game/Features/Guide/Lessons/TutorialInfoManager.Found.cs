using DB;
using TBL.Tutorial;

namespace Game;

// What the player has found without being shown. Nobody is taught what he uses already.
public sealed partial class TutorialInfoManager
{
    private static void NoteFound(string screen)
    {
        // A place on the map opens by a key of its own.
        var subject = screen == nameof(UIExpandMap) ? nameof(UIWorldMapScene) : screen;
        if (!Preferences.Has(FoundKey(subject)) && Array.Exists(Tutorial.Array_, step => LeadsFromMenu(step) && step.TutorialEndUIClassName == subject))
            Preferences.SetInt(FoundKey(subject), 1);
    }

    /// <summary>The lesson only leads to a screen that the character knows. Asking a guardian along is more than finding its page.</summary>
    private static bool IsFound(int group) =>
        Find(group, CountSteps(group)) is not { TutorialEndType: eTutorialConditionType.UseGuardian } && SubjectOf(group) is { } subject && Preferences.Has(FoundKey(subject));

    /// <summary>The lesson would speak of skills that can be learnt, and there are none.</summary>
    private static bool IsPointless(int group) => SubjectOf(group) == nameof(UISkillPage) && !GameNotificationManager.ShowSkillNotification();

    private static string? SubjectOf(int group) => Array.Find(Tutorial.Array_, step => step.TutorialGroup == group && LeadsFromMenu(step))?.TutorialEndUIClassName;

    private static bool LeadsFromMenu(Tutorial step) => step.TutorialStartUIClassName == nameof(UIQuickMenuPage);

    private static string FoundKey(string screen) => $"_Found_{RecordHost.Player.character.character_uid}_{screen}_";
}
