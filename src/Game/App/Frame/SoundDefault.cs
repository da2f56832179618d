namespace Game;

/// <summary>The first value of a sound option.</summary>
[Authored]
public sealed partial class SoundDefault
{
    public EnvironmentSettingManager.Sound type;
    public int value;
}
