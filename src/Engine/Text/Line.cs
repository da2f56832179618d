namespace Engine.Text;

/// <summary>Glyphs from one to before another that stand on one baseline. The width leaves out blanks at the end.</summary>
internal readonly record struct Line(int First, int End, float Width);
