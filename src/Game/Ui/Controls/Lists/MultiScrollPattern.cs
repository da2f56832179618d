/*
 * Converts between scroll offset, row and data index for a grid that starts at the top left. Init
 * must run first, because the other methods rely on the sizes and column count it sets.
 */
using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Rows of several items, filled from the left and from the top.</summary>
public sealed class MultiScrollPattern : BaseScrollPattern
{
    public override void Init(ScrollView scrollRect, Rect item)
    {
        base.Init(scrollRect, item);
        ViewSize = scrollRect.Viewport.Height;
        Hang(scrollRect.Content, new Vector2(0, 1), new Vector2(0, 1));
        Hang(item, new Vector2(0, 1), new Vector2(0, 1));
        (itemSize, viewCount, lineCount) = (ItemHeight, GridYCount, GridXCount);
    }

    public override float GetScrollValue(Vector2 currentPos) => currentPos.Y / itemSize;

    public override Vector2 GetChangePosition(float currentPos) => new(0, -currentPos);

    /// <summary>
    /// The added 0.001 keeps slightly inexact positions from falling into the previous cell. With
    /// three columns of 100 by 50 items, position (200, -100) is row 2, column 2, so index 8.
    /// </summary>
    public override int GetDataIndex(Rect owner)
    {
        var row = MathF.Floor(-owner.AnchoredPosition.Y / owner.Height + 0.001f);
        return (int)row * lineCount + (int)MathF.Floor(owner.AnchoredPosition.X / owner.Width + 0.001f);
    }

    public override Vector2 GetContentSize(int dataCount) => new(ItemWidth, ItemHeight * dataCount);
}
