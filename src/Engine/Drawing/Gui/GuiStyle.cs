using Engine.Text;
using Engine.UI;
using Maths;

namespace Engine;

/// <summary>How immediate labels and buttons look.</summary>
public sealed class GuiStyle
{
    internal static readonly GuiStyle Label = new() { Alignment = Alignment.UpperLeft };

    internal static readonly GuiStyle Button = new() { Padding = new Padding(4) };

    /// <summary>The common font when there is none.</summary>
    public Font? Font { get; set; }

    public float FontSize { get; set; } = 16;

    public Color Color { get; set; } = Color.White;

    public Alignment Alignment { get; set; } = Alignment.MiddleCenter;

    public Padding Padding { get; set; }

    /// <summary>Lies under the text while the pointer is over it.</summary>
    public Texture? HoverTexture { get; set; }

    /// <summary>Pixels from one line to the next.</summary>
    public float LineHeight => DrawnFont.LineHeight * FontSize;

    internal Font DrawnFont => Font.Live() ?? Text.Font.Default;
}
