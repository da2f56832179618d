using System.Globalization;
using Engine.UI;

namespace Game;

/// <summary>How loud one kind of sounds is.</summary>
public sealed partial class VolumeRow : UIComponent
{
    [Authored] private Slider _volume = null!;
    [Authored] private TextGraphic _number = null!;

    /// <summary>On while it can be heard.</summary>
    [Authored] private Toggle _isHeard = null!;

    private static EnvironmentSettingManager Options => Global.EnvironmentSettingManager;

    public void Init(EnvironmentSettingManager.Sound kind)
    {
        _volume.SetSilently(Options.GetSoundVolume(kind));
        _isHeard.SetSilently(Options.GetSoundMute(kind) == 0);
        _volume.OnValueChanged.Set(volume =>
        {
            Options.SetSoundVolume(kind, (int)volume);
            Write((int)volume);
        });
        _isHeard.OnValueChanged.Set(isHeard => Options.SetSoundMute(kind, isHeard ? 0 : 1));
        Write(Options.GetSoundVolume(kind));
    }

    private void Write(int volume) => _number.Text = volume.ToString(CultureInfo.InvariantCulture);
}
