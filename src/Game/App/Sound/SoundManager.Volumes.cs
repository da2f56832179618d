/*
 * Keeps the player's volumes as plain numbers and turns them into decibels on the mixer in use.
 * Each volume's setter remembers its value even when no mixer is there. Assigning a different
 * mixer looks up its groups, sends it the remembered volumes and then has each SoundObject in the
 * scenes fetch its group again through GroupOf.
 */
namespace Game;

public sealed partial class SoundManager
{
    private const float lowestDeciblesBeforeMute = -20;
    private const float Silence = -100;
    private const float FullMasterVolume = 80;

    private AudioGroup? masterMixerGroup;
    private AudioGroup? bgmMixerGroup;
    private AudioGroup? ambientMixerGroup;
    private AudioMixer? _currentAudioMixer;

    /// <summary>The program's own mixer, for when a level no longer brings another one.</summary>
    public AudioMixer? defaultAudioMixer { get; private set; }

    /// <summary>The mixer in use; a new one takes over all volumes and all sounds.</summary>
    public AudioMixer? CurrentAudioMixer
    {
        get => _currentAudioMixer;
        set
        {
            if (_currentAudioMixer == value) return;
            // Stored before the update, which reads the mixer back through this property.
            _currentAudioMixer = value;
            UpdateAudioMixerInfos();
        }
    }

    /// <summary>0 is silence, 80 the full level.</summary>
    public float MasterVolume
    {
        get;
        set
        {
            field = value;
            // The master is shifted, not scaled: 80 gives 0 dB and 0 gives -80 dB. The property's
            // name is also the mixer's parameter name, so renaming one breaks the other.
            CurrentAudioMixer.Live()?.SetLevel(nameof(MasterVolume), value - FullMasterVolume);
        }
    } = FullMasterVolume;

    /// <summary>Like all volumes but the master's, 0 to 100. Takes along the effects around the player.</summary>
    public float EffectVolume
    {
        get;
        set
        {
            field = SetLevel(nameof(EffectVolume), value);
            // Overwrites any surround volume set directly. With a ratio of 0.5, an effect volume
            // of 100 gives 50, which is -10 dB; 0 silences both.
            SurroundEffectVolume = Setting.surroundEffectRatio * value;
        }
    } = 100;

    public float SurroundEffectVolume { get; set => field = SetLevel(nameof(SurroundEffectVolume), value); } = 80;

    public float BgmVolume { get; set => field = SetLevel(nameof(BgmVolume), value); } = 100;

    public float AmbientVolume { get; set => field = SetLevel(nameof(AmbientVolume), value); } = 100;

    internal AudioGroup? effectMixerGroup { get; private set; }

    internal AudioGroup? surroundEffectMixerGroup { get; private set; }

    /// <summary>The decibels of a volume that is not 0: −20 just above silence, 0 at 100.</summary>
    public float GetAdjustedVolume(float value) => lowestDeciblesBeforeMute * (1 - value / 100);

    public void ChangeVolume(EnvironmentSettingManager.Sound type, float volume)
    {
        switch (type)
        {
            case EnvironmentSettingManager.Sound.Background: BgmVolume = volume; break;
            case EnvironmentSettingManager.Sound.Effect: EffectVolume = volume; break;
            case EnvironmentSettingManager.Sound.Ambient: AmbientVolume = volume; break;
        }
    }

    /// <summary>
    /// Unmuting returns to the full level, not to an earlier master volume. The other volumes stay
    /// as they are.
    /// </summary>
    public void Mute(bool isMute) => MasterVolume = isMute ? 0 : FullMasterVolume;

    /// <summary>Takes the volumes that the player chose.</summary>
    public void LoadSoundSettingInfo()
    {
        if (Global.EnvironmentSettingManager is not { } options) return;
        foreach (var type in Enum.GetValues<EnvironmentSettingManager.Sound>())
            ChangeVolume(type, options.GetSoundMute(type) != 0 ? 0 : options.GetSoundVolume(type));
    }

    internal AudioGroup? GroupOf(AudioMixerGroupType type, bool isSurroundEffect) => type switch
    {
        AudioMixerGroupType.BGM => bgmMixerGroup,
        AudioMixerGroupType.Ambient => ambientMixerGroup,
        _ => isSurroundEffect ? surroundEffectMixerGroup : effectMixerGroup,
    };

    /// <summary>Finds the groups of the present mixer and sets their levels.</summary>
    public void UpdateAudioMixerInfos()
    {
        if (CurrentAudioMixer.Live() is not { } mixer) return;
        // A group that the new mixer lacks keeps its former value.
        masterMixerGroup = mixer.FindGroup("Master") ?? masterMixerGroup;
        bgmMixerGroup = mixer.FindGroup("BGM") ?? bgmMixerGroup;
        effectMixerGroup = mixer.FindGroup("Effect") ?? effectMixerGroup;
        ambientMixerGroup = mixer.FindGroup("Ambient") ?? ambientMixerGroup;
        surroundEffectMixerGroup = mixer.FindGroup("SurroundEffect") ?? surroundEffectMixerGroup;

        // Assigning each volume to itself runs its setter, which sends the remembered value to the
        // new mixer. The surround volume follows from the effect volume.
        MasterVolume = MasterVolume;
        EffectVolume = EffectVolume;
        BgmVolume = BgmVolume;
        AmbientVolume = AmbientVolume;
        // Comes after the lookup, or the sounds would be given the former mixer's groups again.
        foreach (var sound in Scenes.FindComponents<SoundObject>()) sound.UpdateAudioMixerGroup();
    }

    private float SetLevel(string name, float volume)
    {
        // Zero needs its own case, since the formula would give -20 dB there, which is still
        // audible. A volume of 50 gives -10 dB. Nothing is clamped, so more than 100 amplifies.
        CurrentAudioMixer.Live()?.SetLevel(name, volume == 0 ? Silence : GetAdjustedVolume(volume));
        return volume;
    }
}
