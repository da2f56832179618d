using System.Numerics;
using Engine.Tweens;
using Engine.UI;

namespace Game;

/// <summary>
/// Places its active children in one line when it is asked to, at once or gliding. A child that is still growing takes the room that
/// it will have.
/// </summary>
public sealed partial class QXGridLayout : UIComponent
{
    public Axis axis;

    /// <summary>Where the line begins.</summary>
    public Corner corner;
    public Alignment childAlignment;
    public bool animateSmoothly;

    /// <summary>The way that gliding children take.</summary>
    public Curve curve = Curve.Linear;
    public float duration = 0.25f;
    public Padding padding;
    public Vector2 spacing;

    private readonly List<Rect> cacheChilds = new(10);
    private bool dirtyCacheChilds = true;

    public enum Axis
    {
        Horizontal = 0,
        Vertical = 1,
    }

    public enum Corner
    {
        UpperLeft = 0,
        UpperRight = 1,
        LowerLeft = 2,
        LowerRight = 3,
    }

    public Action? OnSortedCallback { get; set; }

    private Vector2 Direction => new((int)corner % 2 == 0 ? 1 : -1, (int)corner / 2 == 0 ? -1 : 1);

    /// <param name="immediate">Collects the children even when none seems to have changed.</param>
    public void ResetCacheTransformChildren(bool immediate)
    {
        if (!dirtyCacheChilds && !immediate) return;
        dirtyCacheChilds = false;
        cacheChilds.Clear();
        foreach (var child in Transform.Children)
            if (child is Rect rect && rect.Owner.ActiveSelf) cacheChilds.Add(rect);
    }

    public void ClearCache() => cacheChilds.Clear();

    public void Sorting()
    {
        ResetCacheTransformChildren(immediate: false);
        var total = Vector2.Zero;
        foreach (var child in cacheChilds)
            if (child) total += child.GetFinalSize();

        var along = (int)axis;
        var place = new Vector2 { [along] = GetStartOffset(along, total[along]) };
        foreach (var child in cacheChilds)
        {
            if (child == null) continue;
            var size = child.GetFinalSize();
            var toPivot = CalcPivotSize(size, child.Pivot, axis);
            place[1 - along] = GetStartOffset(1 - along, size[1 - along]);
            place += toPivot * Direction;
            SetItemPosition(child, place);
            place[along] += (size[along] - toPivot[along] + spacing[along]) * Direction[along];
        }
        OnSortedCallback?.Invoke();
    }

    public void Sorting(bool enableSmooth)
    {
        var before = animateSmoothly;
        animateSmoothly = enableSmooth;
        Sorting();
        animateSmoothly = before;
    }

    /// <summary>Where children of so much room begin, with the alignment and the padding.</summary>
    public float GetStartOffset(int axis, float requiredSpaceWithoutPadding)
    {
        var total = (axis == 0 ? padding.Left + padding.Right : padding.Top + padding.Bottom) + requiredSpaceWithoutPadding;
        var free = Rect.Size[axis] - total;
        return axis == 0
            ? free * ((int)childAlignment % 3 * 0.5f) + padding.Left + total * ((int)corner % 2)
            : free * ((int)childAlignment / 3 * -0.5f) + padding.Top - total * ((int)corner / 2);
    }

    /// <summary>The way from a child's first edge to its pivot.</summary>
    public Vector2 CalcPivotSize(Vector2 size, Vector2 pivot, Axis axis)
    {
        if (axis == Axis.Vertical) return size * Vector2.Abs(new Vector2((int)corner / 2) - pivot);
        return size * new Vector2(MathF.Abs((int)corner % 2 - pivot.X), 1 - pivot.Y);
    }

    public void SetItemPosition(Rect rect, Vector2 position)
    {
        var tween = TweenAnchoredPosition.Begin(rect, animateSmoothly ? duration : 0, position);
        tween.Ease = Ease.None;
        tween.Curve = curve;
    }

    /// <summary>Where the line would place a child if it were alone, for one that is about to come in.</summary>
    public Vector2 CalculateFirstPosition(Rect? rectTrans)
    {
        if (rectTrans == null) return Vector2.Zero;
        var size = rectTrans.GetFinalSize();
        return new Vector2(GetStartOffset(0, size.X), GetStartOffset(1, size.Y)) + CalcPivotSize(size, rectTrans.Pivot, axis) * Direction;
    }

    protected override void OnChildrenChanged() => dirtyCacheChilds = true;
}
