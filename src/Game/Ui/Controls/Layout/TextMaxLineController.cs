/*
 * Remembers the label's size and preferred height from the first Init that finds a label, and
 * takes them for one line. Whenever the preferred height changes, OnLateFrame sets the rectangle
 * to the first height times the estimated lines, so the label should hold a single line when Init
 * runs.
 */
using Engine.UI;

namespace Game;

/// <summary>Makes the rectangle of a label higher with its lines, up to so many.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class TextMaxLineController : UIComponent
{
    public TextGraphic? targetText;
    public int maxLineCount;

    private float curPreferredHeight;
    private float initPreferredHeight;
    private System.Numerics.Vector2 initSizeDelta;
    private bool isInit;

    public void Set() => Init();

    /// <summary>Takes the label's present height for that of one line.</summary>
    public void Init()
    {
        if (targetText == null)
        {
            Enabled = false;
            return;
        }
        if (isInit) return;
        isInit = true;
        initSizeDelta = targetText.Rect.SizeDelta;
        curPreferredHeight = initPreferredHeight = targetText.PreferredHeight;
    }

    protected override void OnCreated() => Init();

    protected override void OnLateFrame()
    {
        if (targetText == null || maxLineCount < 1 || targetText.PreferredHeight == curPreferredHeight) return;
        curPreferredHeight = targetText.PreferredHeight;
        targetText.Rect.SizeDelta = initSizeDelta with { Y = initSizeDelta.Y * LinesFor(curPreferredHeight) };
    }

    private int LinesFor(float height)
    {
        var line = (int)MathF.Ceiling(initPreferredHeight);
        // A first height of 19.2 rounds up to 20, so 38.4 gives 38 / 20 + 1 = 2 lines. A first
        // height of 0 returns before the division.
        return line == 0 ? 0 : Math.Min((int)height / line + 1, maxLineCount);
    }
}
