using System.Numerics;
using Engine.UI;

namespace Engine.Text;

/// <summary>A text with tags: colours, bold, line breaks, links and small pictures. See <see cref="Markup.Plain"/> for names in it.</summary>
public sealed partial class RichText : TextGraphic
{
    private Tags _tags = Tags.All;

    /// <summary>Which tags are obeyed.</summary>
    public Tags Tags
    {
        get => _tags;
        set => Remeasure(ref _tags, value);
    }

    private protected override Tags TagsInUse => _tags;

    /// <summary>What the link under a screen point names (pixels from the bottom left); null beside links.</summary>
    public string? FindLink(Vector2 screen, Camera? camera = null)
    {
        if (!Rect.TryToLocal(screen, camera, out var local)) return null;
        var layout = Arranged;
        for (var i = 0; i < layout.Lines.Length; i++)
        {
            var origin = Origin(layout, i);
            if (local.Y > origin.Y + Font.Ascent * FontSize || local.Y < origin.Y - Font.Descent * FontSize) continue;
            foreach (var glyph in layout.Glyphs[layout.Lines[i].First..layout.Lines[i].End])
                if (glyph.Mark.Link >= 0 && local.X >= origin.X + glyph.X && local.X < origin.X + glyph.X + glyph.Advance)
                    return layout.Links[glyph.Mark.Link];
        }
        return null;
    }
}
