namespace Game;

/// <summary>Where a sound is mixed in.</summary>
public enum AudioMixerGroupType
{
    Effect = 0,
    BGM = 1,
    Ambient = 2,
}
