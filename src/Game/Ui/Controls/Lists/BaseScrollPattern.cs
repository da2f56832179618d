using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>The geometry of a list: where its items stand, which data stands where, and how long it is.</summary>
public class BaseScrollPattern
{
    /// <summary>The way from one row to the next.</summary>
    public float itemSize { get; protected set; }

    /// <summary>The rows of a page.</summary>
    public int viewCount { get; protected set; }

    public int lineCount { get; protected set; } = 1;

    public float ViewSize { get; protected set; }

    public int GridYCount { get; private set; } = 1;

    public int GridXCount { get; private set; } = 1;

    public float ItemWidth { get; private set; }

    public float ItemHeight { get; private set; }

    public virtual void Init(ScrollView scrollRect, Rect item)
    {
        (ItemWidth, ItemHeight) = (item.Width, item.Height);
        var view = scrollRect.Viewport;
        GridYCount = AtLeastOne(MathF.Ceiling(view.Height / ItemHeight));
        GridXCount = AtLeastOne(MathF.Floor(view.Width / ItemWidth));
    }

    /// <summary>How many rows the content was scrolled.</summary>
    public virtual float GetScrollValue(Vector2 currentPos) => 0;

    /// <summary>Where an item stands so far along the list.</summary>
    public virtual Vector2 GetChangePosition(float currentPos) => Vector2.Zero;

    /// <summary>The data that belongs where an item stands; beyond the list's beginning it is negative.</summary>
    public virtual int GetDataIndex(Rect owner) => 0;

    public virtual Vector2 GetContentSize(int dataCount) => Vector2.Zero;

    /// <summary>Hangs content and template on the edge where the list begins; both keep their size.</summary>
    protected static void Hang(Rect rect, Vector2 pivot, Vector2 anchor)
    {
        var size = rect.Size;
        rect.Pivot = pivot;
        rect.SetAnchors(anchor, anchor);
        rect.SizeDelta = size;
    }

    /// <summary>Whole rows, although their places are not quite exact.</summary>
    protected static int WholeRows(float rows) => (int)(rows + MathF.CopySign(0.001f, rows));

    private static int AtLeastOne(float count) => float.IsFinite(count) ? (int)Math.Clamp(count, 1, int.MaxValue) : 1;
}
