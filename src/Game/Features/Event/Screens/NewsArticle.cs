using Engine.UI;

namespace Game;

/// <summary>An article of the newspaper on the notice board.</summary>
public sealed partial class NewsArticle : Component
{
    [Authored] private TextGraphic _heading = null!;
    [Authored] private TextGraphic _text = null!;

    public void Show(string heading, string text) => (_heading.Text, _text.Text) = (heading, text);
}
