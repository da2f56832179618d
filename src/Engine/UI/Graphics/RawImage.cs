using System.Drawing;
using System.Numerics;

namespace Engine.UI;

/// <summary>Shows a texture, such as the picture of a camera or a video.</summary>
public partial class RawImage : Graphic
{
    private Texture? _texture;
    private RectangleF _part = new(0, 0, 1, 1);

    public Texture? Texture
    {
        get => _texture.Live();
        set => Repaint(ref _texture, value);
    }

    /// <summary>The shown part of the texture, as fractions from its bottom left.</summary>
    public RectangleF Part
    {
        get => _part;
        set => Repaint(ref _part, value);
    }

    public void SetNativeSize()
    {
        if (Texture is { } texture) Rect.SetSize(new Vector2(texture.Width * _part.Width, texture.Height * _part.Height));
    }

    protected override void Paint(Shape shape)
    {
        var (top, bottom) = (1 - _part.Bottom, 1 - _part.Top);
        shape.Use(Texture);
        shape.AddQuad(Rect.Min, Rect.Max, new Vector2(_part.Left, top), new Vector2(_part.Right, bottom), Color.ToBytes());
    }
}
