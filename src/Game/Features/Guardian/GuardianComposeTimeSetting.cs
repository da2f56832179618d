namespace Game;

/// <summary>How long after each step its sound plays when guardians join, in seconds.</summary>
public sealed partial class GuardianComposeTimeSetting : DataAsset
{
    public float SoundFlipCardDelay;
    public float SoundAppearCardDelay = 0.5f;
    public float SoundComposeCompleteDelay = 1;
}
