/*
 * Paints an input field's selection as one quad per line of text, then the caret as a thin quad on
 * top. InputField creates it under its label, sets Field, and shows it only while editing. Paint
 * reads the current selection and caret from there, while OnFrame only drives the blinking.
 */
using System.Numerics;
using Maths;

namespace Engine.UI;

/// <summary>Draws the caret and the selection of an <see cref="InputField"/> over its text.</summary>
internal sealed partial class CaretGraphic : Graphic
{
    private const double BlinkSeconds = 0.53;
    private static readonly Color s_selection = new(0.45f, 0.68f, 1, 0.35f);

    private bool _shown = true;
    private double _changedAt;

    public InputField Field { get; set; } = null!;

    protected override void OnFrame()
    {
        // Even periods show the caret: 0.6 s after _changedAt gives 1, hidden; 1.1 s gives 2,
        // shown.
        var shown = (int)((Clock.UnscaledTime - _changedAt) / BlinkSeconds) % 2 == 0;
        if (_shown == shown) return;
        _shown = shown;
        // Painting directly keeps the blinking from starting anew.
        var changedAt = _changedAt;
        Repaint();
        _changedAt = changedAt;
    }

    protected override void Paint(Shape shape)
    {
        if (Field.Label is not { } label) return;
        var white = Host.Current.Layout.Glyphs.White;
        shape.Use(white.Page);
        var (ascent, descent) = (label.Font.Ascent * label.FontSize, label.Font.Descent * label.FontSize);
        var (from, to) = Field.Edit.Selection;
        // With "ab\ncd" and selection 0 to 4, the first pass covers 0 to 3, the second 3 to 4. An
        // empty selection draws nothing.
        for (var at = from; at < to;)
        {
            var start = label.GetCaret(at);
            var next = at + 1;
            while (next < to && label.GetCaret(next).Y == start.Y) next++;
            var end = label.GetCaret(next);
            // When the run ends on another line, end.X belongs to that line, so the quad reaches
            // slightly past this line's last caret place, which keeps a chosen line break visible.
            var right = end.Y == start.Y ? end.X : label.GetCaret(next - 1).X + label.FontSize * 0.3f;
            Add(start - new Vector2(0, descent), new Vector2(right, start.Y + ascent), s_selection);
            at = next;
        }
        // A read-only field still shows its selection, but no caret.
        if (!_shown || Field.ReadOnly) return;
        var caret = label.GetCaret(Field.Edit.Caret);
        Add(caret - new Vector2(0, descent), caret + new Vector2(MathF.Max(1.5f, label.FontSize / 14), ascent), label.Color);

        void Add(Vector2 min, Vector2 max, Color color) => shape.AddQuad(min, max, white.UvMin, white.UvMax, color.ToBytes());
    }
}
