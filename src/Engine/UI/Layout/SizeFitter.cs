/*
 * Sets the rectangle to the preferred size that its own components ask for, on the axes switched
 * on; LayoutSystem runs it before the groups of the same object.
 */
namespace Engine.UI;

/// <summary>Makes its rectangle as large as its own content asks for.</summary>
public sealed partial class SizeFitter : LayoutPart
{
    private bool _width;
    private bool _height;

    public bool Width
    {
        get => _width;
        set => MarkChanged(ref _width, value);
    }

    public bool Height
    {
        get => _height;
        set => MarkChanged(ref _height, value);
    }

    internal override void Arrange(int axis)
    {
        if (!(axis == 0 ? _width : _height)) return;
        var before = Rect.Size[axis];
        var wish = LayoutSystem.GetWish(Rect, axis).Preferred;
        if (axis == 0) Rect.SetWidth(wish);
        else Rect.SetHeight(wish);
        // Only a real change is reported, as a report can cause another round.
        if (Rect.Size[axis] != before) Host.Current.Layout.NoteFitted(Rect, axis);
    }
}
