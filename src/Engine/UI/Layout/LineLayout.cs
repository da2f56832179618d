namespace Engine.UI;

/// <summary>
/// Base of the row and the column: children one after another. They keep their own size, unless the layout fits or fills them or a
/// <see cref="LayoutElement"/> asks for a share of what is left over. A text that wraps is always as high as its lines.
/// </summary>
public abstract partial class LineLayout : LayoutGroup
{
    private float _spacing;
    private bool _fitWidth;
    private bool _fitHeight;
    private bool _fillWidth;
    private bool _fillHeight;

    public float Spacing
    {
        get => _spacing;
        set => MarkChanged(ref _spacing, value);
    }

    /// <summary>Gives children the width they ask for; otherwise they keep their own.</summary>
    public bool FitWidth
    {
        get => _fitWidth;
        set => MarkChanged(ref _fitWidth, value);
    }

    /// <summary>Gives children the height they ask for; otherwise they keep their own.</summary>
    public bool FitHeight
    {
        get => _fitHeight;
        set => MarkChanged(ref _fitHeight, value);
    }

    /// <summary>Shares the width that is left over among the children.</summary>
    public bool FillWidth
    {
        get => _fillWidth;
        set => MarkChanged(ref _fillWidth, value);
    }

    /// <summary>Shares the height that is left over among the children.</summary>
    public bool FillHeight
    {
        get => _fillHeight;
        set => MarkChanged(ref _fillHeight, value);
    }

    /// <summary>The axis along which the children follow each other.</summary>
    private protected abstract int Along { get; }

    public override Wish GetWish(int axis)
    {
        var children = FindChildren();
        var total = new Wish();
        foreach (var child in children)
        {
            var wish = GetWish(child, axis);
            total = axis == Along ? new Wish(total.Min + wish.Min, total.Preferred + wish.Preferred, total.Grow + wish.Grow) : total.Max(wish);
        }
        // An empty one takes no room, so that nobody has to hide it.
        float free = children.Count == 0 ? 0 : Padding.Both(axis);
        if (axis == Along) free += _spacing * Math.Max(0, children.Count - 1);
        Host.Current.Layout.Return(children);
        return total with { Min = total.Min + free, Preferred = total.Preferred + free };
    }

    internal override bool KeepsSizes(int axis) => !Fits(axis) && !Fills(axis);

    internal override void Arrange(int axis)
    {
        var children = FindChildren();
        if (axis == Along) ArrangeAlong(children, axis);
        else ArrangeAcross(children, axis);
        Host.Current.Layout.Return(children);
    }

    private void ArrangeAlong(List<Rect> children, int axis)
    {
        var total = new Wish();
        foreach (var child in children)
        {
            var wish = GetWish(child, axis);
            total = new Wish(total.Min + wish.Min, total.Preferred + wish.Preferred, total.Grow + wish.Grow);
        }
        var room = Rect.Size[axis] - Padding.Both(axis) - _spacing * Math.Max(0, children.Count - 1);
        var left = room - total.Preferred;
        // Too little room is taken from what each child wants beyond its least.
        var squeeze = left < 0 && total.Preferred > total.Min ? Math.Clamp((room - total.Min) / (total.Preferred - total.Min), 0, 1) : 1;
        var grows = left > 0 && (Fills(axis) || total.Grow > 0);
        var at = Padding.First(axis) + (grows || left < 0 ? 0 : left * Alignment.Fraction()[axis]);
        foreach (var child in children)
        {
            var wish = GetWish(child, axis);
            var size = wish.Min + (wish.Preferred - wish.Min) * squeeze;
            if (grows) size += total.Grow > 0 ? left * wish.Grow / total.Grow : left / children.Count;
            Place(child, axis, at, Fits(child, axis) || grows || wish.Grow > 0 ? size : null);
            at += size + _spacing;
        }
    }

    private void ArrangeAcross(List<Rect> children, int axis)
    {
        var room = Rect.Size[axis] - Padding.Both(axis);
        foreach (var child in children)
        {
            var wish = GetWish(child, axis);
            var size = Fills(axis) || wish.Grow > 0 ? room : Fits(child, axis) ? MathF.Min(wish.Preferred, MathF.Max(room, wish.Min)) : wish.Preferred;
            Place(child, axis, Padding.First(axis) + (room - size) * Alignment.Fraction()[axis], size);
        }
    }

    private bool Fits(int axis) => axis == 0 ? _fitWidth : _fitHeight;

    private bool Fits(Rect child, int axis) => Fits(axis) || axis == 1 && !_fillHeight && child.Owner.GetComponent<TextGraphic>() is { Wrap: true };

    private bool Fills(int axis) => axis == 0 ? _fillWidth : _fillHeight;

    /// <summary>What the child asks for, or its own size when that is kept.</summary>
    private Wish GetWish(Rect child, int axis)
    {
        if (Fits(axis)) return LayoutSystem.GetWish(child, axis);
        if (Fills(axis)) return new Wish(0, 0, 1);
        if (child.Owner.GetComponent<LayoutElement>() is { Enabled: true } element && element.Grow[axis] > 0) return new Wish(0, 0, element.Grow[axis]);
        var size = Fits(child, axis) ? LayoutSystem.GetWish(child, axis).Preferred : child.Size[axis];
        return new Wish(size, size);
    }
}
