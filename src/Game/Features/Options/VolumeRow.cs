/*
 * Ties a slider, its number and a toggle to one kind of sound in the edited options, so that each
 * move is stored and heard at once.
 */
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

    internal void Init(OptionEdits options, EnvironmentSettingManager.Sound kind)
    {
        // Set silently, so that showing the stored values does not count as a change by the
        // player.
        _volume.SetSilently(options.GetSoundVolume(kind));
        _isHeard.SetSilently(options.GetSoundMute(kind) == 0);
        _volume.OnValueChanged.Set(volume =>
        {
            // The cast drops the fraction: 7.9 is stored and shown as 7.
            options.SetSoundVolume(kind, (int)volume);
            Write((int)volume);
        });
        // The toggle is the reverse of the mute: on stores 0, off stores 1.
        _isHeard.OnValueChanged.Set(isHeard => options.SetSoundMute(kind, isHeard ? 0 : 1));
        Write(options.GetSoundVolume(kind));
    }

    private void Write(int volume) => _number.Text = volume.ToString(CultureInfo.InvariantCulture);
}
