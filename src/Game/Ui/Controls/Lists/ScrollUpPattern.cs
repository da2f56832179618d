/*
 * Stacks items upwards from the content's bottom edge, with the template's height as the step that
 * Init sets for the other methods.
 */
using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>A column that begins at the bottom.</summary>
public sealed class ScrollUpPattern : BaseScrollPattern
{
    public override void Init(ScrollView scrollRect, Rect item)
    {
        base.Init(scrollRect, item);
        Hang(scrollRect.Content, new Vector2(0.5f, 0), new Vector2(0.5f, 0));
        // With pivot and anchor at the bottom left, position zero is the first item's place.
        Hang(item, Vector2.Zero, Vector2.Zero);
        (itemSize, viewCount) = (ItemHeight, GridYCount);
    }

    /// <summary>
    /// Scrolling on lowers the content, so Y is negated: -120 with items 50 high gives 2.4.
    /// </summary>
    public override float GetScrollValue(Vector2 currentPos) => -currentPos.Y / itemSize;

    public override Vector2 GetChangePosition(float currentPos) => new(0, currentPos);

    public override int GetDataIndex(Rect owner) => WholeRows(owner.AnchoredPosition.Y / itemSize);

    public override Vector2 GetContentSize(int dataCount) => new(ItemWidth, ItemHeight * dataCount);
}
