/*
 * Lays items rightwards from the content's left edge, one per step of itemSize, which Init takes
 * from the template's width.
 */
using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>A row that begins at the left.</summary>
public sealed class ScrollLeftPattern : BaseScrollPattern
{
    public override void Init(ScrollView scrollRect, Rect item)
    {
        base.Init(scrollRect, item);
        Hang(scrollRect.Content, new Vector2(0, 1), new Vector2(0, 0.5f));
        Hang(item, Vector2.Zero, new Vector2(0, 0.5f));
        (itemSize, viewCount) = (ItemWidth, GridXCount);
    }

    /// <summary>
    /// Scrolling on moves the content to negative X: at -250 with items 100 wide, 2.5 items have
    /// passed.
    /// </summary>
    public override float GetScrollValue(Vector2 currentPos) => -currentPos.X / itemSize;

    public override Vector2 GetChangePosition(float currentPos) => new(currentPos, 0);

    /// <summary>
    /// An item left of the start gets a negative index and is hidden.
    /// </summary>
    public override int GetDataIndex(Rect owner) => WholeRows(owner.AnchoredPosition.X / itemSize);

    public override Vector2 GetContentSize(int dataCount) => new(ItemWidth * dataCount, ItemHeight);
}
