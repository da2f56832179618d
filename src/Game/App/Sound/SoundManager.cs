namespace Game;

/// <summary>Turns the player's volumes into levels of the mixer, and plays the sounds of the world and of the interface.</summary>
public sealed partial class SoundManager : GlobalManager<SoundManagerSetting>
{
    private readonly Dictionary<int, SoundInfo> _soundInfoMap = new(new IntComparer());

    public override void OnAppStart(ManagerSetting? managerSetting)
    {
        base.OnAppStart(managerSetting);
        defaultAudioMixer = CurrentAudioMixer = Setting.defaultAudioMixer;
        LoadSoundSettingInfo();
        foreach (var info in Setting.soundInfos)
        {
            if (info.soundSource && _soundInfoMap.TryAdd((int)info.soundindex, info)) info.soundSource.Group = ambientMixerGroup;
        }
    }

    public override void OnUpdate(float deltaTime) => ForgetBegunEffects();
}
