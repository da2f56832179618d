using System.Text;
using Engine.UI;

namespace Game;

/// <summary>Lists all buffs of a character with what they do.</summary>
public sealed partial class BuffToolTip : UIWidget
{
    /// <summary>What is placed beside the finger.</summary>
    public Rect trans = null!;
    [Authored] private TextGraphic _comment = null!;

    public void SetBuffTooltip(List<KeyValuePair<BuffInfo, Buff>> buffs)
    {
        var text = new StringBuilder();
        foreach (var (info, _) in buffs)
        {
            if (text.Length > 0) text.Append('\n');
            text.Append(info.buffName);
            if (BuffTexts.Describe(info) is { Length: > 0 } description) text.Append(" : ").Append(description);
        }
        _comment.Text = text.ToString();
    }

    public void OnCloseToolTip() => OnClose(false);
}
