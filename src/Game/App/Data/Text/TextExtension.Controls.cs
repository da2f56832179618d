using Engine.UI;

namespace UIExtension;

public static partial class TextExtension
{
    private const float FadeSeconds = 0.5f;

    public static bool IsNull(this TextGraphic? target, bool log = true) => target == null;

    public static void SetText(this TextGraphic? target, string text)
    {
        if (target != null) target.Text = text;
    }

    /// <summary>Shows a word with its places filled; one that is missing or empty leaves the text as it is.</summary>
    public static void SetText(this TextGraphic? target, int textID, params object[] args)
    {
        if (target != null && GetText(textID, out var text) && text.Length > 0) target.Text = Game.StringUtil.Format(text, args);
    }

    public static void SetColor(this TextGraphic? target, Color targetColor, bool crossFade = false)
    {
        if (target == null) return;
        if (crossFade) target.CrossFade(targetColor, FadeSeconds);
        else target.Color = targetColor;
    }
}
