using System.Numerics;

namespace Engine.UI;

/// <summary>Base of layouts that place the active children of their object.</summary>
public abstract partial class LayoutGroup : LayoutPart, ILayoutWish
{
    private Padding _padding;
    private Alignment _alignment;

    public Padding Padding
    {
        get => _padding;
        set => MarkChanged(ref _padding, value);
    }

    /// <summary>Where the children stand when they leave room.</summary>
    public Alignment Alignment
    {
        get => _alignment;
        set => MarkChanged(ref _alignment, value);
    }

    public abstract Wish GetWish(int axis);

    /// <summary>Places the children as large as they are.</summary>
    internal virtual bool KeepsSizes(int axis) => false;

    protected override void OnChildrenChanged() => MarkChanged();

    private protected override void OnChildResized() => MarkChanged();

    /// <summary>The children that take room.</summary>
    private protected List<Rect> FindChildren()
    {
        var found = Host.Current.Layout.RentList();
        foreach (var child in Transform.Children)
            if (child is Rect { Gone: false } rect && rect.Owner.ActiveSelf && !IsIgnored(rect)) found.Add(rect);
        return found;
    }

    private static bool IsIgnored(Rect child) => child.Owner.GetComponent<LayoutElement>() is { Enabled: true, Ignored: true };

    /// <summary>Places a child's edges along an axis, counted from the left or from the top.</summary>
    private protected static void Place(Rect child, int axis, float from, float? size)
    {
        var anchor = axis == 0 ? 0f : 1f;
        var (min, max, sizeDelta, position) = (child.AnchorMin, child.AnchorMax, child.SizeDelta, child.AnchoredPosition);
        var length = size ?? child.Size[axis];
        min[axis] = max[axis] = anchor;
        sizeDelta[axis] = length;
        position[axis] = axis == 0 ? from + length * child.Pivot.X : -from - length * (1 - child.Pivot.Y);
        child.Set(min, max, sizeDelta, position);
    }
}
