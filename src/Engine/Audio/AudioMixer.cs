namespace Engine;

/// <summary>The groups that sounds are sent to, and their levels by name.</summary>
public sealed class AudioMixer
{
    private readonly AudioGroup[] _groups;

    /// <summary>A mixer with the game's five groups at full level.</summary>
    public AudioMixer()
    {
        var master = new AudioGroup("Master", "MasterVolume");
        _groups =
        [
            master,
            new AudioGroup("BGM", "BgmVolume", master),
            new AudioGroup("Effect", "EffectVolume", master),
            new AudioGroup("Ambient", "AmbientVolume", master),
            new AudioGroup("SurroundEffect", "SurroundEffectVolume", master),
        ];
    }

    public AudioGroup? FindGroup(string name) => Array.Find(_groups, group => group.Name == name);

    /// <summary>Sets an exposed level in decibels; false when the mixer exposes none of that name.</summary>
    public bool SetLevel(string levelName, float decibels)
    {
        if (Array.Find(_groups, group => group.LevelName == levelName) is not { } found) return false;
        found.Decibels = decibels;
        return true;
    }
}
