using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Something that was done, and how often.</summary>
public sealed partial class QuestTaskLine : UIComponent
{
    [Authored] private TextGraphic _content = null!;
    [Authored] private TextGraphic _quantity = null!;

    /// <param name="quantity">0 for what is done once and not counted.</param>
    public void Fill(string content, int quantity)
    {
        Owner.SetActive(true);
        _content.Text = content;
        var count = Math.Max(1, quantity);
        _quantity.Text = $"{count} / {count}";
    }
}
