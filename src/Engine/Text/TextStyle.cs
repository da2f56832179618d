namespace Engine.Text;

/// <summary>How a text is set; equal styles give equal layouts.</summary>
internal readonly record struct TextStyle(Font Font, float Size, bool Bold, Tags Tags, float LineSpacing, float LetterSpacing);
