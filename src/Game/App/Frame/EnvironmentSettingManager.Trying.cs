/*
 * Brackets a spell of trying options out. BeginTrial notes the preset, and EndTrial either keeps
 * each changed option or sets it back to the value that Changed lists with it.
 */
namespace Game;

// While the player tries options out, they have their effect but are not kept.
public sealed partial class EnvironmentSettingManager
{
    private GraphicsQualityAll _triedFrom;

    public bool IsTrying { get; private set; }

    public void BeginTrial() => (IsTrying, _triedFrom) = (true, _graphicsQualityAll);

    /// <param name="isKept">False has everything as it was.</param>
    public void EndTrial(bool isKept)
    {
        // Ending twice, or without a beginning, does nothing.
        if (!IsTrying) return;
        IsTrying = false;
        if (isKept) KeepTried();
        else TakeBack();
    }

    private void KeepTried()
    {
        foreach (var (option, _) in _graphicsQuality.Changed) _graphicsQuality.Keep(option);
        foreach (var (option, _) in _soundVolume.Changed) _soundVolume.Keep(option);
        foreach (var (option, _) in _soundMute.Changed) _soundMute.Keep(option);
        foreach (var (option, _) in _gamePlay.Changed) _gamePlay.Keep(option);
        // Forced, because the field already holds this value and the setter would otherwise return
        // before writing the preference.
        if (_graphicsQualityAll != _triedFrom) SetGpraphicsQualityAll(_graphicsQualityAll, true);
    }

    private void TakeBack()
    {
        // Going through the setters also undoes the effect on the engine.
        foreach (var (option, value) in _graphicsQuality.Changed) SetGraphicsQuality(option, value);
        foreach (var (option, value) in _soundVolume.Changed) SetSoundVolume(option, value);
        foreach (var (option, value) in _soundMute.Changed) SetSoundMute(option, value);
        foreach (var (option, value) in _gamePlay.Changed) SetGamePlay(option, value);
        _graphicsQualityAll = _triedFrom;
    }
}
