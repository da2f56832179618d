/*
 * Holds a working copy of the options, taken from the settings manager when the object is made.
 * Setters change only the copy, except that sounds also go to the sound manager at once. Apply
 * writes the copy back; Drop instead plays the kept volumes again, and needs no instance because
 * it reads only the manager.
 */
using static Game.EnvironmentSettingManager;

namespace Game;

/// <summary>The options as a player changes them, before they count. Only sounds are heard so at once.</summary>
internal sealed class OptionEdits
{
    private readonly Dictionary<GraphicsQuality, int> _graphics = Copy<GraphicsQuality>(Kept.GetGraphicsQuality);
    private readonly Dictionary<Sound, int> _volumes = Copy<Sound>(Kept.GetSoundVolume);
    private readonly Dictionary<Sound, int> _mutes = Copy<Sound>(Kept.GetSoundMute);
    private readonly Dictionary<GamePlay, int> _gamePlay = Copy<GamePlay>(Kept.GetGamePlay);

    private static EnvironmentSettingManager Kept => Global.EnvironmentSettingManager;

    public GraphicsQualityAll Preset { get; set; } = Kept.GetGraphicsQualityAll();

    public int GetGraphicsQuality(GraphicsQuality quality) => _graphics[quality];

    public void SetGraphicsQuality(GraphicsQuality quality, int value) => _graphics[quality] = value;

    public int GetSoundVolume(Sound kind) => _volumes[kind];

    public void SetSoundVolume(Sound kind, int value)
    {
        _volumes[kind] = value;
        Hear(kind, value, _mutes[kind]);
    }

    public int GetSoundMute(Sound kind) => _mutes[kind];

    public void SetSoundMute(Sound kind, int value)
    {
        // The volume stays in the copy while muted: 7 is heard as 0, and as 7 again once the mute
        // is lifted.
        _mutes[kind] = value;
        Hear(kind, _volumes[kind], value);
    }

    public int GetGamePlay(GamePlay option) => _gamePlay[option];

    public void SetGamePlay(GamePlay option, int value) => _gamePlay[option] = value;

    public void Apply()
    {
        // The single qualities are written before the preset, so the preset is the last graphics
        // value the manager receives.
        foreach (var (quality, value) in _graphics) Kept.SetGraphicsQuality(quality, value);
        Kept.SetGpraphicsQualityAll(Preset);
        foreach (var (kind, volume) in _volumes)
        {
            Kept.SetSoundVolume(kind, volume);
            // Both sound dictionaries are filled from the same enum, so each volume has its mute.
            Kept.SetSoundMute(kind, _mutes[kind]);
        }
        foreach (var (option, value) in _gamePlay) Kept.SetGamePlay(option, value);
    }

    /// <summary>Lets the sounds be heard again as they are kept.</summary>
    public static void Drop()
    {
        foreach (var kind in Enum.GetValues<Sound>()) Hear(kind, Kept.GetSoundVolume(kind), Kept.GetSoundMute(kind));
    }

    /// <summary>
    /// Has an entry for each value of the enum, which lets the getters index without a check. Two
    /// names for one value would make ToDictionary throw.
    /// </summary>
    private static Dictionary<T, int> Copy<T>(Func<T, int> read) where T : struct, Enum => Enum.GetValues<T>().ToDictionary(static option => option, read);

    private static void Hear(Sound kind, int volume, int mute) => Global.SoundManager?.ChangeVolume(kind, mute != 0 ? 0 : volume);
}
