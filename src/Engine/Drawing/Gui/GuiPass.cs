/*
 * Gathers the pictures, texts and buttons that handlers of Draws add through Gui, and offers them
 * as an overlay canvas. Run makes a frame: it empties what the last one left, calls the handlers,
 * then copies the shape they filled into List. Whatever is added outside a handler is cleared
 * before it reaches List. Handlers count places from the top left, the shape from the bottom left.
 */
using System.Drawing;
using System.Numerics;
using Engine.Text;
using Engine.UI;
using Color = Maths.Color;

namespace Engine;

/// <summary>Collects what immediate handlers draw in a frame; the topmost canvas of all.</summary>
internal sealed class GuiPass : ICanvasLayer
{
    private readonly Shape _shape = new();
    private readonly List<TextLayout> _texts = [];
    private readonly List<RectangleF> _buttons = [];
    private int _textCount;
    private bool _pressed;

    public event Action? Draws;

    public Color Tint { get; set; } = Color.White;

    public Camera? Camera => null;

    public int Order => int.MaxValue;

    public Matrix4x4 Matrix => Matrix4x4.Identity;

    public DrawList List { get; } = new();

    public void Run()
    {
        // When the last handler leaves while commands remain, one more run empties the list and
        // the buttons; otherwise the old picture would stay.
        if (Draws == null && List.Commands.Count == 0) return;
        _shape.Clear();
        _textCount = 0;
        _buttons.Clear();
        _pressed = Input.WentDown(MouseButton.Left);
        Tint = Color.White;
        try
        {
            Draws?.Invoke();
        }
        catch (Exception error)
        {
            // An error ends the remaining handlers for this frame, yet what was added before it is
            // still drawn.
            Log.Exception(error);
        }
        Host.Current.Layout.Glyphs.Upload();
        Fill();
    }

    /// <summary>
    /// The mouse counts from the bottom, areas from the top: on a screen 1080 high, a mouse at 1000
    /// lies 80 below the top.
    /// </summary>
    public bool IsHovered(RectangleF area) => area.Contains(Input.MousePosition.X, Screen.Height - Input.MousePosition.Y);

    public void AddButton(RectangleF area) => _buttons.Add(area);

    /// <summary>Whether a button lies at the pointer, which then belongs to nothing below.</summary>
    public bool TakesPointer()
    {
        foreach (var button in _buttons)
            if (IsHovered(button)) return true;
        return false;
    }

    /// <summary>True once for each press, so that only what lies at the pointer first takes it.</summary>
    public bool TakePress()
    {
        var pressed = _pressed;
        _pressed = false;
        return pressed;
    }

    public void AddPicture(RectangleF area, Texture? texture, Color color)
    {
        _shape.Use(texture);
        var top = Screen.Height - area.Top;
        _shape.AddQuad(
            new Vector2(area.Left, top - area.Height), new Vector2(area.Right, top), Vector2.Zero, Vector2.One, (color * Tint).ToBytes());
    }

    public void AddText(RectangleF area, string text, GuiStyle style)
    {
        // The same texts come again in the next frame, at the same place of the row.
        if (_textCount == _texts.Count) _texts.Add(new TextLayout());
        var layout = _texts[_textCount++];
        var font = style.DrawnFont;
        layout.Set(text, new TextStyle(font, style.FontSize, false, Tags.None, 1, 0));
        var pad = style.Padding;
        layout.Break(area.Width - pad.Left - pad.Right);

        var place = style.Alignment.Fraction();
        // The alignment's fraction shares out the free height: 40 with padding 4 above and below
        // and a text of 16 leaves 16, so 0.5 moves the text down by 8.
        var top = Screen.Height - area.Top - pad.Top - (area.Height - pad.Top - pad.Bottom - layout.Height) * place.Y;
        var pen = new TextPainter(_shape, Host.Current.Layout.Glyphs, 1, style.FontSize, style.Color * Tint);
        for (var i = 0; i < layout.Lines.Length; i++)
        {
            var line = layout.Lines[i];
            var left = area.Left + pad.Left + (area.Width - pad.Left - pad.Right - line.Width) * place.X;
            pen.Add(layout.Glyphs[line.First..line.End], new Vector2(left, top - font.Ascent * style.FontSize - i * layout.LineHeight));
        }
    }

    private void Fill()
    {
        List.Clear();
        List.Vertices.AddRange(_shape.Vertices);
        List.Indices.AddRange(_shape.Indices);
        var parts = _shape.Parts;
        for (var i = 0; i < parts.Length; i++)
        {
            // A part ends where the next begins: parts starting at 0 and 6 among 18 indices give
            // counts of 6 and 12.
            var end = i + 1 < parts.Length ? parts[i + 1].FirstIndex : _shape.Indices.Length;
            List.Commands.Add(new DrawCommand(parts[i].FirstIndex, end - parts[i].FirstIndex, parts[i].Texture));
        }
    }
}
