using Engine.UI;

namespace Game;

/// <summary>An image with its sprites for on and off.</summary>
[Authored]
public sealed partial class ImageToggleEntity
{
    public Image? _image;
    public Sprite? _spriteOn;
    public Sprite? _spriteOff;
}
