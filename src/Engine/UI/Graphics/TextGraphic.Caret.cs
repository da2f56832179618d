/*
 * Turns a character index into a caret position and a point back into an index, both on the
 * arranged text, so wrapping and shortening count. Glyphs and characters are numbered apart
 * because tags leave no glyphs; Mark.Source leads from a glyph to its place in the text.
 */
using System.Numerics;
using Engine.Text;

namespace Engine.UI;

public abstract partial class TextGraphic
{
    /// <summary>Where a caret before a character of the text stands on its baseline, in the own space.</summary>
    internal Vector2 GetCaret(int index)
    {
        var layout = Arranged;
        var glyphs = layout.Glyphs;
        for (var i = 0; i < layout.Lines.Length; i++)
        {
            var line = layout.Lines[i];
            var last = i == layout.Lines.Length - 1;
            // The first glyph at or after the index wins, so an index inside a removed tag lands
            // on the next visible character.
            for (var at = line.First; at < line.End; at++)
                if (glyphs[at].Mark.Source >= index) return Origin(layout, i) + new Vector2(glyphs[at].X, 0);
            if (last) return Origin(layout, i) + new Vector2(EndOf(glyphs, line), 0);
        }
        return default;
    }

    /// <summary>The place in the text that a caret set at this point takes.</summary>
    internal int FindIndex(Vector2 local)
    {
        var layout = Arranged;
        var glyphs = layout.Glyphs;
        if (glyphs.Length == 0) return 0;
        var row = 0;
        while (row < layout.Lines.Length - 1 && local.Y < Origin(layout, row).Y - Font.Descent * _fontSize) row++;
        var line = layout.Lines[row];
        var x = local.X - Origin(layout, row).X;
        // The left half of a glyph gives the place before it; a line break catches everything to
        // its right, which keeps the caret on this row.
        for (var at = line.First; at < line.End; at++)
            if (x < glyphs[at].X + glyphs[at].Advance / 2 || glyphs[at].Mark.Character == '\n') return glyphs[at].Mark.Source;
        return line.End < glyphs.Length ? glyphs[line.End].Mark.Source : _text.Length;
    }

    private static float EndOf(ReadOnlySpan<Glyph> glyphs, Line line) =>
        line.End == line.First ? 0 : glyphs[line.End - 1].X + glyphs[line.End - 1].Advance;
}
