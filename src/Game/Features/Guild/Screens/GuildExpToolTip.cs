/*
 * Keeps the tooltip's lines as numbered strings and draws the rows anew after each change, so that
 * the rows follow _texts. Open empties the list, so lines are to be added after it.
 */
using Engine.Text;
using Engine.UI;

namespace Game;

/// <summary>Numbered lines: how a guild earns its points.</summary>
public sealed partial class GuildExpToolTip : UIComponent
{
    [Authored] private Rect _lines = null!;

    private readonly List<string> _texts = [];

    public bool IsOpen { get; private set; }

    public void Open()
    {
        Clear();
        Owner.SetActive(IsOpen = true);
    }

    public void AddTextContent(string strContent)
    {
        // The count is read before the line is added, so the first line begins with "1." and the
        // third with "3.".
        _texts.Add($"{_texts.Count + 1}. {strContent}");
        Write();
    }

    public void Close()
    {
        Clear();
        Owner.SetActive(IsOpen = false);
    }

    public void Clear()
    {
        _texts.Clear();
        Write();
    }

    private void Write()
    {
        using var lines = new PooledRows<RichText>(_lines);
        foreach (var text in _texts) lines.Next().Text = text;
    }
}
