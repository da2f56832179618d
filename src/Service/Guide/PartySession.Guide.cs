/*
 * Stores tutorial progress through Player.KeepLesson, the same path that a field session takes.
 */
namespace Service;

internal sealed partial class PartySession
{
    public override void SetForceTutorial(int tutorialID, bool isCompleted, Delegate_SetForceTutorial__out__ return_action__, Current current__) =>
        Player.KeepLesson(tutorialID, isCompleted, return_action__.Invoke);
}
