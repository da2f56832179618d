using System.Globalization;
using Engine;
using Engine.UI;

namespace Gallery.Motion;

/// <summary>Shows a player's picture as soon as it has one, and how far it is.</summary>
internal sealed partial class Film : Component
{
    private VideoPlayer _player = null!;
    private RawImage _image = null!;
    private TextGraphic _time = null!;

    public void Show(VideoPlayer player, RawImage image, TextGraphic time) => (_player, _image, _time) = (player, image, time);

    protected override void OnFrame()
    {
        _image.Texture = _player.Texture;
        _time.Text = string.Create(CultureInfo.InvariantCulture, $"{_player.Time:0.0} of {_player.Clip.Live()?.Length:0.0} seconds");
    }
}
