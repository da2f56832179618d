namespace Game;

/// <summary>Whom the stage of the guardians' page is asked to show, and how.</summary>
public enum GuardianPreviewState
{
    None = 0,
    FocusMain = 1,
    FocusSub = 2,
    MainGuardianChanged = 3,
    MainReSelected = 4,
    FocusMainAwaken = 5,
    FocusMainWithoutPlayCameraAnim = 6,
}
