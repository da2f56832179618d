using System.Numerics;

namespace Engine.Text;

/// <summary>A glyph drawn at one size: its pixels, and where they begin from the pen's pixel, y down. Blanks have no size.</summary>
internal readonly record struct GlyphPicture(PagePart Part, Vector2 Offset, Vector2 Size);
