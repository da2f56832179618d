namespace Game;

/// <summary>
/// The player's options. Each is kept from run to run, has its effect on the engine when it is set, and is announced as
/// <see cref="QXEventTriggerType.ChangeEnvironmentOption"/> to the features that read it.
/// </summary>
public sealed partial class EnvironmentSettingManager : GlobalManager<EnvironmentSettingManagerSetting>
{
    private const string PresetPreference = "GraphicQualityAll";

    private readonly OptionGroup<GraphicsQuality> _graphicsQuality = new(
        "GraphicsQuality_", (GraphicsQuality.TextureQuality, 2), (GraphicsQuality.FrameRate, 1), (GraphicsQuality.EffectQuality, 2), (GraphicsQuality.Resolution, 2));
    private readonly OptionGroup<Sound> _soundVolume = new("SoundVolume_", (Sound.Background, 100), (Sound.Effect, 100), (Sound.Ambient, 100));
    private readonly OptionGroup<Sound> _soundMute = new("SoundMute_");
    private readonly OptionGroup<GamePlay> _gamePlay = new(
        "GamePlay_", (GamePlay.OtherUserEffect, 1), (GamePlay.OtherUserGuardian, 1), (GamePlay.OtherUserName, 1), (GamePlay.Shadow, 1), (GamePlay.CameraEffect, 1));
    private GraphicsQualityAll _graphicsQualityAll;

    /// <summary>Does without a setting: then all options begin with built-in values.</summary>
    public override void OnAppStart(ManagerSetting? managerSetting)
    {
        _Setting = managerSetting as EnvironmentSettingManagerSetting;
        _graphicsQuality.Load(GetDefaultGraphicsQuality);
        _graphicsQualityAll = (GraphicsQualityAll)Preferences.GetInt(PresetPreference, (int)GetDefaultGraphicsQualityAll(GraphicsQualityAll.Custom));
        _soundVolume.Load(GetDefaultSoundVolume);
        _soundMute.Load(GetDefaultSoundMute);
        _gamePlay.Load(GetDefaultGamePlay);
        ForceApplyAll();
    }

    public int GetGraphicsQuality(GraphicsQuality quality) => _graphicsQuality[quality];

    public GraphicsQualityAll GetGraphicsQualityAll() => _graphicsQualityAll;

    public int GetSoundVolume(Sound type) => _soundVolume[type];

    public int GetSoundMute(Sound type) => _soundMute[type];

    public int GetGamePlay(GamePlay type) => _gamePlay[type];

    /// <param name="force">Applies and keeps the value even when the option has it already.</param>
    public void SetGraphicsQuality(GraphicsQuality quality, int value, bool force = false) => Set(_graphicsQuality, quality, value, force, Apply);

    /// <summary>Notes which preset the single options came from. It has no effect of its own.</summary>
    public void SetGpraphicsQualityAll(GraphicsQualityAll value, bool force = false)
    {
        if (!force && value == _graphicsQualityAll) return;
        _graphicsQualityAll = value;
        Preferences.SetInt(PresetPreference, (int)value);
        Preferences.Flush();
    }

    public void SetSoundVolume(Sound type, int value, bool force = false) => Set(_soundVolume, type, value, force, Apply);

    public void SetSoundMute(Sound type, int value, bool force = false) => Set(_soundMute, type, value, force, Apply);

    public void SetGamePlay(GamePlay type, int value, bool force = false) => Set(_gamePlay, type, value, force, Apply);

    /// <summary>Applies and keeps every option anew.</summary>
    public void ForceApplyAll()
    {
        foreach (var quality in Enum.GetValues<GraphicsQuality>()) SetGraphicsQuality(quality, GetGraphicsQuality(quality), true);
        SetGpraphicsQualityAll(_graphicsQualityAll, true);
        foreach (var type in Enum.GetValues<Sound>())
        {
            SetSoundVolume(type, GetSoundVolume(type), true);
            SetSoundMute(type, GetSoundMute(type), true);
        }
        foreach (var type in Enum.GetValues<GamePlay>()) SetGamePlay(type, GetGamePlay(type), true);
    }

    public int GetDefaultGraphicsQuality(GraphicsQuality quality, int defaultVal) => _Setting.Live()?.GetGraphicsQuaity(quality, defaultVal) ?? defaultVal;

    public GraphicsQualityAll GetDefaultGraphicsQualityAll(GraphicsQualityAll defaultVal) => _Setting.Live()?.GetGraphicsQualityAll() ?? defaultVal;

    public int GetDefaultSoundVolume(Sound type, int defaultVal) => _Setting.Live()?.GetSoundVolume(type, defaultVal) ?? defaultVal;

    public int GetDefaultSoundMute(Sound type, int defaultVal) => _Setting.Live()?.GetSoundMute(type, defaultVal) ?? defaultVal;

    public int GetDefaultGamePlay(GamePlay type, int defaultVal) => _Setting.Live()?.GetGamePlay(type, defaultVal) ?? defaultVal;

    private void Set<T>(OptionGroup<T> options, T option, int value, bool force, Action<T, int> apply) where T : struct, Enum
    {
        if (!force && options[option] == value) return;
        options[option] = value;
        apply(option, value);
        Global.EventTriggerManager?.TriggerEvent(QXEventTriggerType.ChangeEnvironmentOption);
    }

    /// <summary>A value that an option does not know changes nothing.</summary>
    private static void Apply(GraphicsQuality quality, int value)
    {
        switch (quality)
        {
            case GraphicsQuality.TextureQuality:
                if (value is >= 0 and <= 2) DrawQuality.TextureLimit = 2 - value;
                break;
            case GraphicsQuality.FrameRate:
                Clock.VerticalSyncCount = 0;
                Clock.TargetFrameRate = value switch { 2 => 60, 1 => 30, 0 => 20, _ => Clock.TargetFrameRate };
                break;
            case GraphicsQuality.EffectQuality:
                Global.Instance.ParticleLOD = value;
                break;
            case GraphicsQuality.Resolution:
                Global.GameManager.SetResoultion(value);
                break;
        }
    }

    /// <summary>The finest shadows have twice as many texels along a side as the graphics' quality gives them.</summary>
    private static void Apply(GamePlay type, int value)
    {
        if (type != GamePlay.Shadow) return;
        DrawQuality.Shadows = value == 0 ? ShadowKind.None : ShadowKind.Hard;
        DrawQuality.ShadowResolution = DrawQuality.OwnShadowResolution * (value == 2 ? 2 : 1);
    }

    /// <summary>A volume counts only while it is not muted.</summary>
    private void Apply(Sound type, int value) => Global.SoundManager?.ChangeVolume(type, GetSoundMute(type) != 0 ? 0 : GetSoundVolume(type));
}
