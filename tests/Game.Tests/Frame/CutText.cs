using Engine.UI;

namespace Game.Tests.Frame;

/// <summary>What the game itself writes has to have room: a window that ends it in dots is too narrow for our own tables.</summary>
internal static class CutText
{
    /// <summary>All texts that are seen and end in dots, by where they stand.</summary>
    public static IEnumerable<(string Place, string Text)> Among(IEnumerable<TextGraphic> texts) =>
        from text in texts
        where text.Overflow == Overflow.Shorten && text.Rect.Width > 0 && IsCut(text)
        select (PlaceOf(text), text.Text);

    private static bool IsCut(TextGraphic text) => text.Wrap ? text.PreferredHeight > text.Rect.Height + 1 : text.PreferredWidth > text.Rect.Width + 1;

    private static string PlaceOf(Component text)
    {
        var names = new List<string>();
        for (var part = text.Transform; part != null && names.Count < 6; part = part.Parent) names.Insert(0, part.Name);
        return string.Join('/', names);
    }
}
