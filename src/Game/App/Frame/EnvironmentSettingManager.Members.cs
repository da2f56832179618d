/*
 * Reports every kind of sound at volume 100 and not muted, whichever is asked for, after calling
 * Unbuilt.Tell.
 */
namespace Game;

public sealed partial class EnvironmentSettingManager
{
    /// <summary>What has a volume of its own.</summary>
    public enum Sound
    {
        Background = 0,
        Effect = 1,
        Ambient = 2,
    }

    public int GetSoundVolume(Sound type)
    {
        Unbuilt.Tell();
        return 100;
    }

    public int GetSoundMute(Sound type)
    {
        Unbuilt.Tell();
        return 0;
    }
}
