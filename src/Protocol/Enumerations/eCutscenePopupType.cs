/// <summary>Popups after a cut scene.</summary>
public enum eCutscenePopupType : byte
{
    None = 0,
    WelcomePopup = 1,
}
