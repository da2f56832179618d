namespace Engine;

/// <summary>The groups that sounds are sent to, and their levels by name. A place may have its own, described as a data asset.</summary>
public sealed partial class AudioMixer : DataAsset
{
    private readonly AudioGroup[] _groups;

    /// <summary>Decibels that the place adds to each group, in the order below; where none is given, nothing.</summary>
    [Authored] private float[] _trims = [];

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
        var place = Array.FindIndex(_groups, group => group.LevelName == levelName);
        if (place < 0) return false;
        _groups[place].Trim = place < _trims.Length ? _trims[place] : 0;
        _groups[place].Decibels = decibels;
        return true;
    }
}
