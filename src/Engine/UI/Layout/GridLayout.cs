/*
 * Asks for and hands out room for a grid of equal cells. GetWish and Arrange both take their
 * columns from GetColumns, which reads the current width, so the width has to be settled before
 * heights are asked for or rows placed.
 */
using System.Numerics;

namespace Engine.UI;

/// <summary>Places children in cells of one size, row by row from the top left.</summary>
public sealed partial class GridLayout : LayoutGroup
{
    private Vector2 _cellSize = new(100);
    private Vector2 _spacing;
    private int _columns;
    private bool _fillWidth;

    public Vector2 CellSize
    {
        get => _cellSize;
        set => MarkChanged(ref _cellSize, value);
    }

    public Vector2 Spacing
    {
        get => _spacing;
        set => MarkChanged(ref _spacing, value);
    }

    /// <summary>So many cells to a row; 0 takes as many as fit.</summary>
    public int Columns
    {
        get => _columns;
        set => MarkChanged(ref _columns, value);
    }

    /// <summary>Widens the cells until a full row leaves no room at its end.</summary>
    public bool FillWidth
    {
        get => _fillWidth;
        set => MarkChanged(ref _fillWidth, value);
    }

    public override Wish GetWish(int axis)
    {
        var children = FindChildren();
        var count = children.Count;
        Host.Current.Layout.Return(children);
        var columns = Math.Min(count, GetColumns());
        // Rounds up, so 7 children in 3 columns need (7 + 2) / 3 = 3 rows. The check for zero also
        // prevents a division by zero columns.
        var lines = axis == 0 ? columns : count == 0 ? 0 : (count + columns - 1) / columns;
        var size = Padding.Both(axis) + lines * _cellSize[axis] + Math.Max(0, lines - 1) * _spacing[axis];
        // With a free column count one cell is the least width, since the grid can wrap down to a
        // single column.
        return new Wish(axis == 0 && _columns == 0 ? Padding.Both(0) + _cellSize.X : size, size);
    }

    internal override void Arrange(int axis)
    {
        var children = FindChildren();
        if (children.Count > 0)
        {
            var columns = Math.Min(children.Count, GetColumns());
            var lines = axis == 0 ? columns : (children.Count + columns - 1) / columns;
            // Divides by the full column count, not by the children present, so a short single row
            // doesn't stretch. A room of 350 with spacing 10 and 3 columns gives 360 / 3 - 10 =
            // 110.
            var cell = axis == 0 && _fillWidth ? (Rect.Width - Padding.Both(0) + _spacing.X) / GetColumns() - _spacing.X : _cellSize[axis];
            var used = lines * (cell + _spacing[axis]) - _spacing[axis];
            var start = Padding.First(axis) + (Rect.Size[axis] - Padding.Both(axis) - used) * Alignment.Fraction()[axis];
            for (var i = 0; i < children.Count; i++)
                Place(children[i], axis, start + (axis == 0 ? i % columns : i / columns) * (cell + _spacing[axis]), cell);
        }
        Host.Current.Layout.Return(children);
    }

    private int GetColumns()
    {
        if (_columns > 0) return _columns;
        // One spacing is added because n cells have only n - 1 gaps: 320 holds three cells of 100
        // with gaps of 10, as 330.01 / 110 gives 3. The 0.01 absorbs rounding errors.
        var room = Rect.Width - Padding.Both(0) + _spacing.X + 0.01f;
        return Math.Max(1, (int)(room / MathF.Max(1, _cellSize.X + _spacing.X)));
    }
}
