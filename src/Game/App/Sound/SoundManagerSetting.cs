namespace Game;

/// <summary>The values that <see cref="SoundManager"/> is tuned with.</summary>
public sealed partial class SoundManagerSetting : ManagerSetting
{
    public List<SoundInfo> soundInfos = [];
    public int soundSettingInfoFileVersion = 16081401;

    /// <summary>The volume of effects around the player, as a share of that of effects.</summary>
    public float surroundEffectRatio = 0.5f;

    public AudioMixer defaultAudioMixer { get; set; } = Host.Current.Audio.Mixer;
}
