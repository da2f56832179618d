/*
 * Supplies the starting values that EnvironmentSettingManager uses for options missing from the
 * preferences. Each list getter takes the first entry for the option, and the caller's default if
 * there is none.
 */
using static Game.EnvironmentSettingManager;

namespace Game;

/// <summary>The options of a player who has not chosen any yet.</summary>
public sealed partial class EnvironmentSettingManagerSetting : ManagerSetting
{
    [Authored] private List<GraphicQualityDefault> _graphicsQuality = [];
    [Authored] private GraphicsQualityAll _graphicsQualityAll;
    [Authored] private List<SoundDefault> _soundVolume = [];
    [Authored] private List<SoundDefault> _soundMute = [];
    [Authored] private List<GamePlayDefault> _gamePlay = [];

    /// <summary>
    /// An entry whose value is 0 still counts; only a missing entry leads to the default.
    /// </summary>
    public int GetGraphicsQuaity(GraphicsQuality quality, int defaultVal) =>
        _graphicsQuality.Find(entry => entry.quality == quality)?.value ?? defaultVal;

    /// <summary>
    /// Takes no default: left unset, the field is 0, which is Performance.
    /// </summary>
    public GraphicsQualityAll GetGraphicsQualityAll() => _graphicsQualityAll;

    public int GetSoundVolume(Sound type, int defaultVal) => _soundVolume.Find(entry => entry.type == type)?.value ?? defaultVal;

    public int GetSoundMute(Sound type, int defaultVal) => _soundMute.Find(entry => entry.type == type)?.value ?? defaultVal;

    public int GetGamePlay(GamePlay type, int defaultVal) => _gamePlay.Find(entry => entry.type == type)?.value ?? defaultVal;
}
